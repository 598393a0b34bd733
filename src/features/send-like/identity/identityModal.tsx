/*
 * Opens a card modal that asks for proof of identity, and whose button closes it and moves on to
 * "MemberStatus". `openIdentityModal` takes any picture and description, while
 * `showModalToRequireIdentification` fills them in for the search.
 */
import { openCardModal } from "~/ui/overlays/modal/openCardModal";
import { Image, type PictureSource } from "~/ui/pictures/Image";
import { SubmitButton } from "~/ui/press/RoundButtons";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import searchPicture from "../../../../assets/images/searchUser/illust_search_user.webp";
import { closeModalAndOpen } from "../sheet/closeModalAndOpen";
import { LikeModalCard } from "../sheet/LikeModalCard";

type Content = { picture: PictureSource; description: string; isCompact?: boolean };

/** Asks the member to prove their identity, and leads to the certifications. */
export function openIdentityModal(request: Content & { id: string; sideMargin?: number }) {
  // `id` and `sideMargin` concern the modal itself; the rest is what the card draws.
  const { id, sideMargin, ...content } = request;
  openCardModal({ id, sideMargin, renderContent: () => <IdentityCard {...content} /> });
}

/** For what an unverified member may not do in the search and the lists. */
export function showModalToRequireIdentification(options?: { description?: string }) {
  // With `||`, an empty description falls back to the search's text just as a missing one does.
  // The argument is optional, so the function can be handed over as a plain callback, as the sort
  // sheet does with `onClosed`.
  openIdentityModal({
    id: "RequireIdentificationForSearchUserModalContent",
    sideMargin: 2.5 * SCREEN_PADDING_PX,
    picture: searchPicture,
    description:
      options?.description || "気になるお相手のプロフィール閲覧が可能になります。いいねにはチケットが必要です",
  });
}

function IdentityCard({ picture, ...card }: Content) {
  return (
    <LikeModalCard
      {...card}
      title="本人確認をしましょう"
      picture={<Image source={picture} width={60} height={60} hideLoading />}
    >
      <SubmitButton label="本人確認をする" onPress={() => closeModalAndOpen("MemberStatus")} />
    </LikeModalCard>
  );
}

import { useIsFocused } from "@react-navigation/native";
import { TrustModeBadge } from "~/features/profile-cards/deck/TrustModeBadge";
import { CardHeaderMenu } from "~/features/swipe-deck/CardHeaderMenu";
import { Layout } from "~/ui/layout/Layout";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import type { PickupCard } from "../day/model/day";

type Props = { user: PickupCard; /** Without it there is no menu. */ refetchForBlock?(userId: number): void };

/** The top of a card: the trust-mode band, and the menu that lies over the photo. */
export function PickupCardHeader({ user, refetchForBlock }: Props) {
  // Here and no higher up, or every navigation would draw both profiles.
  const isFocused = useIsFocused();
  const { isTrustModePick } = user;
  return (
    <Layout pb={SCREEN_PADDING_PX} style={{ zIndex: 1 }}>
      <Layout mx={-SCREEN_PADDING_PX}>
        <TrustModeBadge isTrustModePick={isTrustModePick} />
      </Layout>
      {isFocused && refetchForBlock && (
        <Layout position="absolute" right={12} top={isTrustModePick ? 48 : 32}>
          <CardHeaderMenu user={user} refetch={() => refetchForBlock(user.id)} />
        </Layout>
      )}
    </Layout>
  );
}

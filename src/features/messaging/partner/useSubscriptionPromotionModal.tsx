/*
 * Builds and opens a card modal that advertises the paid plan. A caller passes users, title and
 * description; the hook adds the way to the plan screen and tells whether the member lacks a plan.
 * Opening does not look at `lacksPlan` itself, so that check belongs to the caller.
 */
import { useNavigation } from "@react-navigation/native";
import { StyleSheet } from "react-native";
import type { AnyUser } from "~/api/records";
import { PartnerIcon } from "~/features/profile/photos/PartnerIcon";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { PlusIcon } from "~/ui/icons/drawn/marks";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { ModalContentTemplate } from "~/ui/overlays/modal/ModalContentTemplate";
import { closeModal } from "~/ui/overlays/modal/modalHost";
import { openCardModal } from "~/ui/overlays/modal/openCardModal";
import { Image } from "~/ui/pictures/Image";
import { SubmitButton } from "~/ui/press/RoundButtons";
import { theme } from "~/ui/theme/colors";
import ground from "../../../../assets/images/subscriptionPromotion/Matching.webp";

/** An offer waits until what it depends on has been at rest for this long. */
export const OFFER_AFTER_MS = 500;

/**
 * The number of `users` sets the picture: one face is drawn large, several are drawn small with a
 * plus mark.
 */
type Offer = { users: AnyUser[]; title: string; desc: string };

/** The plan, offered with the faces of those who wait for a message. */
export function useSubscriptionPromotionModal() {
  const navigation = useNavigation();
  const { isMan, isPaidMember } = useCurrentUser();

  function toPlans() {
    navigation.navigate("PaidPlan");
    closeModal();
  }

  // `lacksPlan` holds only for a man without a paid membership; for anyone else it is false,
  // whatever the membership.
  return {
    lacksPlan: isMan && !isPaidMember,
    openSubscriptionPromotionModal: (offer: Offer) =>
      openCardModal({
        id: "SubscriptionPromotionModal",
        // The content gets `toPlans` as a prop, so it needs no navigation of its own.
        renderContent: () => <SubscriptionPromotionModal {...offer} onSubmit={toPlans} />,
      }),
  };
}

function SubscriptionPromotionModal({ users, title, desc, onSubmit }: Offer & { onSubmit(): void }) {
  return (
    <ModalContentTemplate
      title={title}
      onPressClose={() => closeModal()}
      renderImage={() => <Faces users={users} />}
      renderDescription={() => (
        <Text fontSize={14} lineHeight={18} align="center" style={brokenByPhrase}>
          {desc}
        </Text>
      )}
      renderSubmitButton={() => <SubmitButton label="プランを確認する" onPress={onSubmit} />}
    />
  );
}

/**
 * Overlaps the icons in a row, the first on top. With three users the `zIndex` values are 3, 2 and
 * 1, and each icon after the first is pulled 15 over its neighbour. The plus mark takes 3 as well
 * and comes later in the tree, so it lies over all of them.
 */
function Faces({ users }: Pick<Offer, "users">) {
  const areSeveral = users.length > 1;
  return (
    <Layout h={147} alignItems="center" justifyContent="center">
      <Image source={ground} width="100%" height="100%" hideLoading layoutProps={{ style: StyleSheet.absoluteFill }} />
      <Layout flexDirection="row">
        {users.map((user, place) => (
          <Layout key={user.id} ml={place > 0 ? -15 : 0} p={1} style={[styles.ring, { zIndex: users.length - place }]}>
            <PartnerIcon user={user} size={areSeveral ? 80 : 120} />
          </Layout>
        ))}
        {areSeveral && (
          <Layout position="absolute" right={0} bottom={0} style={[styles.ring, { zIndex: users.length }]}>
            <PlusIcon size={24} />
          </Layout>
        )}
      </Layout>
    </Layout>
  );
}

/**
 * The large icon of 120 with a padding of 1 on both sides is 122 wide, and 61 is half of that, so
 * the ring is a circle. For the small icon, 82 wide, the radius is more than half and still gives
 * a circle.
 */
const styles = StyleSheet.create({ ring: { borderRadius: 61, backgroundColor: theme.colors.white } });

/*
 * Shows the partner's profile as a card over the call, with a close button laid on its top right
 * corner. Whether it is visible is the caller's state: the button and the modal's own close
 * request both just call onClose.
 */
import { StyleSheet } from "react-native";
import type { OtherUser } from "~/api/records";
import { IsInCallContext } from "~/features/profile/body/CertificationHelpSheet";
import { ProfileInfo } from "~/features/profile/body/ProfileInfo";
import { Layout } from "~/ui/layout/Layout";
import { Modal } from "~/ui/overlays/modal/Modal";
import { BottomSheetProvider } from "~/ui/overlays/sheet/bottomSheetHost";
import { theme } from "~/ui/theme/colors";
import { RoundCloseButton } from "./VideoCallOverLay";

type Props = { user: OtherUser; isVisible: boolean; onClose(): void };

/** The partner's profile, over the call that goes on. */
export function UserProfileModal({ user, isVisible, onClose }: Props) {
  return (
    <Modal isVisible={isVisible} animationType="slideRight" onRequestClose={onClose}>
      <BottomSheetProvider>
        <Layout style={styles.card}>
          <IsInCallContext value>
            <ProfileInfo user={user} isMatched={!!user.isMatched} />
          </IsInCallContext>
          <Layout position="absolute" top={12} right={12}>
            <RoundCloseButton onPress={onClose} />
          </Layout>
        </Layout>
      </BottomSheetProvider>
    </Modal>
  );
}

/**
 * The automatic margins share out the 10% of height that the card leaves, half above and half
 * below. The clipping keeps the profile inside the round corners.
 */
const styles = StyleSheet.create({
  card: {
    height: "90%",
    marginVertical: "auto",
    borderRadius: 20,
    overflow: "hidden",
    backgroundColor: theme.colors.background.base,
  },
});

/*
 * Offers a suspended member the way back to normal membership and lists what that restores. The
 * held member's canUnsuspend flag decides between an active button with a way to decline, and a
 * disabled one under a warning.
 */
import { useNavigation } from "@react-navigation/native";
import { goBackIfInFront } from "~/core/navigation/go";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { Layout } from "~/ui/layout/Layout";
import { SecondaryButton, TertiaryButton } from "~/ui/press/Button";
import { LeavingPage, Point, Warning } from "../LeavingPage";
import { useUnsuspendUserUsecase } from "./useUnsuspendUserUsecase";

export function UnsuspendScreen() {
  const navigation = useNavigation();
  // A member that is not there counts as one who cannot return yet, so the button stays disabled
  // and the warning shows.
  const canUnsuspend = !!useCurrentUser().currentUser?.canUnsuspend;
  const { unsuspendUser, loading } = useUnsuspendUserUsecase();

  return (
    <LeavingPage
      title={"通常会員に戻ることで\n下記ができるようになります"}
      foot={
        <>
          {!canUnsuspend && <Warning text="休会から1週間以上経っていないため通常会員に戻ることができません" />}
          <TertiaryButton
            buttonLabel="通常会員に戻る"
            disabled={!canUnsuspend || loading}
            onPress={() => unsuspendUser()}
          />
          {canUnsuspend && <SecondaryButton buttonLabel="休会を続ける" onPress={() => goBackIfInFront(navigation)} />}
        </>
      }
    >
      <Layout gap={8}>
        <Point>お相手のピックアップに表示されます</Point>
        <Point>ピックアップを利用できます</Point>
        <Point>やりとりができます</Point>
      </Layout>
    </LeavingPage>
  );
}

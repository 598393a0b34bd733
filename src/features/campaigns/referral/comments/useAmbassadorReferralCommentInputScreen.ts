/*
 * Holds the form for one referral comment and sends it. The route says who it is about, which
 * theme it belongs to and what text to start from; a non-empty start text means an existing
 * comment is being replaced. A press goes through an optional question, then the mutation, then a
 * short pause, and finally back to the previous screen.
 */
import { useNavigation, useRoute } from "@react-navigation/native";
import { useForm, useWatch } from "react-hook-form";
import { AmbassadorReferralCommentDocument, useCreateAmbassadorReferralCommentMutation } from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { goBackIfInFront } from "~/core/navigation/go";
import type { RootRouteProp } from "~/core/navigation/routes";
import { sleepByPromise } from "~/core/sleep";
import { isEmptyStrAfterTrim } from "~/core/text/textChecks";
import { readAfterChange } from "~/member/current/serverReads";
import { useMasterData } from "~/member/master/useMasterData";
import { showFailureAlert } from "~/ui/overlays/alerts";
import { askInDialog } from "~/ui/overlays/dialog/askInDialog";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { withLoading } from "~/ui/waiting/loading";

const PAUSE_BEFORE_LEAVING_MS = 500;

/**
 * Keyed by theme id. `Partial` makes a lookup possibly undefined, so a theme without an example
 * just has no placeholder.
 */
const examplesByThemeId: Partial<Record<number, string>> = {
  1: "例) 職場の同僚ですが、誠実な人だと感じます。",
  2: "例) 友人との約束は絶対に守るところ",
  3: "例) 旅行はライセンスを持っているので、一緒に沖縄でダイビングに行きました",
  4: "例) 新人研修の時に、趣味のバスケが同じだったことがきっかけで仲良くなりました",
  5: "例) どんな時も前向きなので、喧嘩することがあってもちゃんと向き合ってくれると思います！",
};

/**
 * The answer comes back as the label itself, so the compared text must match the second entry of
 * `answers` exactly. Anything else counts as a no.
 */
async function confirmUpdate() {
  const answer = await askInDialog({
    title: "更新しますか？",
    description: "元の推薦コメントは削除されます",
    answers: ["更新しない", "更新する"],
  });
  return answer === "更新する";
}

export function useAmbassadorReferralCommentInputScreen() {
  const navigation = useNavigation();
  const { userId, themeId, defaultValue } = useRoute<RootRouteProp<"AmbassadorReferralCommentInput">>().params;
  const theme = useMasterData().ambassadorReferralTheme.ambassadorReferralThemes.find(({ id }) => id === themeId);
  const { control } = useForm({ defaultValues: { comment: defaultValue } });
  // Watching re-renders on every keystroke, which the counter and the disabled state of the button
  // depend on.
  const comment = useWatch({ control, name: "comment" });
  const [createComment, { client }] = useCreateAmbassadorReferralCommentMutation();

  // If the mutation rejects, the steps after it are skipped: the screen stays open with the typed
  // text and the caller shows the alert.
  async function sendAndLeave() {
    await createComment({
      variables: { input: { opponentUserId: userId, ambassadorReferralThemeId: themeId, comment } },
    });
    // The themes read the comment when they come to the front, which the back button may have brought about too early.
    if (!navigation.isFocused()) {
      // Not awaited, and a failure is only reported, since the comment itself has been saved by
      // now.
      readAfterChange(client, AmbassadorReferralCommentDocument, { opponentUserId: userId }).catch(reportError);
    }
    await sleepByPromise(PAUSE_BEFORE_LEAVING_MS);
    goBackIfInFront(navigation);
  }

  const submit = useOneAtATime(async () => {
    // Asked before `withLoading` starts, so the loading state does not cover the time spent on the
    // question.
    if (defaultValue && !(await confirmUpdate())) return;
    await withLoading(sendAndLeave).catch((error) => showFailureAlert(error, "エラーが発生しました"));
  });

  return {
    control,
    comment,
    themeName: theme?.name,
    placeholder: theme && examplesByThemeId[theme.id],
    isDisabledSubmitButton: isEmptyStrAfterTrim(comment) || comment === defaultValue,
    onSubmit: submit.run,
  };
}

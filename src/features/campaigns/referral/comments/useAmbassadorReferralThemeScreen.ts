/*
 * Reads the comment a member has written about one friend and offers the ways to write, edit or
 * remove it. The comment is read anew whenever the screen gains focus, so one just sent from the
 * input screen turns up on return. The server's answer passes through two filters, the last
 * removed id and the list of known themes, before it becomes `written`.
 */
import { useNavigation, useRoute } from "@react-navigation/native";
import { useState } from "react";
import { useAmbassadorReferralCommentLazyQuery, useRemoveAmbassadorReferralCommentMutation } from "~/api/generated";
import type { RootRouteProp } from "~/core/navigation/routes";
import { useOnFocus } from "~/core/navigation/useOnFocus";
import { afterChange } from "~/core/requests/afterChange";
import { useMasterData } from "~/member/master/useMasterData";
import { showFailureAlert } from "~/ui/overlays/alerts";
import { askInDialog } from "~/ui/overlays/dialog/askInDialog";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { withLoading } from "~/ui/waiting/loading";

export function useAmbassadorReferralThemeScreen() {
  const navigation = useNavigation();
  const { userId, nickname } = useRoute<RootRouteProp<"AmbassadorReferralTheme">>().params;
  const themes = useMasterData().ambassadorReferralTheme.ambassadorReferralThemes;

  const [read, { data, error }] = useAmbassadorReferralCommentLazyQuery({
    variables: { opponentUserId: userId },
    fetchPolicy: "network-only",
    context: afterChange,
  });
  useOnFocus(() => void read());

  // Hides a removed comment at once, even while the next read is pending or if it fails.
  const [removedId, setRemovedId] = useState<number>();
  const answered = data?.ambassadorReferralComment?.ambassadorReferralComment;
  // With 7 removed, an answer still carrying 7 is hidden, while a newer comment with id 8 shows.
  // If there is neither an answer nor a removal, both sides are undefined and the result is
  // undefined as well.
  const comment = error || answered?.id === removedId ? undefined : answered;
  const theme = themes.find(({ id }) => id === comment?.ambassadorReferralThemeId);

  const [removeComment] = useRemoveAmbassadorReferralCommentMutation();
  const removal = useOneAtATime(async (commentId: number) => {
    if ((await askInDialog({ title: "削除しますか？", answers: ["削除しない", "削除する"] })) !== "削除する") return;
    try {
      await withLoading(() => removeComment({ variables: { commentId } }));
      // Set only after the mutation has succeeded, so a failed removal leaves the comment visible.
      setRemovedId(commentId);
    } catch (failure) {
      showFailureAlert(failure, "エラーが発生しました");
    }
    // Runs after success and failure alike, to show what the server now holds. Declining the
    // question returns earlier and reads nothing.
    void read();
  });

  const write = (themeId: number, defaultValue: string) =>
    navigation.navigate("AmbassadorReferralCommentInput", { userId, themeId, defaultValue });

  return {
    nickname,
    themes,
    written: comment &&
      theme && {
        themeName: theme.name,
        text: comment.comment,
        onPressEdit: () => write(theme.id, comment.comment ?? ""),
        onPressRemove: () => void removal.run(comment.id),
      },
    onPressTheme: (themeId: number) => write(themeId, ""),
  };
}

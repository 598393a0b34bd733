/*
 * Supplies the member's greeting and the actions on it, and explains it by a tutorial that goes
 * away by itself or at the first use. Applying the template writes it into the draft of the room,
 * where the message field picks it up, and then focuses that field; nothing is sent. The time of
 * the tutorial is stored on the server and in the held member, so that later rooms leave it out.
 */
import { useApolloClient } from "@apollo/client";
import { useNavigation } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { UpdateUserHistoryDocument } from "~/api/generated";
import { changeHeldMember } from "~/member/current/changeHeldMember";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import type { Client } from "~/member/current/serverReads";
import { showConfirm } from "~/ui/overlays/alerts";
import { getDraftMessage, updateDraftMessage } from "../../sending/drafts";

const TUTORIAL_MS = 10_000;

async function recordTutorial(client: Client) {
  // One Date serves both forms, milliseconds for the mutation and an ISO string for the held
  // member. The held one changes only after the server has answered, so a failed call leaves it
  // unset.
  const now = new Date();
  const input = { firstMessageTemplateTutorialShownAt: now.getTime() };
  await client.mutate({ mutation: UpdateUserHistoryDocument, variables: { input } });
  changeHeldMember(client, ({ userHistory }) => ({
    userHistory: userHistory && { ...userHistory, firstMessageTemplateTutorialShownAt: now.toISOString() },
  }));
}

/** For a room in which the member may write. The first such room explains the template, once for the member. */
export function useFirstMessageTemplate({
  matchId,
  focusMessageInput,
}: {
  matchId: number;
  focusMessageInput(): void;
}) {
  const client = useApolloClient();
  const navigation = useNavigation();
  const { currentUser, firstMessageTemplate: text } = useCurrentUser();
  // Fixed at mounting, because recordTutorial soon fills the very field it is read from. Read
  // anew, it would turn false, the effect's cleanup would stop the timer, and the tutorial would
  // stay on the screen.
  const [isFirstRoom] = useState(!currentUser?.userHistory?.firstMessageTemplateTutorialShownAt);
  const [isTutorialShown, setTutorialShown] = useState(isFirstRoom);

  useEffect(() => {
    if (!isFirstRoom) return;
    // When this fails, the next room explains it again.
    recordTutorial(client).catch(() => {});
    const timer = setTimeout(() => setTutorialShown(false), TUTORIAL_MS);
    return () => clearTimeout(timer);
  }, [isFirstRoom, client]);

  function fillIn() {
    updateDraftMessage(matchId, text);
    focusMessageInput();
  }

  // An empty draft is filled at once. Other text, even a lone space, is replaced only after the
  // member agrees, and refusing leaves it as it was.
  function apply() {
    setTutorialShown(false);
    if (!getDraftMessage(matchId)) return fillIn();
    showConfirm({
      title: "メッセージテンプレートを適用しますか？",
      message: "編集中の内容は破棄されます",
      okText: "適用",
      onOk: fillIn,
    });
  }

  return { text, isTutorialShown, apply, edit: () => navigation.navigate("FirstMessageTemplate") };
}

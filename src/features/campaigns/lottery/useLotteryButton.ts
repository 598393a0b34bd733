/*
 * Maps the lottery status to the button's label and action. The query hook only watches the cache.
 * `readStatus` asks the server on each look and after each attempt to join, and `holdAsApplied`
 * writes a successful one into the cache straight away.
 */
import { useNavigation } from "@react-navigation/native";
import {
  GetUserVelmoriaJumboStatusDocument,
  type GetUserVelmoriaJumboStatusQuery,
  useApplyVelmoriaJumboMutation,
  useGetUserVelmoriaJumboStatusQuery,
} from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { useOnEachLook } from "~/core/foreground/useOnEachLook";
import type { RootNavigationProp } from "~/core/navigation/routes";
import { type Client, readAfterChange } from "~/member/current/serverReads";
import { showAlertDialog, showAlertDialogWithError } from "~/ui/overlays/alerts";
import { useOneAtATime } from "~/ui/press/useOneAtATime";

const readStatus = (client: Client) =>
  void readAfterChange(client, GetUserVelmoriaJumboStatusDocument).catch(reportError);

/**
 * Lets the button change without waiting for the next read. The other held fields are kept; with
 * nothing held, only the status is written.
 */
function holdAsApplied(client: Client) {
  client.cache.updateQuery<GetUserVelmoriaJumboStatusQuery>({ query: GetUserVelmoriaJumboStatusDocument }, (held) => ({
    getUserVelmoriaJumboStatus: { ...held?.getUserVelmoriaJumboStatus, status: "applied" },
  }));
}

/** The button is dead where it has no `onPress`. */
export function useLotteryButton(nowRound: number): { label: string; onPress?(): void } {
  const navigation = useNavigation<RootNavigationProp>();
  // Sends no request of its own. Until a status is held, `data` is undefined and the default case
  // below applies.
  const { data, client } = useGetUserVelmoriaJumboStatusQuery({ fetchPolicy: "cache-only" });
  useOnEachLook(() => readStatus(client));

  const [apply] = useApplyVelmoriaJumboMutation();
  const joining = useOneAtATime(async () => {
    try {
      await apply();
      holdAsApplied(client);
      showAlertDialog("参加を受け付けました", "毎日マッチングをして抽選券を手に入れましょう");
    } catch (error) {
      showAlertDialogWithError(error);
    }
    // Also after a failure, since the server may have taken the application although its answer
    // was lost.
    readStatus(client);
  });

  switch (data?.getUserVelmoriaJumboStatus?.status) {
    case "can_apply":
      return { label: `第${nowRound}弾に参加する`, onPress: () => joining.run() };
    case "applied":
      return { label: `第${nowRound}弾は参加済みです` };
    case "can_confirm_result":
      // `push` adds a new screen each time, so the focus check stops a second press from stacking
      // the list twice.
      return { label: "当選結果を確認する", onPress: () => navigation.isFocused() && navigation.push("NewsList") };
    case "before_start":
      return { label: "応募開始までお待ちください" };
    case "ended_without_application":
      return { label: "キャンペーンは終了しました" };
    case "waiting_result":
      return { label: "当選結果をお待ちください" };
    // Covers a status not yet read as well as one not listed here.
    default:
      return { label: "" };
  }
}

/*
 * Saves a nickname on the server first and, only if that succeeds, copies it to the match held on
 * the client.
 */
import { useApolloClient } from "@apollo/client";
import { UpdateMatchUserNicknameDocument, type UpdateMatchUserNicknameInput } from "~/api/generated";
import { showFailureAlert } from "~/ui/overlays/alerts";
import { withLoadingAndBackIgnored } from "~/ui/waiting/loading";
import { changeHeldMatch } from "../common/heldMatch";

export function useMatchUserNicknameUsecase() {
  const client = useApolloClient();

  /** Tells whether it was saved. An empty name is none. */
  async function saveNickname(input: UpdateMatchUserNicknameInput) {
    try {
      await withLoadingAndBackIgnored(() =>
        client.mutate({ mutation: UpdateMatchUserNicknameDocument, variables: { input } }),
      );
    } catch (error) {
      showFailureAlert(error, "エラーが発生しました");
      return false;
    }
    // Reached only after the mutation resolves, so a failure leaves the held name as it was. `||`
    // rather than `??` makes an empty string null too.
    changeHeldMatch(client, input.matchId, { assignedNickname: input.nickname || null });
    return true;
  }

  return { saveNickname };
}

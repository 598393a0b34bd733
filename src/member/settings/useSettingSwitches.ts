import { useApolloClient, useReactiveVar } from "@apollo/client";
import { useState } from "react";
import type { UpdateUserSettingInput } from "~/api/generated";
import type { CurrentUser } from "~/api/records";
import { reportError } from "~/core/crash/crashReporter";
import { isRefusal } from "~/core/serverErrors";
import { memberVar } from "~/core/signIn/memberVar";
import { tableOf } from "~/core/tables";
import { showFailureAlert } from "~/ui/overlays/alerts";
import { changeHeldMember } from "../current/changeHeldMember";
import { useCurrentUser } from "../current/CurrentUserProvider";
import { type Client, readChangedCurrentUser } from "../current/serverReads";
import { createSwitchBoard, type KeysPerSend, type Positions, type SwitchBoard } from "./switchBoard";
import { useUpdateUserSettingUsecase } from "./useUpdateUserSettingUsecase";

type SwitchKey = Exclude<keyof UpdateUserSettingInput, "firstMessageTemplate">;

type Switches<Key extends SwitchKey> = { whenAbsent: Positions<Key>; keysPerSend: KeysPerSend };
type Line = { client: Client; updateUserSetting(input: UpdateUserSettingInput): Promise<void> };

/** Each screen's last board, by its keys: a screen that is opened again in the middle of a send carries on with it. */
const lastBoardsVar = memberVar<Record<string, unknown>>({});
const nameOf = (positions: object) => Object.keys(positions).join();

function openBoard<Key extends SwitchKey>(
  { whenAbsent, keysPerSend }: Switches<Key>,
  member: CurrentUser | undefined,
  { client, updateUserSetting }: Line,
) {
  const last = lastBoardsVar()[nameOf(whenAbsent)] as SwitchBoard<Key> | undefined;
  if (last?.isSending()) return last;

  const positionsOf = (record: CurrentUser | undefined) =>
    tableOf(Object.keys(whenAbsent) as Key[], (key): boolean => record?.userSetting?.[key] ?? whenAbsent[key]);

  return createSwitchBoard(positionsOf(member), keysPerSend, {
    async send(change) {
      try {
        await updateUserSetting(change);
      } catch (error) {
        showFailureAlert(error, "エラーが発生しました");
        return isRefusal(error) ? "refused" : "unanswered";
      }
      changeHeldMember(client, ({ userSetting }) => ({ userSetting: userSetting && { ...userSetting, ...change } }));
      return "accepted";
    },
    async read() {
      const record = await readChangedCurrentUser(client).catch(reportError);
      return record && positionsOf(record);
    },
  });
}

/**
 * A screen's switches for the keys of `whenAbsent`. They start from the member's record, which moves them no more
 * after that. What the server refuses goes back, with an alert. A send that waits goes out also after the screen has gone.
 */
export function useSettingSwitches<Key extends SwitchKey>(switches: Switches<Key>) {
  const client = useApolloClient();
  const { updateUserSetting } = useUpdateUserSettingUsecase();
  const { currentUser, isUserLoaded } = useCurrentUser();

  const open = () => ({ board: openBoard(switches, currentUser, { client, updateUserSetting }), isUserLoaded });
  const [opened, setOpened] = useState(open);
  if (isUserLoaded && !opened.isUserLoaded) setOpened(open());
  const { board } = opened;

  function setPosition(key: Key, value: boolean) {
    const name = nameOf(switches.whenAbsent);
    lastBoardsVar({ ...lastBoardsVar(), [name]: board });
    board.set(key, value);
  }

  return { positions: useReactiveVar(board.shownVar), setPosition };
}

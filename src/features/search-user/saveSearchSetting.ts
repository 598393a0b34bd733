import type { CurrentUser } from "~/api/records";
import { reportError } from "~/core/crash/crashReporter";
import { isRefusal } from "~/core/serverErrors";
import { changeHeldMember } from "~/member/current/changeHeldMember";
import { type Client, readChangedCurrentUser } from "~/member/current/serverReads";
import { showFailureAlert } from "~/ui/overlays/alerts";
import { noteResults } from "./searchState";

type Preference = NonNullable<CurrentUser["userSettingPreference"]>;

type Save = {
  send(): Promise<unknown>;
  /** What the member's record holds once the server has accepted it. */
  saved: Partial<Preference>;
  /** Replaces the grid's members, and tells whether they came. */
  readResults(): Promise<boolean>;
};

/** Saves the condition or the order, and tells whether that worked. The write alone decides. */
export async function saveSearchSetting(client: Client, { send, saved, readResults }: Save) {
  try {
    await send();
  } catch (error) {
    showFailureAlert(error, "エラーが発生しました");
    // Without an answer, the server may have saved it all the same.
    if (!isRefusal(error)) {
      noteResults("in doubt");
      void readChangedCurrentUser(client).catch(reportError).then(readResults);
    }
    return false;
  }

  changeHeldMember(client, ({ userSettingPreference: held }) => ({
    userSettingPreference: held && { ...held, ...saved },
  }));
  await readResults();
  return true;
}

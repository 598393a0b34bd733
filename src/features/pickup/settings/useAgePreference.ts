import { useApolloClient, useReactiveVar } from "@apollo/client";
import { useState } from "react";
import { UpdateUserSettingPreferenceDocument } from "~/api/generated";
import { memberVar } from "~/core/signIn/memberVar";
import { writeIntoHeldMember } from "~/member/current/changeHeldMember";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { showFailureAlert } from "~/ui/overlays/alerts";

type Ages = { ageFrom?: number; ageTo?: number };

/** The save outlives its screen. One that is opened again meanwhile must not show, and then save, the old ages. */
const agesBeingSavedVar = memberVar<Ages | undefined>(undefined);

/** The preferred ages: what the member has moved, over what is stored. */
export function useAgePreference() {
  const client = useApolloClient();
  const { currentUser } = useCurrentUser();
  const beingSaved = useReactiveVar(agesBeingSavedVar);
  const [edited, setEdited] = useState<Ages>({});
  const stored = currentUser?.userSettingPreference;
  const ages: Ages = {
    ageFrom: stored?.ageFrom || undefined,
    ageTo: stored?.ageTo || undefined,
    ...beingSaved,
    ...edited,
  };

  function setAge(field: string, age: unknown) {
    if (typeof age !== "number" || (field !== "ageFrom" && field !== "ageTo")) return;
    setEdited((before) => ({ ...before, [field]: age }));
  }

  function holdAsStored() {
    writeIntoHeldMember(client, ({ userSettingPreference: held }) => ({
      userSettingPreference: held && { ...held, ageFrom: ages.ageFrom ?? null, ageTo: ages.ageTo ?? null },
    }));
  }

  /** Tells its own failure. */
  async function saveAges() {
    agesBeingSavedVar(ages);
    await client
      .mutate({ mutation: UpdateUserSettingPreferenceDocument, variables: { input: ages } })
      .then(holdAsStored, (error) => showFailureAlert(error, "通信に失敗しました"));
    if (agesBeingSavedVar() === ages) agesBeingSavedVar(undefined);
  }

  return { ages, setAge, saveAges };
}

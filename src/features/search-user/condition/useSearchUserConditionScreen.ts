/*
 * Joins the stored search condition, the form's draft and the saving of it into the props of the
 * condition form. The draft starts from what the member may use. Submitting hands
 * `saveSearchSetting` the mutation, the record as it stands afterwards and a way to read the
 * results again, and the screen is left only if that succeeds.
 */
import { useNavigation } from "@react-navigation/native";
import { SearchUsersDocument, useUpdateSearchUserConditionMutation } from "~/api/generated";
import { goBackIfInFront } from "~/core/navigation/go";
import { useConditionDraft } from "~/features/conditions/form/useConditionDraft";
import { withDefaults } from "~/features/conditions/model/condition";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { readAfterChange } from "~/member/current/serverReads";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { withLoadingAndBackIgnored } from "~/ui/waiting/loading";
import { saveSearchSetting } from "../saveSearchSetting";
import { firstPageInput, readResults } from "../searchState";
import { startingValuesOf } from "./startingCondition";

export function useSearchUserConditionScreen() {
  const navigation = useNavigation();
  const member = useCurrentUser();
  const stored = member.currentUser?.userSettingPreference?.searchCondition;
  const draft = useConditionDraft(stored, startingValuesOf(member, stored));
  const [updateCondition, { client }] = useUpdateSearchUserConditionMutation();

  const save = useOneAtATime(async () => {
    // A second tap can land while the screen slides away.
    if (!navigation.isFocused()) return;
    // In `saved` the draft is spread last, so it wins over the stored values, and those fill the
    // keys it lacks.
    const isSaved = await withLoadingAndBackIgnored(() =>
      saveSearchSetting(client, {
        send: () => updateCondition({ variables: { input: { searchCondition: draft.formValues } } }),
        saved: { searchCondition: { __typename: "ProfileCondition", ...withDefaults(stored), ...draft.formValues } },
        // Turns the outcome of the reading into true or false, so a failed reading arrives as a
        // value and does not throw.
        readResults: () =>
          readResults(client, () =>
            readAfterChange(client, SearchUsersDocument, { input: firstPageInput }).then(
              () => true,
              () => false,
            ),
          ),
      }),
    );
    // After a failure the screen stays, and the draft with it.
    if (isSaved) goBackIfInFront(navigation);
  });

  return { ...draft, onSubmit: save.run };
}

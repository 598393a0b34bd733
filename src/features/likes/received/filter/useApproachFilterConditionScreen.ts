/*
 * Holds the draft of the filter on received likes and saves it. The server comes first; only after
 * its answer is the held member changed, are the unread count and the list read again, and does
 * the screen close. On a failure the screen stays open with its draft and shows an alert.
 */
import { useNavigation, useRoute } from "@react-navigation/native";
import { useUpdateApproachFilterConditionMutation } from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { goBackIfInFront } from "~/core/navigation/go";
import type { RootRouteProp } from "~/core/navigation/routes";
import { useConditionDraft } from "~/features/conditions/form/useConditionDraft";
import { conditionDefault, withDefaults } from "~/features/conditions/model/condition";
import { changeHeldMember, readMemberIfUnanswered } from "~/member/current/changeHeldMember";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { showFailureAlert } from "~/ui/overlays/alerts";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { withLoadingAndBackIgnored } from "~/ui/waiting/loading";

export function useApproachFilterConditionScreen() {
  const navigation = useNavigation();
  const refetchList = useRoute<RootRouteProp<"ApproachFilterCondition">>().params?.refetch;
  const { currentUser, isLadiesMember, refetchUnreadCount } = useCurrentUser();
  const [update, { client }] = useUpdateApproachFilterConditionMutation();
  const stored = currentUser?.userSettingPreference?.approachFilterCondition;
  // Without the plan the draft starts from the defaults instead of the stored filter, so saving it
  // as it stands lifts a filter that has outlasted the plan.
  const draft = useConditionDraft(stored, isLadiesMember ? withDefaults(stored) : conditionDefault);

  const save = useOneAtATime(async () => {
    const condition = withDefaults(draft.formValues);
    // The one field that only the search has.
    const { shouldShowApproachedUsers, ...approachFilterCondition } = condition;
    try {
      await withLoadingAndBackIgnored(() => update({ variables: { input: { approachFilterCondition } } }));
    } catch (error) {
      // A failed request may have lost only its answer, in which case the server already holds the
      // new filter.
      readMemberIfUnanswered(client, error);
      return showFailureAlert(error, "エラーが発生しました");
    }

    // The other preferences are kept by the spread, and a member without any preferences is left
    // as they are.
    changeHeldMember(client, ({ userSettingPreference }) => ({
      userSettingPreference: userSettingPreference && {
        ...userSettingPreference,
        approachFilterCondition: { __typename: "ProfileCondition", ...condition },
      },
    }));
    // Neither read is awaited, so the screen closes at once; a failure to read the list is
    // reported, not shown.
    void refetchUnreadCount();
    refetchList?.().catch(reportError);
    goBackIfInFront(navigation);
  });

  return { ...draft, onSubmit: () => void save.run() };
}

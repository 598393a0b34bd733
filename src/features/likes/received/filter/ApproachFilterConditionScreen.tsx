/*
 * Shows the shared condition form as the filter on received likes, with its draft and its saving
 * supplied by the hook.
 */
import { SearchUserConditionForm } from "~/features/conditions/form/SearchUserConditionForm";
import { useApproachFilterConditionScreen } from "./useApproachFilterConditionScreen";

export function ApproachFilterConditionScreen() {
  return <SearchUserConditionForm {...useApproachFilterConditionScreen()} isApproachFilterScreen />;
}

import { SearchUserConditionForm } from "~/features/conditions/form/SearchUserConditionForm";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { LoadingOverLay } from "~/ui/waiting/LoadingOverLay";
import { useSearchUserConditionScreen } from "./useSearchUserConditionScreen";

export function SearchUserConditionScreen() {
  // The form takes its starting values once, so it waits for the record that has them.
  return useCurrentUser().isUserLoaded ? <Form /> : <LoadingOverLay />;
}

function Form() {
  return <SearchUserConditionForm {...useSearchUserConditionScreen()} />;
}

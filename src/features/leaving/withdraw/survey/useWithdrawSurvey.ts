/*
 * Holds the state of the survey: the form, the partner list and the notes for analytics. Each
 * render turns the current answers into a withdrawal record, and whether there is one decides if
 * the member can go on. That record then travels to the fourth step.
 */
import { useNavigation } from "@react-navigation/native";
import { useForm, useWatch } from "react-hook-form";
import {
  GetMatchedUsersHavingMessageDocument,
  type GetMatchedUsersHavingMessageQuery,
  type WithdrawInput,
} from "~/api/generated";
import { byPageNumber } from "~/core/pagedList/paging";
import { usePagedList } from "~/core/pagedList/usePagedList";
import { useAppLoading } from "~/ui/waiting/loading";
import { useSurveyEvents } from "./useSurveyEvents";
import { type SurveyAnswers, withdrawalRecordOf } from "./withdrawalRecord";

/** The partners with whom the member has exchanged messages. */
function useSelectLoverList() {
  const list = usePagedList({
    query: GetMatchedUsersHavingMessageDocument,
    input: { page: 1 },
    paging: byPageNumber<GetMatchedUsersHavingMessageQuery>("getMatchedUsersHavingMessage", "users"),
  });
  // Covers just the first load; further pages show their own spinner in the list.
  useAppLoading(list.isFirstLoading);
  return list;
}

export type LoverList = ReturnType<typeof useSelectLoverList>;

export function useWithdrawSurvey(reason: WithdrawInput["reason"]) {
  const navigation = useNavigation();
  // "LoverByOther" does not count here, so such a member gets the general questions alone.
  const hasFoundLover = reason === "LoverByVelmoria";
  const partners = useSelectLoverList();
  const noteAnswer = useSurveyEvents(hasFoundLover);
  const { control } = useForm<SurveyAnswers>();
  const answers = useWatch({ control });
  const inputData = withdrawalRecordOf(reason, answers);

  function goOn() {
    // Looks only among the rows loaded so far, and stays undefined when none has the chosen id.
    const selectedUser = partners.items?.find(({ id }) => id === answers.loverId);
    if (inputData) navigation.navigate("WithdrawStep4", { inputData, selectedUser });
  }

  return { control, hasFoundLover, partners, noteAnswer, canGoOn: !!inputData, goOn };
}

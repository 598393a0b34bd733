/*
 * Gives each wizard step a small form for its one answer and a way to go on. The form starts from
 * the shared sign-up input; `goOn` writes the answer back there and then opens the next step.
 * Mounting a step also records it as opened.
 */
import { useReactiveVar } from "@apollo/client";
import { CommonActions, useNavigation } from "@react-navigation/native";
import { useForm, useWatch } from "react-hook-form";
import { Gender, Prefecture } from "~/api/generated";
import type { PlainRouteName } from "~/core/navigation/routes";
import { type SignUpInput, signUpInputVar, updateSignUpInput } from "../../sign-up/signUpInput";
import { digitsOfBirthday } from "../birthday";
import { useStepOpened } from "../useStepOpened";

/**
 * A stored birthday of 1 April 1995 becomes "19950401", the form in which it is typed.
 */
const startingAnswersOf = (input: SignUpInput) => ({
  gender: input.gender,
  birthday: input.birthday === undefined ? "" : digitsOfBirthday(input.birthday),
  residencePrefecture: input.residencePrefecture ?? Prefecture.Tokyo,
  nickname: input.nickname ?? "",
  graduation: input.graduation,
  jobCategoryId: input.jobCategoryId,
  income: input.income,
});

type Answers = ReturnType<typeof startingAnswersOf>;

/** Holds one step's answer, starting from what the person has told us before. `field` binds a control to it. */
export function useStep<Name extends keyof Answers>(name: Name) {
  const navigation = useNavigation();
  const input = useReactiveVar(signUpInputVar);
  // The defaults count only on the first render, so later updates of the shared input do not
  // overwrite an answer in progress.
  const { control } = useForm<Answers>({ defaultValues: startingAnswersOf(input) });
  const answer = useWatch({ control, name });
  useStepOpened();

  async function goOn(change: SignUpInput, nextStep: PlainRouteName) {
    await updateSignUpInput(change);
    // The person may have gone back while the answer was being saved; then nothing is opened over
    // the screen they are on.
    if (navigation.isFocused()) navigation.dispatch(CommonActions.navigate(nextStep));
  }

  return { field: { control, name }, answer, isMan: input.gender === Gender.Man, goOn };
}

export const isChosen = (value: string | undefined) => !!value && value !== "None";

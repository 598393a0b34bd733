/*
 * Asks for the birth date as eight digits, split by slashes after the fourth and sixth.
 * `useBirthdayStep` enables the button by the digits' format and checks the day and the age only
 * on pressing.
 */
import { SplitTextInput } from "~/ui/forms/SplitTextInput";
import { useAutoFocus } from "../useAutoFocus";
import { Step } from "./Step";
import { useBirthdayStep } from "./useBirthdayStep";

export function RegistrationBirthday() {
  const { field, isAnswered, next } = useBirthdayStep();
  const { autoFocus } = useAutoFocus();
  return (
    <Step
      title={"生年月日を\n入力してください"}
      notice="生年月日はあとで変更することができません"
      isTyped
      isAnswered={isAnswered}
      onNext={next}
    >
      <SplitTextInput
        {...field}
        accessibilityLabel="生年月日"
        length={8}
        separators={{ 4: "/", 6: "/" }}
        autoFocus={autoFocus}
      />
    </Step>
  );
}

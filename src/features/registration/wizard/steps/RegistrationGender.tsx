/*
 * Asks for the gender, the first question after the start screen, and saves it on the way to the
 * birthday step.
 */
import { Gender } from "~/api/generated";
import { RadioCheckBox } from "../RadioCheckBox";
import { returnToStart, useBackButton } from "../wayBack";
import { Step } from "./Step";
import { useStep } from "./useStep";

const genders = [
  { label: "男性", value: Gender.Man },
  { label: "女性", value: Gender.Woman },
];

export function RegistrationGender() {
  const { field, answer: gender, goOn } = useStep("gender");
  // The start screen was reset away when this step opened, so the way back has to be given
  // explicitly.
  useBackButton(returnToStart);
  return (
    <Step
      title={"性別を\n教えてください"}
      notice="性別はあとで変更することができません"
      isAnswered={!!gender}
      onNext={() => goOn({ gender }, "RegistrationBirthday")}
    >
      <RadioCheckBox {...field} options={genders} fontSize={18} size={22} />
    </Step>
  );
}

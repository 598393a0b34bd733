/*
 * Asks for the level of education and saves it on the way to the job category. No answer is
 * preset, so the button waits until something other than "None" is chosen.
 */
import { Graduation } from "~/api/generated";
import { enumToOptions } from "~/member/master/options";
import { Picker } from "~/ui/forms/Picker";
import { ANSWER_FONT_SIZE, Step } from "./Step";
import { isChosen, useStep } from "./useStep";

const graduations = enumToOptions(Graduation, "Graduation");

export function RegistrationGraduation() {
  const { field, answer: graduation, goOn } = useStep("graduation");
  return (
    <Step
      title={"学歴を\n教えてください"}
      isAnswered={isChosen(graduation)}
      onNext={() => goOn({ graduation }, "RegistrationJobCategory")}
    >
      <Picker {...field} items={graduations} excludeNone fontSize={ANSWER_FONT_SIZE} />
    </Step>
  );
}

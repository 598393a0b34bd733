/*
 * Asks for the prefecture of residence and saves it on the way to the nickname step. Men are told
 * that a later change needs a new screening.
 */
import { Prefecture } from "~/api/generated";
import { enumToOptions } from "~/member/master/options";
import { Picker } from "~/ui/forms/Picker";
import { updateSignUpInput } from "../../sign-up/signUpInput";
import { ANSWER_FONT_SIZE, Step } from "./Step";
import { isChosen, useStep } from "./useStep";

const prefectures = enumToOptions(Prefecture, "Prefecture");

export function RegistrationResidencePrefecture() {
  // Without an earlier answer this starts at Tokyo, so the button is enabled from the first
  // render. A choice completed in the picker is saved at once, before the button is pressed.
  const { field, answer: residencePrefecture, isMan, goOn } = useStep("residencePrefecture");
  return (
    <Step
      title={"今、どこに\nお住まいですか？"}
      notice={isMan ? "登録後の変更は再審査が必要です" : undefined}
      isAnswered={isChosen(residencePrefecture)}
      onNext={() => goOn({ residencePrefecture }, "RegistrationNickname")}
    >
      <Picker
        {...field}
        items={prefectures}
        excludeNone
        fontSize={ANSWER_FONT_SIZE}
        onComplete={(chosen) => chosen && updateSignUpInput({ residencePrefecture: chosen })}
      />
    </Step>
  );
}

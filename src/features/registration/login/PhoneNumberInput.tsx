/*
 * Draws the login step that asks for the phone number, while usePhoneNumberInputScreen owns the
 * form, the sending of the code and the navigation. The field's rules decide whether the form is
 * valid, and through canSubmit whether the button can be pressed.
 */
import { PHONE_NUMBER_REGEX } from "~/core/text/textChecks";
import { TextInput } from "~/ui/forms/TextInput";
import { PrimaryButton } from "~/ui/press/Button";
import { RegistrationTemplate } from "../wizard/RegistrationTemplate";
import { usePhoneNumberInputScreen } from "./usePhoneNumberInputScreen";

export function PhoneNumberInput() {
  const { control, autoFocus, canSubmit, submit } = usePhoneNumberInputScreen();
  return (
    <RegistrationTemplate title={"電話番号を\n入力してください"}>
      <TextInput
        control={control}
        name="phoneNumber"
        rules={{ required: true, pattern: PHONE_NUMBER_REGEX }}
        accessibilityLabel="電話番号"
        placeholder="08012345678"
        keyboardType="phone-pad"
        autoComplete="tel-national"
        autoFocus={autoFocus}
        fontSize={24}
        h={48}
      />
      <PrimaryButton buttonLabel="次へ進む" disabled={!canSubmit} onPress={submit} />
    </RegistrationTemplate>
  );
}

/*
 * Turns the typed digits into a birthday and lets only plausible adults go on. A refusal shows an
 * alert and leaves the person on the step.
 */
import { reportError } from "~/core/crash/crashReporter";
import { calculateAge } from "~/core/dates/dates";
import { Constants } from "~/core/settings/constants";
import { BIRTHDAY_REGEX } from "~/core/text/textChecks";
import { showAlertDialog } from "~/ui/overlays/alerts";
import { birthdayOfDigits } from "../birthday";
import { useStep } from "./useStep";

/** Nobody reaches it: a digit of the year is wrong, such as 1095 for 1995. */
const IMPOSSIBLE_AGE = 120;

export function useBirthdayStep() {
  const { field, answer: digits, goOn } = useStep("birthday");

  function next() {
    const birthday = birthdayOfDigits(digits);
    const age = calculateAge(birthday);
    // Typing 10950401 gives a real day but an age above 900, so it is answered as a typing error.
    if (birthday === undefined || age >= IMPOSSIBLE_AGE) return showAlertDialog("生年月日を正しく入力してください。");
    if (age < Constants.MIN_AGE) {
      reportError(new Error("18歳未満のためエラー"));
      return showAlertDialog("18歳未満の方は登録できません。");
    }
    return goOn({ birthday }, "RegistrationResidencePrefecture");
  }

  // The pattern only enables the button; 30 February is caught in `next`.
  return { field, isAnswered: BIRTHDAY_REGEX.test(digits), next };
}

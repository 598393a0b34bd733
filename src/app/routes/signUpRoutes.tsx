import { goBackOnto, type ScreenNavigation } from "~/core/navigation/go";
import { PhoneNumberInput } from "~/features/registration/login/PhoneNumberInput";
import { PhoneNumberVerify } from "~/features/registration/login/PhoneNumberVerify";
import { RegistrationEmailInput } from "~/features/registration/result/email/RegistrationEmailInput";
import { RegistrationEmailVerify } from "~/features/registration/result/email/RegistrationEmailVerify";
import { Passed } from "~/features/registration/result/passed/Passed";
import { Screening } from "~/features/registration/result/screening/Screening";
import { RegistrationReferralCodeInputScreen } from "~/features/registration/reward-code/RegistrationReferralCodeInputScreen";
import { clearLastScreen } from "~/features/registration/sign-up/progress";
import { updateSignUpInput } from "~/features/registration/sign-up/signUpInput";
import { Welcome } from "~/features/registration/welcome/Welcome";
import { HeaderBackArrow } from "~/ui/press/HeaderButtons";
import { theme } from "~/ui/theme/colors";
import { fading, noHeader, noLeftControl, titleNone } from "./headers";
import { Placeholder } from "./Placeholder";
import type { Options, RouteTable } from "./routeEntry";

type Props = { navigation: ScreenNavigation };

function leaveCelebritySignUp(navigation: ScreenNavigation) {
  void updateSignUpInput({ isCelebrity: undefined });
  // Otherwise the next start reopens the wizard that this person has left.
  void clearLastScreen();
  goBackOnto(navigation, [{ name: "Welcome" }]);
}

const celebrityStart = ({ navigation }: Props): Options => ({
  title: "",
  headerStyle: { backgroundColor: theme.colors.baseBackground },
  headerLeft: () => <HeaderBackArrow onPress={() => leaveCelebritySignUp(navigation)} />,
});

const celebrityGender = ({ navigation }: Props): Options => ({
  ...titleNone,
  headerLeft: () => <HeaderBackArrow onPress={() => goBackOnto(navigation, [{ name: "RegistrationStart" }])} />,
});

const noWayBack = { ...titleNone, ...noLeftControl };

/** Only a celebrity's sign-up can be left backwards through its first two steps. */
export const signUpRoutes = (isCelebrity: boolean) =>
  ({
    Welcome: { component: Welcome, options: noHeader },
    PhoneNumberInput: { component: PhoneNumberInput, options: titleNone },
    PhoneNumberVerify: { component: PhoneNumberVerify, options: titleNone },
    RegistrationReferralCodeInput: { component: RegistrationReferralCodeInputScreen, options: titleNone },

    RegistrationStart: { component: Placeholder, options: isCelebrity ? celebrityStart : noHeader },
    PushSoftPrompt: { component: Placeholder, options: { ...noHeader, gestureEnabled: false } },
    RegistrationGender: { component: Placeholder, options: isCelebrity ? celebrityGender : noWayBack },
    RegistrationBirthday: { component: Placeholder, options: titleNone },
    RegistrationResidencePrefecture: { component: Placeholder, options: titleNone },
    RegistrationNickname: { component: Placeholder, options: titleNone },
    RegistrationGraduation: { component: Placeholder, options: titleNone },
    RegistrationJobCategory: { component: Placeholder, options: titleNone },
    RegistrationIncome: { component: Placeholder, options: titleNone },

    RegistrationProfileOptional: { component: Placeholder, options: noWayBack },
    RegistrationPhoto: { component: Placeholder, options: titleNone },

    Screening: { component: Screening, options: noHeader },
    Passed: { component: Passed, options: { ...noHeader, ...fading(1000) } },
    RegistrationEmailInput: { component: RegistrationEmailInput, options: { title: "通知用メールアドレス" } },
    RegistrationEmailVerify: { component: RegistrationEmailVerify, options: titleNone },
  }) satisfies Partial<RouteTable>;

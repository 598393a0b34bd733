/*
 * Maps the sign-up routes to their screens and headers, from the welcome page through the
 * registration steps to the result of the screening. The screens are the same for everybody;
 * isCelebrity changes only the options of RegistrationStart and RegistrationGender. For a
 * celebrity those two options are functions, since their back arrows need the navigation object,
 * which is passed in when the options are worked out. The arrows hand the actual move to
 * leaveSignUp and returnToStart.
 */
import type { ScreenNavigation } from "~/core/navigation/go";
import { RegistrationPhoto } from "~/features/registration/application/RegistrationPhoto";
import { RegistrationProfileOptional } from "~/features/registration/application/RegistrationProfileOptional";
import { PhoneNumberInput } from "~/features/registration/login/PhoneNumberInput";
import { PhoneNumberVerify } from "~/features/registration/login/PhoneNumberVerify";
import { PushSoftPrompt } from "~/features/registration/push/PushSoftPrompt";
import { RegistrationEmailInput } from "~/features/registration/result/email/RegistrationEmailInput";
import { RegistrationEmailVerify } from "~/features/registration/result/email/RegistrationEmailVerify";
import { Passed } from "~/features/registration/result/passed/Passed";
import { Screening } from "~/features/registration/result/screening/Screening";
import { RegistrationReferralCodeInputScreen } from "~/features/registration/reward-code/RegistrationReferralCodeInputScreen";
import { Welcome } from "~/features/registration/welcome/Welcome";
import { RegistrationStart } from "~/features/registration/wizard/RegistrationStart";
import { RegistrationBirthday } from "~/features/registration/wizard/steps/RegistrationBirthday";
import { RegistrationGender } from "~/features/registration/wizard/steps/RegistrationGender";
import { RegistrationGraduation } from "~/features/registration/wizard/steps/RegistrationGraduation";
import { RegistrationIncome } from "~/features/registration/wizard/steps/RegistrationIncome";
import { RegistrationJobCategory } from "~/features/registration/wizard/steps/RegistrationJobCategory";
import { RegistrationNickname } from "~/features/registration/wizard/steps/RegistrationNickname";
import { RegistrationResidencePrefecture } from "~/features/registration/wizard/steps/RegistrationResidencePrefecture";
import { leaveSignUp, returnToStart } from "~/features/registration/wizard/wayBack";
import { HeaderBackArrow } from "~/ui/press/HeaderButtons";
import { theme } from "~/ui/theme/colors";
import { fading, noHeader, noLeftControl, titleNone } from "./headers";
import type { Options, RouteTable } from "./routeEntry";

/**
 * Asks only for navigation, the one part of the screen's props that the arrows use. A function
 * that needs less than it is given fits any route's options, so neither function is tied to a
 * single route's parameters.
 */
type Props = { navigation: ScreenNavigation };

/**
 * Passed as options without being called here; the navigator calls it with the screen's props.
 */
const celebrityStart = ({ navigation }: Props): Options => ({
  title: "",
  headerStyle: { backgroundColor: theme.colors.baseBackground },
  // A custom headerLeft takes the place of the built-in back button, so a press does only what
  // leaveSignUp does. The built-in one would not be enough: a sign-up resumed at its first step
  // begins with the stack [RegistrationStart], which has nothing below it to go back to.
  headerLeft: () => <HeaderBackArrow onPress={() => leaveSignUp(navigation)} />,
});

const celebrityGender = ({ navigation }: Props): Options => ({
  ...titleNone,
  // This step has index 1 among the registration steps, so a sign-up resumed here begins as
  // [RegistrationStart, RegistrationGender], with the start already below.
  headerLeft: () => <HeaderBackArrow onPress={() => returnToStart(navigation)} />,
});

/**
 * noLeftControl is spread second so that it wins over titleNone on any key they share. Besides the
 * gender step of an ordinary sign-up, RegistrationProfileOptional uses it for everybody: by then
 * the account exists, as firstStack notes, and the earlier steps belong to creating it.
 */
const noWayBack = { ...titleNone, ...noLeftControl };

/** Only a celebrity's first two steps have a back arrow; the phone's back button works in everybody's. */
export const signUpRoutes = (isCelebrity: boolean) =>
  ({
    Welcome: { getComponent: () => Welcome, options: noHeader },
    PhoneNumberInput: { getComponent: () => PhoneNumberInput, options: titleNone },
    PhoneNumberVerify: { getComponent: () => PhoneNumberVerify, options: titleNone },
    RegistrationReferralCodeInput: { getComponent: () => RegistrationReferralCodeInputScreen, options: titleNone },

    RegistrationStart: { getComponent: () => RegistrationStart, options: isCelebrity ? celebrityStart : noHeader },
    PushSoftPrompt: { getComponent: () => PushSoftPrompt, options: { ...noHeader, gestureEnabled: false } },
    RegistrationGender: { getComponent: () => RegistrationGender, options: isCelebrity ? celebrityGender : noWayBack },
    RegistrationBirthday: { getComponent: () => RegistrationBirthday, options: titleNone },
    RegistrationResidencePrefecture: { getComponent: () => RegistrationResidencePrefecture, options: titleNone },
    RegistrationNickname: { getComponent: () => RegistrationNickname, options: titleNone },
    RegistrationGraduation: { getComponent: () => RegistrationGraduation, options: titleNone },
    RegistrationJobCategory: { getComponent: () => RegistrationJobCategory, options: titleNone },
    RegistrationIncome: { getComponent: () => RegistrationIncome, options: titleNone },

    RegistrationProfileOptional: { getComponent: () => RegistrationProfileOptional, options: noWayBack },
    RegistrationPhoto: { getComponent: () => RegistrationPhoto, options: titleNone },

    Screening: { getComponent: () => Screening, options: noHeader },
    Passed: { getComponent: () => Passed, options: { ...noHeader, ...fading(1000) } },
    RegistrationEmailInput: { getComponent: () => RegistrationEmailInput, options: { title: "通知用メールアドレス" } },
    RegistrationEmailVerify: { getComponent: () => RegistrationEmailVerify, options: titleNone },
  }) satisfies Partial<RouteTable>;

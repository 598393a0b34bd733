// What a new person has told us so far. It outlives the account's creation: the photo step still reads it.
import { makeVar } from "@apollo/client";
import type {
  CampaignCodeInput,
  Gender,
  Graduation,
  IncomeEnum,
  Prefecture,
  ProfileImagePublicSettingEnum,
} from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { onMemberLeft } from "~/core/signIn/signInRecord";
import { getItem, removeItem, setItem } from "~/core/store/deviceStore";
import { inOrder } from "~/core/store/inOrder";
import { ASYNC_STORAGE_KEY } from "~/core/store/keys";
import { readSecret, removeSecret, writeSecret } from "~/platform/device/secureStore";
import { type Credential, isSamePerson, LoginProviderEnum } from "./credential";

export type SignUpInput = {
  loginType?: LoginProviderEnum;
  phoneNumber?: string;
  idToken?: string;
  referralCode?: string;
  campaignCode?: CampaignCodeInput;
  isCelebrity?: boolean;
  gender?: Gender;
  /** Milliseconds of the birth date at 00:00 UTC. 0 is a birthday too. */
  birthday?: number;
  residencePrefecture?: Prefecture;
  nickname?: string;
  graduation?: Graduation;
  jobCategoryId?: number;
  income?: IncomeEnum;
  firstTermsOfServiceAgreedAt?: string;
  firstPrivacyPolicyAgreedAt?: string;
  initialPrivacyPolicyRevisedAt?: string;
  profileImagePublicSetting?: ProfileImagePublicSettingEnum;
};

const recordKey = ASYNC_STORAGE_KEY.SIGN_UP_INPUT;
const idTokenKey = "SIGN_UP_ID_TOKEN";
const nothingTold: SignUpInput = { loginType: LoginProviderEnum.Phone };

/** Change it through the functions below, so that memory and store never differ. */
export const signUpInputVar = makeVar(nothingTold);

const storeIdToken = (idToken: string | undefined) =>
  inOrder(() => (idToken ? writeSecret(idTokenKey, idToken) : removeSecret(idTokenKey))).catch(reportError);

async function keep(input: SignUpInput) {
  signUpInputVar(input);
  const { idToken, ...inClear } = input;
  await Promise.all([storeIdToken(idToken), setItem(recordKey, inClear)]);
}

/** A field given as `undefined` is removed. */
export const updateSignUpInput = (change: SignUpInput) => keep({ ...signUpInputVar(), ...change });

/** For a login that found no member. What was chosen before it stays; the wizard's answers only for the same person. */
export function beginSignUp(credential: Credential) {
  const former = signUpInputVar();
  const { loginType, phoneNumber, idToken, ...answers } = former;
  const { referralCode, campaignCode, isCelebrity } = former;
  const kept = isSamePerson(former, credential) ? answers : { referralCode, campaignCode, isCelebrity };
  return keep({ ...kept, ...credential });
}

export async function clearSignUpInput() {
  signUpInputVar(nothingTold);
  await Promise.all([storeIdToken(undefined), removeItem(recordKey)]);
}

export async function restoreSignUpInput() {
  const [stored, idToken] = await Promise.all([
    getItem<SignUpInput>(recordKey),
    inOrder(() => readSecret(idTokenKey)).catch(reportError),
  ]);
  if (!stored || typeof stored !== "object") return;

  // Older versions kept the token inside the record.
  if (stored.idToken) await keep(stored);
  else signUpInputVar(idToken ? { ...stored, idToken } : stored);
}

onMemberLeft(clearSignUpInput);

const accessors = { updateSignUpInput, beginSignUp, clearSignUpInput, restoreSignUpInput };
export const useSignUpInputStorage = () => accessors;

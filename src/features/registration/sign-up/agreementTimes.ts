// When a new person agreed to the terms and the privacy policy. The device keeps it until there is an account to tell.
import { getItem, removeItem, setItem } from "~/core/store/deviceStore";
import { ASYNC_STORAGE_KEY } from "~/core/store/keys";

const privacyPolicyKey = ASYNC_STORAGE_KEY.FIRST_PRIVACY_POLICY_AGREED_AT;
const termsKey = ASYNC_STORAGE_KEY.FIRST_TERMS_OF_SERVICE_AGREED_AT;
const revisedAtKey = ASYNC_STORAGE_KEY.INITIAL_PRIVACY_POLICY_REVISED_AT;

const keys = [privacyPolicyKey, termsKey, revisedAtKey];

/** The moment of agreeing also stands for the policy's revision. */
export const saveAgreementTimes = (moment: Date) => Promise.all(keys.map((key) => setItem(key, moment.toISOString())));

export const removeAgreementTimes = () => Promise.all(keys.map(removeItem));

/** As the fields of the sign-up input. */
export async function getAgreementTimes() {
  return {
    firstTermsOfServiceAgreedAt: await getItem<string>(termsKey),
    firstPrivacyPolicyAgreedAt: await getItem<string>(privacyPolicyKey),
    initialPrivacyPolicyRevisedAt: await getItem<string>(revisedAtKey),
  };
}

import {
  PlatformType,
  SignUpWithAppleDocument,
  type SignUpWithAppleMutation,
  SignUpWithLineDocument,
  type SignUpWithLineMutation,
  SignUpWithPhoneDocument,
  type SignUpWithPhoneMutation,
} from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { isIos } from "~/core/settings/phone";
import { getAdid } from "~/member/analytics/attribution/attributionDeviceId";
import type { Client } from "~/member/current/serverReads";
import { getTmpUserId } from "./progress";
import type { SignUpInput } from "./signUpInput";

/** The device no longer holds what the person logged in with: only a new login helps. */
export class MissingCredentialError extends Error {}

type Answer = Partial<SignUpWithPhoneMutation & SignUpWithAppleMutation & SignUpWithLineMutation>;

/** The server refuses fields that it does not know, and is sent one credential only. */
function requestFor({ loginType, isCelebrity, phoneNumber, idToken, ...answers }: SignUpInput, device: object) {
  const input = { ...answers, ...device };
  if (loginType === "Phone") {
    return { mutation: SignUpWithPhoneDocument, variables: { signUpWithPhoneInput: { ...input, phoneNumber } } };
  }
  if (!idToken) throw new MissingCredentialError("idToken is empty.");
  if (loginType === "Apple") {
    return { mutation: SignUpWithAppleDocument, variables: { signUpWithAppleInput: { ...input, idToken } } };
  }
  if (loginType === "Line") {
    return { mutation: SignUpWithLineDocument, variables: { signUpWithLineInput: { ...input, idToken } } };
  }
  throw new MissingCredentialError(`loginType is invalid. loginType: ${loginType}`);
}

async function deviceFacts() {
  return {
    platform: isIos ? PlatformType.Ios : PlatformType.Android,
    adjustDeviceId: (await getAdid().catch(reportError)) || undefined,
    tmpUserId: (await getTmpUserId()) ?? undefined,
  };
}

/** Sends the sign-up that fits the person's way of logging in. Gives the new member's id and tokens. */
export async function createAccount(client: Client, input: SignUpInput) {
  const request = requestFor(input, await deviceFacts());
  const { data } = await client.mutate<Answer>({ ...request, fetchPolicy: "no-cache" });
  const account = data?.signUpWithPhone ?? data?.signUpWithApple ?? data?.signUpWithLine;
  if (!account) throw new Error("result is undefined.");
  return account;
}

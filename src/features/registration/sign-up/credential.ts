import { jwtDecode } from "jwt-decode";

export const LoginProviderEnum = { Phone: "Phone", Apple: "Apple", Line: "Line" } as const;
export type LoginProviderEnum = keyof typeof LoginProviderEnum;

/** How a person has proved who they are. */
export type Credential = { loginType: "Phone"; phoneNumber: string } | { loginType: "Apple" | "Line"; idToken: string };

type HeldCredential = { loginType?: LoginProviderEnum; phoneNumber?: string; idToken?: string };

// Every login brings a new token; the account behind it stays.
function accountOf(idToken = "") {
  try {
    return jwtDecode(idToken).sub;
  } catch {
    return undefined;
  }
}

export function isSamePerson(held: HeldCredential, credential: Credential) {
  if (held.loginType !== credential.loginType) return false;
  if (credential.loginType === "Phone") return held.phoneNumber === credential.phoneNumber;
  const account = accountOf(credential.idToken);
  return !!account && account === accountOf(held.idToken);
}

// The outside identity check sends the member back with a link, which waits until the server knows of the return.
export const QUICK_TRUST_MEMBER_STATUS_CALLBACK_FROM = "quicktrust";
export const QUICK_TRUST_MEMBER_STATUS_CALLBACK_URL = `velmoria://member-status?from=${QUICK_TRUST_MEMBER_STATUS_CALLBACK_FROM}`;

type Gate = (url: string) => Promise<void>;

let gate: Gate | undefined;

export function registerQuickTrustLinkingGate(next: Gate | undefined) {
  gate = next;
}

export function isQuickTrustMemberStatusCallbackUrl(url: string) {
  const query = /^(?:exp\+)?velmoria:\/\/\/?member-status\/*\?([^#]*)/i.exec(url)?.[1];
  return !!query && new URLSearchParams(query).get("from") === QUICK_TRUST_MEMBER_STATUS_CALLBACK_FROM;
}

export async function awaitQuickTrustLinkingGateIfNeeded(url: string | null | undefined) {
  if (url && isQuickTrustMemberStatusCallbackUrl(url)) await gate?.(url);
}

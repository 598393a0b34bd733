// A failure is on a list when its message contains one of the entries.

/** Expected answers of the server and noise of the transport: never reported. */
const ignoreList = [
  "LoginWithLine: SuspendedSignUp",
  "Network request failed",
  "performing request",
  "com.appsflyer.sdk.network",
  "The user canceled the authorization attempt",
  "Failed to read picked image",
  "remoteConfig/unknown",
  "Cannot set property 'displayId' of undefined",
  "displayId",
  "認証コードが正しくありません。もう一度お試しください。",
  "このコードは使用できません",
  "ご利用が制限されています",
  "SuspendedSignUp",
  "すでにいいね済みです",
  "Judgeエラー:いいね済み",
  "Rejectエラー:ステータス異常",
  "すでにブロックされています",
  "MessageLikeUsecase Error. データ不整合を確認してください: すでにいいね済です: Unique constraint failed on the fields in matches",
  "無料いいねは1日1回のみ利用可能です",
  "現在アピール中です",
  "画像が見つかりません",
  "すでにデート募集済みです",
  "期間内のキャンペーンコードではありません",
  "推薦コードが正しくありません。お確かめの上、再度入力ください",
  "該当のタグは現在審査中です",
];

const warnList = [
  "Unable to open URL",
  "scrollToIndex out of range",
  "A network error has occurred",
  "Unable to open app settings",
  "RangeError Failed to construct 'Response'",
  "outside the range [200, 599]",
  "JSON Parse error",
];

const infoList = [
  "LoginWithLine: SuspendedSignUp",
  "Network request failed",
  "Unauthorized",
  "Error The provided authorization grant",
  "Unable to open URL: lineauth2://authorize",
  "err#%7B%22version%22%3A%223.11.8%22%2C%22message%22%3A33%2C%22args%22%3A%5B%5D%7D",
];

/**
 * Value and type share the name: `Severity.Info` is the text "info", and the type is the union of
 * the three texts.
 */
export const Severity = { Error: "error", Warning: "warning", Info: "info" } as const;
export type Severity = (typeof Severity)[keyof typeof Severity];

/**
 * A plain, case-sensitive search for each entry anywhere in the message: a short entry such as
 * "displayId" catches every message that mentions it, and an empty one would catch all.
 */
const isOn = (list: string[], message: string) => list.some((entry) => message.includes(entry));

export const isIgnoredMessage = (message: string) => isOn(ignoreList, message);

export function listedSeverity(message: string): Severity | undefined {
  if (isOn(warnList, message)) return Severity.Warning;
  if (isOn(infoList, message)) return Severity.Info;
  return undefined;
}

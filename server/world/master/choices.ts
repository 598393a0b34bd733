/**
 * Builds the fixed lists of choices, each in the order in which it is written. The labelled lists
 * keep their key as the value and count `order` from 0.
 */
const labelled = (labels: Record<string, string>) =>
  Object.entries(labels).map(([value, label], order) => ({ value, label, order }));

export const withdrawalReasons = labelled({
  None: "なし",
  LoverByVelmoria: "ヴェルモリアで恋人ができた",
  LoverByOther: "ヴェルモリア以外で恋人ができた",
  NoOneInterested: "気になるお相手がいない",
  NotMatchedInterested: "気になるお相手とマッチングしない",
  UnknownHowToUse: "使い方がよくわからない",
  UseOtherService: "他のサービスを利用するため",
  NotGoodExperience: "不快な思いをしたため",
  ExpensivePlan: "有料会員プランの金額が高いため",
  Other: "その他",
});

export const communicationTypes = labelled({
  None: "未設定",
  Call: "通話",
  Date: "デートの約束",
  Message: "メッセージ",
});

/**
 * Ids and order count from 1 by position, so new themes belong at the end: inserting one earlier
 * would shift the ids that writeComment stores.
 */
export const ambassadorReferralThemes = [
  "どんな人？",
  "尊敬しているところ",
  "意外な一面",
  "一緒にいて楽しかった思い出",
].map((name, place) => ({ id: place + 1, name, order: place + 1 }));

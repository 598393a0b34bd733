/*
 * Keeps the label and the member-facing explanation of each refusal reason in one table, read
 * through two small functions.
 */
import type { SelfIntroductionFailedReasonEnum as Reason } from "~/api/generated";

/**
 * The Record type demands an entry for each generated reason. `None` has no `why`, so the refusal
 * notice falls back to its general explanation.
 */
const reasons: Record<Reason, { label: string; why?: string }> = {
  Other: { label: "その他", why: "自己紹介に設定できない内容が含まれています。" },
  DifferentFromProfile: {
    label: "プロフィール内容と異なる",
    why: "設定されたプロフィールと異なる内容を自己紹介に記載できません。",
  },
  LedOtherSite: { label: "外部サービスへの誘導", why: "外部サービスへの誘導は禁止されています。" },
  InappropriateExpression: { label: "不適切な表現", why: "公序良俗に反する内容を記載することは禁止されています。" },
  PurposeNotSuitable: { label: "アプリの利用目的に適さない", why: "恋活・婚活目的外の利用は禁止されています。" },
  None: { label: "なし" },
};

export const getSelfIntroductionFailedReasonLabel = (reason: Reason) => reasons[reason].label;

/** Nothing without a reason, and for one that is newer than this app. */
export const explanationOf = (reason: Reason | null | undefined) => (reason ? reasons[reason]?.why : undefined);

/*
 * Supplies the wording for identity papers: what a rejected member is told for each reason, and
 * the question asked before sending.
 */
import type { FailedReasonMessages } from "../../documents/formPieces";
import { usualQuestion } from "../../documents/submitting/askToSubmit";

export const IDENTITY_FAILED_REASON_MESSAGES: FailedReasonMessages = {
  NotSubject: "対象の書類を改めて確認の上、再提出してください",
  Unclear: "画像が不明瞭なため、再提出してください",
  IncorrectInformation:
    "登録されている氏名や写真と異なるため、再提出するか、一度退会して正しい情報で再登録してください",
  ProfileImageMismatched: "詳細を確認し、再提出してください",
  InformationNotVisible: "書類全体が写っていないため、再提出してください",
  WrongTargetYear: "最新の書類をご用意の上、再提出してください",
};

/** The third wrong document ends the membership, so the question grows sterner. */
export function questionAfter(submitCount: number) {
  if (submitCount === 0) return usualQuestion;
  // A count of 1 gives "2回目" with a plain caution; 2 gives "3回目" with the expulsion warning, which
  // higher counts keep.
  return {
    title: `こちらの書類で${submitCount + 1}回目の提出をしますか`,
    description:
      submitCount === 1
        ? "提出前に正しい書類か充分にご確認ください。"
        : "今回適切な書類ではなかった場合、強制退会となります。",
  };
}

/*
 * Lookup tables for proving a job: the papers accepted for a licensed category, and the text shown
 * for each reason a document was refused. The first is partial, so an id outside it, such as 1,
 * gives undefined and a reader must handle that.
 */
import type { FailedReasonMessages } from "../documents/formPieces";

/** The job categories that a licence can prove, by id, with the papers that count. */
export const QualificationCertificationJobCategories: Partial<Record<number, string>> = {
  4: "医師免許証 / 医師資格証",
  20: "歯科医師免許証",
  38: "薬剤師免許証/薬剤師資格証",
  39: "看護師免許証",
  15: "弁護士身分証明書 / 司法試験合格証明書",
  72: "弁理士登録証 / 弁理士証票",
  16: "公認会計士試験合格証書 / 修了考査合格証書",
  50: "税理士証票 / 税理士合格証",
  17: "司法書士会員証 / 司法書士登録証 / 司法書士合格書",
  18: "行政書士証票 / 行政書士登録証 / 行政書士試験合格証",
  21: "事業用操縦士技能証明書 / 定期運送用操縦士技能証明書",
  73: "不動産鑑定士登録証 / 不動産鑑定士証票",
  74: "技術士登録証 / 技術士証",
  75: "獣医師免許証",
  59: "建築士免許証 / 建築士証（顔写真付き）",
};

/**
 * Refusal reason to message; each text also says what to do before submitting again.
 */
export const JOB_FAILED_REASON_MESSAGES: FailedReasonMessages = {
  NotSubject: "対象の書類を改めて確認の上、再提出してください",
  Unclear: "画像が不明瞭なため、再提出してください",
  IncorrectInformation: "登録されている情報と異なるため、再提出するか、正しい情報に変更してください",
  InformationNotVisible: "書類全体が写っていないため、再提出してください",
  NoCompanyName: "会社名が未記入となっているため、会社名をご登録の上で再提出してください",
  WrongTargetYear: "最新の書類をご用意の上、再提出してください",
};

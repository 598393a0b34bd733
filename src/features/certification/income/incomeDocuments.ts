/*
 * Holds the income papers with their checklists, and the messages for rejected ones. Labels serve
 * as React keys in the lists, as do the items of a checklist, so each must stay unique within its
 * own list.
 */
import type { FailedReasonMessages } from "../documents/formPieces";

/** The papers that prove an income, and what must be legible on each. */
export const incomeDocuments = [
  { label: "源泉徴収票", checklist: ["支払金額 (年収)", "氏名欄", "支払者 (会社名・住所)", "発行年度"] },
  {
    label: "住民税決定通知書 / 納税通知書",
    checklist: ["給与収入 (または所得金額)", "氏名欄", "年度 (令和○年度)", "市区町村名"],
  },
  { label: "所得証明書 / 課税証明書", checklist: ["所得金額", "氏名欄", "発行年度", "市区町村の公印"] },
  {
    label: "確定申告書 (e-taxも可)",
    checklist: ["収入金額等", "所得金額", "氏名欄", "税務署の受付印またはe-Tax受信通知", "申告年度"],
  },
  { label: "支払調書", checklist: ["支払金額", "支払を受ける者 (氏名)", "支払者 (会社名・住所)", "支払年度"] },
];

/**
 * Derived from the list, so a new paper needs no separate type change.
 */
export type IncomeDocument = (typeof incomeDocuments)[number];

export const INCOME_FAILED_REASON_MESSAGES: FailedReasonMessages = {
  NotSubject: "対象の書類を改めて確認の上、再提出してください",
  Unclear: "画像が不明瞭なため、再提出してください",
  IncorrectInformation: "登録されている情報と異なるため、再提出するか、正しい情報に変更してください",
  InformationNotVisible: "書類全体が写っていないため、再提出してください",
  WrongTargetYear: "年収証明は最新の書類を審査の対象としているため、ご用意の上、再提出してください",
};

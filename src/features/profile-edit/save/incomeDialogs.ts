/*
 * Holds the wording of the questions about income and re-screening, and asks them. `agreesToAll`
 * serves the save of the whole form, while the other functions each open one dialog and pass its
 * answer on.
 */
import { askInDialog } from "~/ui/overlays/dialog/askInDialog";
import { agreesToSave } from "../input-page/agreesToSave";
import type { SaveQuestion } from "./saveQuestions";

const AFTER_APPROVAL = "承認されると、年収証明バッジの付与と変更後の年収が反映されます";

/**
 * Keyed by `SaveQuestion`: a new kind of question needs its texts here.
 */
const saveQuestionTexts = {
  raisedIncome: {
    title: "現在より高い年収情報に変更する場合は、年収証明が必要になります",
    description: AFTER_APPROVAL,
  },
  reScreening: {
    title: "登録情報に重要な変更がある場合は、再審査を実施します",
    description: "変更すると入会審査中画面に切り替わり、審査完了後に再度ご利用可能になります",
  },
};

/** Asks one after the other, and stops at the first that is not agreed to. */
export async function agreesToAll(questions: readonly SaveQuestion[]) {
  // The `await` inside the loop keeps a second dialog from opening over the first. An empty list
  // asks nothing and counts as agreed.
  for (const question of questions) {
    if (!(await agreesToSave(saveQuestionTexts[question]))) return false;
  }
  return true;
}

/**
 * `useIncomeEdit` compares the answer with these very words, so a change of wording must be made
 * there too.
 */
export const askAboutCertifiedIncome = () =>
  askInDialog({
    title: "年収を変更すると証明書類の再提出が必要です",
    description: "再度承認されると、年収証明バッジが付与されます",
    answers: ["今はやめる", "編集する"],
  });

export const askAboutWaitingRaise = () =>
  askInDialog({ ...saveQuestionTexts.raisedIncome, answers: ["元に戻す", "提出する"] });

export const remindOfIncomeProof = () =>
  askInDialog({
    title: "変更した年収は、年収証明を提出するまで反映されません",
    description: AFTER_APPROVAL,
    answers: ["今はやめる", "提出する"],
  });

// What a member is asked before the profile is saved, and where the save leads.
import type { UpdateProfileInput } from "~/api/generated";
import type { CurrentUser, CurrentUserProfile } from "~/api/records";
import { compareIncome } from "~/member/model/income";

export type SaveQuestion = "raisedIncome" | "reScreening";

type Facts = "income" | "residencePrefecture";
type Stored = Pick<CurrentUser, "gender"> & { profile: Pick<CurrentUserProfile, Facts> };

/** In the order of asking. Only men are admitted for their income and residence, so only they are asked. */
export function questionsOfSave({ gender, profile }: Stored, input: Pick<UpdateProfileInput, Facts>) {
  const questions: SaveQuestion[] = [];
  if (gender !== "Man") return questions;

  // Against the income in force: a raise that still waits for its proof is asked about at every save.
  const incomeChange = compareIncome(input.income ?? "None", profile.income ?? "None");
  const hasMoved = !!input.residencePrefecture && input.residencePrefecture !== profile.residencePrefecture;
  if (incomeChange > 0) questions.push("raisedIncome");
  if (incomeChange < 0 || hasMoved) questions.push("reScreening");
  return questions;
}

export function screenAfterSave(agreed: readonly SaveQuestion[], from: "FreeTicket" | undefined) {
  if (agreed.includes("reScreening")) return "Screening";
  // Only the preview reminds of the income proof.
  return from === "FreeTicket" && !agreed.includes("raisedIncome") ? "FreeTicket" : "MyProfileDetail";
}

// The grades of a like, and which may follow which.
import type { ApproachType, UserApproachStatusEnum } from "~/api/generated";

/** What the member has sent somebody so far. A record that does not say counts as `None`. */
export type ApproachStatus = UserApproachStatusEnum | null | undefined;

/** What the higher-like sheet can offer beside the message like. */
export type HigherGrade = "SuperLike" | "HyperLike" | "UltraLike";

/** What can be sent in one go. The other two types only come of a grade and a message together. */
export type LikeKind = "NormalLike" | "MessageLike" | HigherGrade;

const isAmong = (types: readonly ApproachType[], status: ApproachStatus) => types.some((type) => type === status);

export const checkCarriesMessage = (status: ApproachStatus) =>
  isAmong(["MessageLike", "HyperMessageLike", "UltraMessageLike"], status);

const checkShouldDisplayAsSuperLike = (status: ApproachStatus) => isAmong(["SuperLike", "MessageLike"], status);
const checkShouldDisplayAsHyperLike = (status: ApproachStatus) => isAmong(["HyperLike", "HyperMessageLike"], status);
const checkShouldDisplayAsUltraLike = (status: ApproachStatus) => isAmong(["UltraLike", "UltraMessageLike"], status);

/** The grade whose badge, label and colour a like wears. A plain like wears none. */
export function displayedGradeOf(status: ApproachStatus): HigherGrade | undefined {
  if (checkShouldDisplayAsHyperLike(status)) return "HyperLike";
  if (checkShouldDisplayAsUltraLike(status)) return "UltraLike";
  if (checkShouldDisplayAsSuperLike(status)) return "SuperLike";
}

const mayFollow: Record<UserApproachStatusEnum, readonly ApproachType[]> = {
  // A first message like is open too, but the screens offer that one without asking here.
  None: ["NormalLike", "SuperLike", "HyperLike", "UltraLike"],
  NormalLike: ["SuperLike", "MessageLike", "HyperLike", "UltraLike"],
  SuperLike: ["MessageLike", "HyperLike", "UltraLike"],
  HyperLike: ["MessageLike", "UltraLike"],
  UltraLike: ["MessageLike", "UltraLike"],
  MessageLike: ["HyperLike", "UltraLike"],
  HyperMessageLike: ["HyperLike", "UltraLike"],
  UltraMessageLike: ["UltraLike"],
};

export const checkCanUserAdditionalApproach = (now: ApproachStatus, additional: ApproachType) =>
  !!mayFollow[now ?? "None"]?.includes(additional);

export function getNextHigherApproachType(now: ApproachStatus): HigherGrade {
  const grade = displayedGradeOf(now);
  if (!grade) return "SuperLike";
  return grade === "SuperLike" ? "HyperLike" : "UltraLike";
}

/** What several likes to one member add up to: the highest grade among them, with the message of any. */
export function combineApproaches(...sent: ApproachStatus[]): UserApproachStatusEnum {
  const hasMessage = sent.some(checkCarriesMessage);
  if (sent.some(checkShouldDisplayAsUltraLike)) return hasMessage ? "UltraMessageLike" : "UltraLike";
  if (sent.some(checkShouldDisplayAsHyperLike)) return hasMessage ? "HyperMessageLike" : "HyperLike";
  if (hasMessage) return "MessageLike";
  if (sent.includes("SuperLike")) return "SuperLike";
  return sent.includes("NormalLike") ? "NormalLike" : "None";
}

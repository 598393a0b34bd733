import type { WithdrawalSurveyLoveStoryInput, WithdrawInput } from "~/api/generated";

/** The `loverId` of a partner who has left the service. */
export const WITHDRAWN_LOVER_ID = 0;

/** In the order in which they are asked. */
export const generalQuestions = [
  { name: "reasonForUsingVelmoria", label: "ヴェルモリアを使い始めたきっかけを教えてください" },
  { name: "pointOfImprovement", label: "ヴェルモリアに改善してほしい点を教えてください" },
  { name: "wantedFeatures", label: "ヴェルモリアに欲しかった機能があれば教えてください" },
  { name: "otherDescription", label: "その他のご意見やご感想を自由にご記載ください" },
] as const;

export type SurveyAnswers = Partial<
  Pick<WithdrawInput, (typeof generalQuestions)[number]["name"]> & WithdrawalSurveyLoveStoryInput
>;

function loveStoryOf(answers: SurveyAnswers): WithdrawalSurveyLoveStoryInput | undefined {
  const { loverId, detailOfLover, reasonForRelationship, isInterestedInVelmoriaReport } = answers;
  const { periodFromMatchingToFirstMeeting, periodFromMatchingToRelationship } = answers;
  const hasLoverLeft = loverId === WITHDRAWN_LOVER_ID;
  if (loverId === undefined || (hasLoverLeft && !detailOfLover)) return undefined;
  if (!periodFromMatchingToFirstMeeting || !periodFromMatchingToRelationship) return undefined;
  if (isInterestedInVelmoriaReport === undefined) return undefined;
  return {
    loverId,
    // It describes a third person, so it does not go out with a partner who was chosen later.
    detailOfLover: hasLoverLeft ? detailOfLover : undefined,
    periodFromMatchingToFirstMeeting,
    periodFromMatchingToRelationship,
    reasonForRelationship,
    isInterestedInVelmoriaReport,
  };
}

/** What the withdrawal sends. Nothing while a required answer is missing. */
export function withdrawalRecordOf(reason: WithdrawInput["reason"], answers: SurveyAnswers): WithdrawInput | undefined {
  const record = {
    reason,
    reasonForUsingVelmoria: answers.reasonForUsingVelmoria ?? null,
    pointOfImprovement: answers.pointOfImprovement ?? null,
    wantedFeatures: answers.wantedFeatures ?? null,
    otherDescription: answers.otherDescription ?? null,
  };
  if (reason !== "LoverByVelmoria") return record;
  const withdrawalSurveyLoveStory = loveStoryOf(answers);
  return withdrawalSurveyLoveStory && { ...record, withdrawalSurveyLoveStory };
}

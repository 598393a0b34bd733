/*
 * Turns the current member's record into what the refusal screen shows, and supplies the action
 * that withdraws. The record may be missing: then there is no reason of either kind, the count is
 * taken as 0, and the restriction, which begins at 2, does not apply.
 */
import type { ScreeningFailedReasonEnum } from "~/api/generated";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { useWithdrawUsecase } from "~/member/leaving/useWithdraw";
import { useAppLoading } from "~/ui/waiting/loading";

/**
 * Reasons without an entry here, "None" among them, give undefined, and FailedReasonNormal then
 * lists the usual reasons.
 */
const photoReasons: Partial<Record<ScreeningFailedReasonEnum, string>> = {
  MultiplePeopleInPhoto: "複数人が写っています。会員様を判別できないため、再登録をお願いします。",
  ExcessiveEditing: "画像加工ツールなどで過度な加工が施されています。再登録をお願いします。",
  FaceIsHidden:
    "サングラス・帽子・マスクなどで顔の一部が隠れているため、会員様を認識できません。再登録をお願いします。",
  NoFaceInPhoto: "会員様の顔を認識できません。再登録をお願いします。",
  PhotoIsBlurry: "画質が粗い・反射している・全体的に暗い写真のため、会員様を認識できません。再登録をお願いします。",
  PersonalInformationIncluded: "個人を特定し得る情報が含まれています。再登録をお願いします。",
};

export function useRefused() {
  const { currentUser } = useCurrentUser();
  const { withdraw, loading } = useWithdrawUsecase();
  useAppLoading(loading);

  // False without a record. When it is true, TypeScript also knows that currentUser exists, which
  // is why the message below is read without a question mark.
  const isRefusedCelebrity = currentUser?.celebrityCertificationStatus === "Failed";
  return {
    celebrityReason: isRefusedCelebrity ? currentUser.lastCelebrityCertificationFailedMessage : undefined,
    photoReason: photoReasons[currentUser?.screeningFailedReason ?? "None"],
    isRestricted: (currentUser?.userComputed?.createdUserCount ?? 0) >= 2,
    /** Closes the account, which is what lets this person apply again. */
    leave: () => withdraw({}),
  };
}

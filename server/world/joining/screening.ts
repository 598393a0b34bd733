// The membership screening: from the application to the operator's decision.
import type { ProfileImagePublicSettingEnum, ScreeningFailedReasonEnum } from "~/api/generated";
import type { Member } from "../members/member";
import { settleFirstFills } from "../profile/firstFill";
import { refusal } from "../refusal";

export const awaitsScreening = ({ status }: Member) => status === "Screening" || status === "Rescreening";

/** It may be repeated while it waits: the first answer may have been lost. */
export function applyForScreening(member: Member, photoSetting: ProfileImagePublicSettingEnum | null | undefined) {
  if (member.status !== "Unscreened" && member.status !== "Screening") {
    throw refusal("ApplyForScreeningUsecaseError:AlreadyApplied", "すでに入会審査を申請済みです");
  }
  if (!member.photos.some(({ isMain }) => isMain)) {
    throw refusal("ApplyForScreeningUsecaseError:NoMainImage", "メイン写真を登録してください");
  }
  if (photoSetting) member.userSetting.profileImagePublicSetting = photoSetting;
  member.status = "Screening";
}

/** The applicant passes, photos and all, unless there is a reason against it. */
export function decideScreening(member: Member, failedReason: ScreeningFailedReasonEnum | null) {
  member.status = failedReason ? "Failed" : "Passed";
  member.screeningFailedReason = failedReason;
  if (failedReason) return;
  for (const photo of member.photos) if (photo.status === "Screening") photo.status = "Passed";
  settleFirstFills(member);
}

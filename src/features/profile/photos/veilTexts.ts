/*
 * Picks the Japanese texts laid over a hidden photo from the owner's setting, the match and the
 * viewer's identity check; an empty object means there is nothing to explain.
 */
import type { ProfileImagePublicSettingEnum } from "~/api/generated";

type Situation = {
  publicSetting: ProfileImagePublicSettingEnum | undefined;
  isMyProfile: boolean;
  isMatchedUser: boolean;
  isViewerIdentified: boolean;
};

/** Why a photo is hidden from this viewer, and what they can do about it. */
export function veilTexts(situation: Situation): { message?: string; subMessage?: string } {
  const { publicSetting, isMyProfile, isMatchedUser, isViewerIdentified } = situation;
  // Comes first because neither a match nor an identity check changes this answer.
  if (publicSetting === "Private") return { message: "写真を秘密にしている会員です" };
  if (publicSetting !== "Matched") return {};
  if (isMatchedUser) return isViewerIdentified ? {} : { message: "写真を確認するには、\n本人確認書類の提出が必要です" };

  const message = "マッチングするまでは\n写真を秘密にしている会員です";
  // The hint about identity papers is for strangers who have not handed them in; the owner sees
  // just the message.
  if (isMyProfile || isViewerIdentified) return { message };
  return { message, subMessage: "マッチング後に写真を確認するには、\n本人確認書類の提出が必要です" };
}

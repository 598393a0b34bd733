import type { AiScreeningDeniedReasonEnum } from "~/api/generated";

/** Why the automatic check flagged a photo, as the member is told. */
export const ProfileImageDeniedReasonJP: Readonly<Record<AiScreeningDeniedReasonEnum, string>> = {
  WearingMask: "マスクで顔が隠れている可能性があります。外した写真をご用意ください。",
  WearingSunglasses: "サングラスで目元が隠れている可能性があります。外した写真をご用意ください。",
  NoFaceInPhoto: "お顔が写っていない可能性があります。顔が見える写真をご用意ください。",
  Illustration: "イラストの可能性があります。実際のお写真をご登録ください。",
  Other: "写真に問題がある可能性があります。別の写真をご用意ください。",
  None: "",
  MultiplePeopleInPhoto: "複数人が写っている可能性があります。ご本人のみの写真をご用意ください。",
  Sexual: "過度な露出が含まれている可能性があります。別の写真をご用意ください。",
  ExcessiveEditing: "加工が強い可能性があります。自然な写真をご用意ください。",
  FaceIsHidden: "お顔が隠れている可能性があります。正面の写真をご用意ください。",
  PersonalInformationIncluded: "背景に個人情報が映っている可能性があります。",
  PhotoIsBlurry: "画像がぼやけている可能性があります。鮮明な写真をご用意ください。",
};

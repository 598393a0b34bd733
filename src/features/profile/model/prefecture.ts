import type { Prefecture } from "~/api/generated";
import { findLabel } from "~/member/labels/labels";

export const getPrefectureLabel = (prefecture: Prefecture | null | undefined) => findLabel("Prefecture", prefecture);

/** For narrow places: "東京", "京都", "神奈川". "北海道" stays whole. */
export const getPrefectureLabelWithoutSuffix = (prefecture: Prefecture | null | undefined) =>
  getPrefectureLabel(prefecture)?.replace(/[都府県]$/, "") ?? "";

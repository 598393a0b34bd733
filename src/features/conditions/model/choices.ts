/*
 * Translates between what the server stores for a condition and what its form offers. Prefectures
 * become labelled options and one joined text, while photo settings are folded into tags for
 * display and unfolded for saving.
 */
import { Prefecture, type ProfileImagePublicSettingEnum } from "~/api/generated";
import { getPrefectureLabelWithoutSuffix } from "~/features/profile/model/prefecture";

export const prefectureOptions = () =>
  Object.values(Prefecture)
    .filter((value) => value !== Prefecture.None)
    .map((value) => ({ label: getPrefectureLabelWithoutSuffix(value), value }));

/** From north to south, whatever the order of choosing. */
export const prefecturesText = (chosen: readonly string[]) =>
  prefectureOptions()
    .filter(({ value }) => chosen.includes(value))
    .map(({ label }) => label)
    .join(", ");

/** One tag stands for both ways of hiding photos. */
export type PhotoVisibility = "All" | "MatchedOrPrivate";

/**
 * The set keeps one tag for the pair: Matched and Private give a single MatchedOrPrivate.
 */
export const shownPhotoVisibilities = (stored: readonly ProfileImagePublicSettingEnum[]) => [
  ...new Set(stored.map((setting): PhotoVisibility => (setting === "All" ? "All" : "MatchedOrPrivate"))),
];

/**
 * Unfolding always writes both hidden settings, even if one was stored.
 */
export const storedPhotoVisibilities = (shown: readonly PhotoVisibility[]) =>
  shown.flatMap((choice): ProfileImagePublicSettingEnum[] => (choice === "All" ? ["All"] : ["Matched", "Private"]));

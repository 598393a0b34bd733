/*
 * Gives each higher grade the label, icon and background colour it is shown with.
 */
import type { IconName } from "~/ui/icons/iconNames";
import { theme } from "~/ui/theme/colors";
import type { HigherGrade } from "./approachTypes";

const { like } = theme.colors;

/**
 * Keyed by `HigherGrade`, so a grade added there does not compile without its look here.
 */
export const gradeLooks: Record<HigherGrade, { label: string; icon: IconName; backgroundColor: string }> = {
  SuperLike: { label: "スーパーいいね", icon: "superLike", backgroundColor: like.superLike.background },
  HyperLike: { label: "ハイパーいいね", icon: "hyperLike", backgroundColor: like.hyperLike.background },
  UltraLike: { label: "ウルトラいいね", icon: "ultraLike", backgroundColor: like.ultraLike.background },
};

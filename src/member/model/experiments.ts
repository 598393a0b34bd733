import type { AbTestEnum, AccountTypeEnum } from "~/api/generated";

export const AB_TEST_OVERRIDE_LABELS: Readonly<Record<AbTestEnum, string>> = {
  None: "上書きなし（自動）",
  A: "A",
  B: "B",
  C: "C",
};

export const PICKUP_TARGET_ACCOUNT_TYPES: readonly AccountTypeEnum[] = ["Real", "Influencer", "Dummy"];

/** The campaign of `featureFlagActiveSomeoneId` while the server names none. */
export const SOMEONE_TOVIK_ID = 2;

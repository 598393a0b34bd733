/*
 * Checks the derived values against partial records, then the missing record and the feature
 * switches. Each row names only the flags it is about, since `toMatchObject` ignores the others.
 */
import type { CurrentUser } from "~/api/records";
import { memberFlags } from "./memberFlags";

/**
 * Contains はな, the nickname that the test puts into each record.
 */
const greeting = "初めまして！マッチングありがとうございます。はなと言います。よろしくお願いします。";

// Several rows set fields against each other: a man with the status Ladies is no Ladies member,
// and the status Gold does not raise `isGoldMember` when the server's own flag is null.
test.each<[object, Partial<ReturnType<typeof memberFlags>>]>([
  [
    { gender: "Woman", memberStatus: "Ladies" },
    { isWoman: true, isMan: false, isLadiesMember: true },
  ],
  [
    { gender: "Man", memberStatus: "Ladies" },
    { isMan: true, isLadiesMember: false },
  ],
  [
    { gender: "Man", isPaidContentAvailable: null },
    { isPaidContentsAvailable: false, needsBlurOpponentMessage: true },
  ],
  [
    { gender: "Man", isPaidContentAvailable: true },
    { isPaidContentsAvailable: true, needsBlurOpponentMessage: false },
  ],
  [{ gender: "Woman", isPaidContentAvailable: false }, { needsBlurOpponentMessage: false }],
  [
    { memberStatus: "Gold", isGoldMember: null, isPlatinumMember: true },
    { isGoldMember: false, isPlatinumMember: true },
  ],
  [{ status: "Suspend" }, { isSuspending: true }],
  [
    { status: "Withdrawn", latestSubscription: null },
    { isSuspending: false, latestSubscription: undefined },
  ],
  [{ userSetting: { firstMessageTemplate: "" } }, { firstMessageTemplate: greeting }],
  [{ userSetting: { firstMessageTemplate: "こんにちは" } }, { firstMessageTemplate: "こんにちは" }],
])("a record with %j gives %j", (fields, flags) => {
  expect(memberFlags({ profile: { nickname: "はな" }, ...fields } as CurrentUser)).toMatchObject(flags);
});

test("without a record no flag is up", () => {
  // Looks at top-level values only, so a default switch that is on inside `featureFlags` does not
  // count.
  expect(Object.values(memberFlags(undefined))).not.toContain(true);
});

test("the record's switches replace the defaults whole", () => {
  const switchesOf = (featureFlags: object | null) =>
    memberFlags({ profile: {}, featureFlags } as CurrentUser).featureFlags;

  // The other switches are absent here, not filled in from the defaults.
  expect(switchesOf({ featureFlagAppeal: true })).toEqual({ featureFlagAppeal: true });
  expect(Object.entries(switchesOf(null)).filter(([, value]) => value)).toEqual([
    ["featureFlagActiveSomeoneId", 2],
    ["featureFlagCelebrityCertification", true],
  ]);
});

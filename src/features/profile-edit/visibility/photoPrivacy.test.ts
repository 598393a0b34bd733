/*
 * Checks who may keep photos secret from everyone, for members with a record and for people still
 * registering.
 */
import { type PrivacyHolder, privateSettingRights } from "./photoPrivacy";

/**
 * Has no entitlement, so each case below adds just what it tests.
 */
const ordinary: PrivacyHolder = {
  isCelebrityCertified: false,
  isPlatinumMember: false,
  isLadiesMember: false,
  profileImagePublicSetting: "Matched",
};

// A platinum member with Private saved does not count as grandfathered, because a current
// entitlement comes first.
test.each<[Partial<PrivacyHolder>, boolean, boolean]>([
  [{}, false, false],
  [{ isCelebrityCertified: true }, true, false],
  [{ isLadiesMember: true }, true, false],
  [{ isPlatinumMember: true, profileImagePublicSetting: "Private" }, true, false],
  [{ profileImagePublicSetting: "Private" }, true, true],
])("a member with %j may keep photos secret: %s, only by old right: %s", (member, mayUsePrivate, isGrandfathered) => {
  expect(privateSettingRights({ ...ordinary, ...member }, false)).toEqual({ mayUsePrivate, isGrandfathered });
});

test.each([true, false])("in the registration it follows the celebrity sign-up: %s", (isCelebrity) => {
  expect(privateSettingRights(undefined, isCelebrity)).toEqual({ mayUsePrivate: isCelebrity, isGrandfathered: false });
});

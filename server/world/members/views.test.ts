/*
 * Checks what one member can read of another: the two meet in an empty world, and his record is
 * read through her eyes and his own. The tables run through the photo and company settings, with
 * and without a match. The last test plants one word in several private places and searches the
 * whole answer for it.
 */
import { acceptApproach, addApproach } from "../meeting/relations";
import { createEmptyWorld } from "../world";
import type { DeepPartial } from "./layOver";
import type { Member } from "./member";
import { addMember, addPortrait } from "./newMember";
import { viewOf } from "./views";

/**
 * He has liked her in each case, so a row without a match still has a waiting like, which opens
 * nothing. A table row is passed whole as the second argument; a row that leaves out identified
 * makes her identified.
 */
function meeting(given: DeepPartial<Member>, { matched = false, identified = true } = {}) {
  const world = createEmptyWorld();
  const he = addMember(world, given);
  const she = addMember(world, { gender: "Woman", identificationStatus: identified ? "Passed" : "None" });
  const like = addApproach(world, he, she);
  if (matched) acceptApproach(world, like);

  const seenBy = (me: Member) => viewOf({ world, origin: "", me }, he);
  // Collects file names in the order of the photo's fields: medium, small, clear medium. A null
  // address leaves no name, so a hidden photo gives two forms and a clear one three.
  const formsSeenBy = (me: Member) =>
    JSON.stringify(seenBy(me))
      .match(/\w+\.jpg/g)
      ?.map((name) => world.pictures.get(name)?.form);
  return { world, he, she, seenBy, formsSeenBy };
}

test.each([
  { setting: "All", matched: false, identified: false, clear: true },
  { setting: "Matched", matched: false, identified: true, clear: false },
  { setting: "Matched", matched: true, identified: false, clear: false },
  { setting: "Matched", matched: true, identified: true, clear: true },
  { setting: "Private", matched: true, identified: true, clear: false },
] as const)("a photo under $setting is clear (matched: $matched, identified: $identified): $clear", (row) => {
  const { he, she, seenBy, formsSeenBy } = meeting({ userSetting: { profileImagePublicSetting: row.setting } }, row);

  expect(formsSeenBy(she)).toEqual(row.clear ? ["medium", "small", "medium"] : ["medium-blur", "small-blur"]);
  expect(seenBy(she).isProfileImagePrivate).toBe(!row.clear);
  // The owner gets the clear address even where others get the blurred ones.
  expect(formsSeenBy(he)).toContain("medium");
});

test.each([
  { setting: "Public", matched: false, named: true },
  { setting: "Matched", matched: false, named: false },
  { setting: "Matched", matched: true, named: true },
  { setting: "Private", matched: true, named: false },
] as const)("a company under $setting is named (matched: $matched): $named", (row) => {
  const { she, seenBy } = meeting({ profile: { companyName: "青葉商事", companyNamePublicSetting: row.setting } }, row);
  expect(JSON.stringify(seenBy(she)).includes("青葉商事")).toBe(row.named);
});

test("others get nothing that waits for screening, is hidden, or is the member's own business", () => {
  const { world, he, she, seenBy } = meeting({
    email: "SECRET@example.jp",
    profile: { jobDetailForMe: { status: "Screening", values: ["SECRET"] } },
    latestSelfIntroduction: { status: "Screening", selfIntroduction: "SECRET" },
    userSetting: { firstMessageTemplate: "SECRET" },
    receivedAmbassadorReferralComments: [{ id: 1, ambassadorReferralThemeId: 1, comment: "SECRET", isVisible: false }],
  });
  addPortrait(world, he, { status: "Screening" });

  expect(JSON.stringify(seenBy(she))).not.toContain("SECRET");
  expect(seenBy(she).resizedProfileImages).toHaveLength(1);
  // The portrait from addMember and the one in screening.
  expect(seenBy(he).resizedProfileImages).toHaveLength(2);
});

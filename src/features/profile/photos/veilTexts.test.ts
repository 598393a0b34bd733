/*
 * Runs the veil's texts through combinations of photo setting, viewer and identity check, and
 * compares which texts appear and how they begin.
 */
import { veilTexts } from "./veilTexts";

test.each([
  { setting: "Private", viewer: "matched", identified: false, opening: ["写真を秘密にしている会員です"] },
  { setting: "Matched", viewer: "owner", identified: false, opening: ["マッチングするまでは"] },
  { setting: "Matched", viewer: "stranger", identified: true, opening: ["マッチングするまでは"] },
  {
    setting: "Matched",
    viewer: "stranger",
    identified: false,
    opening: ["マッチングするまでは", "マッチング後に写真を確認するには、"],
  },
  { setting: "Matched", viewer: "matched", identified: false, opening: ["写真を確認するには、"] },
  { setting: "Matched", viewer: "matched", identified: true, opening: [] },
  { setting: "All", viewer: "stranger", identified: false, opening: [] },
] as const)("$setting, seen by the $viewer (identified: $identified)", ({ setting, viewer, identified, opening }) => {
  const texts = veilTexts({
    publicSetting: setting,
    isMyProfile: viewer === "owner",
    isMatchedUser: viewer === "matched",
    isViewerIdentified: identified,
  });
  // Compares the first line of each text, in the order message, then subMessage. A key present
  // with the value undefined would break the split, so absent texts must be left out.
  expect(Object.values(texts).map((text) => text.split("\n")[0])).toEqual(opening);
});

/*
 * Follows a press on a photo tag all the way round: stored settings become tags, one tag is
 * toggled, and the tags become stored settings again.
 */
import { toggled } from "~/core/toggled";
import { shownPhotoVisibilities, storedPhotoVisibilities } from "./choices";

// A lone Private counts as the whole hidden pair.
test.each([
  { stored: [], pressed: "MatchedOrPrivate", after: ["Matched", "Private"] },
  { stored: ["Private"], pressed: "MatchedOrPrivate", after: [] },
  { stored: ["Private"], pressed: "All", after: ["Matched", "Private", "All"] },
  { stored: ["Matched", "All", "Private"], pressed: "All", after: ["Matched", "Private"] },
] as const)("photo visibility $stored, pressed on $pressed, is $after", ({ stored, pressed, after }) => {
  expect(storedPhotoVisibilities(toggled(shownPhotoVisibilities(stored), pressed))).toEqual(after);
});

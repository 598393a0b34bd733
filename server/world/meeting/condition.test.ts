/*
 * Runs single conditions and small combinations past one member with default data, to pin down the
 * edges: ranges left open, bounds that meet exactly, an income band that fits only partly, and
 * values he has not told.
 */
import type { ProfileConditionInput } from "~/api/generated";
import { addMember } from "../members/newMember";
import { createEmptyWorld } from "../world";
import { meetsCondition } from "./condition";

// 30 years old, in Tokyo, earning 500 to 750; he has not told his height or his body shape.
const taro = addMember(createEmptyWorld(), {});

// His band starts at 500, so a range from 750 refuses him although its top end meets that bound.
test.each<[ProfileConditionInput, boolean]>([
  [{ heightFrom: 0, heightTo: 1000, bodyShapes: [], hasSelfIntroduction: false }, true],
  [{ heightFrom: 0, heightTo: 180 }, false],
  [{ bodyShapes: ["Slim"] }, false],
  [{ ageFrom: 30, ageTo: 30, residencePrefectures: ["Osaka", "Tokyo"] }, true],
  [{ ageFrom: 31, ageTo: 1000 }, false],
  [{ incomeFrom: 500, incomeTo: 750 }, true],
  [{ incomeFrom: 750, incomeTo: 999_999 }, false],
  [{ incomeFrom: 0, incomeTo: 500 }, false],
  [{ isIdentified: true }, true],
  [{ hasSubProfileImages: true }, false],
])("%j takes him: %s", (condition, isTaken) => {
  expect(meetsCondition(taro, condition)).toBe(isTaken);
});

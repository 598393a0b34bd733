/*
 * Checks how much of one saved condition is left for each kind of member, by comparing three
 * fields of the starting values.
 */
import type { StoredCondition } from "~/features/conditions/model/condition";
import { startingValuesOf } from "./startingCondition";

const saved: StoredCondition = { ageFrom: 30, communicationTypes: ["Call"], isHighDatingIntent: true };
const nobody = { isMan: false, isIdentified: false, isGoldMember: false, isPlatinumMember: false };

// The first row sets both memberships to prove that platinum is looked at before gold. An
// undefined last value means the key is absent, as it is for women.
test.each([
  [{ isMan: true, isPlatinumMember: true, isGoldMember: true }, [30, ["Call"], true]],
  [{ isMan: true, isGoldMember: true }, [30, [], false]],
  [{ isMan: true, isIdentified: true }, [0, [], false]],
  [{ isIdentified: true }, [30, ["Call"], undefined]],
  [{}, [0, [], undefined]],
])("%j starts from %j", (member, values) => {
  const { ageFrom, communicationTypes, isHighDatingIntent } = startingValuesOf({ ...nobody, ...member }, saved);
  expect([ageFrom, communicationTypes, isHighDatingIntent]).toEqual(values);
});

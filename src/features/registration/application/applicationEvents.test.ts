/*
 * Checks which events an application gives on both sides of the age and income limits: 24 and 41
 * fall outside the age range, 30 and 40 inside. The order counts too, since toEqual compares the
 * lists element by element.
 */
import { applicationEvents } from "./applicationEvents";

const byMan = "ApplyForScreeningByMan";
const ofAge = "ApplyForScreeningBy25_40yMan";
const ofIncome = "PassedScreeningByIncomeGte500Man";

test.each([
  { gender: "Woman", age: 30, income: "Lt750", further: ["ApplyForScreeningByWoman"] },
  { gender: "Man", age: 30, income: "Lt750", further: [byMan, ofAge, ofIncome] },
  { gender: "Man", age: 40, income: "Lt500", further: [byMan, ofAge] },
  { gender: "Man", age: 24, income: "Lt750", further: [byMan, ofIncome] },
  { gender: "Man", age: 41, income: "Lt500", further: [byMan] },
] as const)("$gender, $age, $income: $further", ({ gender, age, income, further }) => {
  expect(applicationEvents({ gender, age, profile: { income } })).toEqual(["ApplyForScreening", ...further]);
});

/*
 * Checks by table which questions a save raises, and to which screen it leads once they are agreed
 * to.
 */
import { questionsOfSave, screenAfterSave } from "./saveQuestions";

// The stored residence is Tokyo throughout. A `null` place is no move, and a `null` stored income
// counts as "None", so "Lt300" is a raise from it. A lower income together with a move still asks
// "reScreening" once.
test.each([
  ["Man", "Lt750", "Lt750", "Tokyo", []],
  ["Man", "Lt750", "Lt1000", "Tokyo", ["raisedIncome"]], // higher, although its name sorts lower
  ["Man", "Lt750", "Lt500", "Tokyo", ["reScreening"]],
  ["Man", "Lt750", "Lt750", "Osaka", ["reScreening"]],
  ["Man", "Lt750", "Lt500", "Osaka", ["reScreening"]],
  ["Man", "Lt750", "Gt10000", "Osaka", ["raisedIncome", "reScreening"]],
  ["Man", "Lt750", "Lt750", null, []],
  ["Man", null, "Lt300", "Tokyo", ["raisedIncome"]],
  ["Woman", "Lt750", "Lt500", "Osaka", []],
  ["Woman", "Lt750", "Lt1000", "Tokyo", []],
] as const)("a %s from Tokyo with %s who saves %s and %s is asked %j", (gender, stored, income, place, questions) => {
  const member = { gender, profile: { income: stored, residencePrefecture: "Tokyo" as const } };
  expect(questionsOfSave(member, { income, residencePrefecture: place })).toEqual(questions);
});

// "reScreening" decides the screen whatever else was agreed to, and "raisedIncome" keeps a save
// opened from "FreeTicket" from going back there.
test.each([
  [[], undefined, "MyProfileDetail"],
  [[], "FreeTicket", "FreeTicket"],
  [["raisedIncome"], "FreeTicket", "MyProfileDetail"],
  [["reScreening"], "FreeTicket", "Screening"],
  [["raisedIncome", "reScreening"], undefined, "Screening"],
] as const)("after agreeing to %j, a save opened from %s leads to %s", (agreed, from, screen) => {
  expect(screenAfterSave(agreed, from)).toBe(screen);
});

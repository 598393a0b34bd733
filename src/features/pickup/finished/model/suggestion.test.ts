/*
 * Checks which suggestion each kind of member gets, with the member written as a few words.
 */
import { suggestionFor } from "./suggestion";

test.each([
  ["woman", "identity"],
  ["woman identified", "tomorrow"],
  ["man", "identityAndPlan"],
  ["man paying", "identity"],
  ["man identified job income", "plan"],
  ["man identified paying income", "job"],
  ["man identified paying job", "income"],
  ["man identified paying job income", "tomorrow"],
])("%s: %s", (member, suggestion) => {
  // Split into words first, because a plain text search would find "man" inside "woman" and treat
  // her as a man.
  const is = (word: string) => member.split(" ").includes(word);
  expect(
    suggestionFor({
      isMan: is("man"),
      isIdentified: is("identified"),
      isPaidContentsAvailable: is("paying"),
      isJobCertified: is("job"),
      isIncomeConfirmed: is("income"),
    }),
  ).toBe(suggestion);
});

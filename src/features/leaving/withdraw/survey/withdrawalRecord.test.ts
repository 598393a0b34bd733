/*
 * Pins down when survey answers make a record and what goes into it, above all that falsy values
 * such as 0, false and an empty text are kept apart from missing ones.
 */
import { type SurveyAnswers, withdrawalRecordOf } from "./withdrawalRecord";

/**
 * Holds just the required answers, because the last test removes them one by one. The description
 * is among them since loverId is 0.
 */
const story = {
  loverId: 0,
  detailOfLover: "30歳の看護師",
  periodFromMatchingToFirstMeeting: "WithinOneWeek",
  periodFromMatchingToRelationship: "WithinOneMonth",
  isInterestedInVelmoriaReport: false,
} satisfies SurveyAnswers;

test("another reason needs no answer and carries no story; an emptied text differs from an untouched one", () => {
  expect(withdrawalRecordOf("LoverByOther", { ...story, wantedFeatures: "" })).toStrictEqual({
    reason: "LoverByOther",
    reasonForUsingVelmoria: null,
    pointOfImprovement: null,
    wantedFeatures: "",
    otherDescription: null,
  });
});

test("a partner who has left and a no are answers", () => {
  expect(withdrawalRecordOf("LoverByVelmoria", story)?.withdrawalSurveyLoveStory).toEqual(story);
});

test.each(Object.keys(story))("there is no record without %s", (name) => {
  expect(withdrawalRecordOf("LoverByVelmoria", { ...story, [name]: undefined })).toBeUndefined();
});

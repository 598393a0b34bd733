/*
 * Pins ages to the minute of the birthday and the texts of dates to the time zone; the expected
 * values hold for a phone set to Japan's.
 */
import { calculateAge, DateUtils, formatFronDate } from "./dates";

afterEach(() => jest.useRealTimers());

test.each([
  { birthday: Date.UTC(2008, 3, 1), now: "2026-04-01T09:00:00+09:00", age: 18 },
  { birthday: Date.UTC(2008, 3, 1), now: "2026-04-01T08:59:00+09:00", age: 17 }, // birthdays are kept as 00:00 UTC
  { birthday: "2008-04-02T00:00:00.000Z", now: "2026-04-01T12:00:00+09:00", age: 17 },
  { birthday: 0, now: "2026-04-01T12:00:00+09:00", age: 56 },
  { birthday: null, now: "2026-04-01T12:00:00+09:00", age: NaN },
])("born $birthday, one is $age at $now", ({ birthday, now, age }) => {
  jest.useFakeTimers({ now: new Date(now) });
  expect(calculateAge(birthday)).toBe(age);
});

// 15:30 UTC is already 00:30 of the next day in Japan, so 31 March is written as 1 April.
test("dates are written in the phone's time zone, with Japanese weekdays", () => {
  expect(DateUtils.format("2026-03-31T15:30:00.000Z", "yyyy年M月d日(E)")).toBe("2026年4月1日(水)");
  expect(formatFronDate(Date.UTC(2026, 2, 31, 15, 30))).toBe("2026-04-01 00:30");
  expect(formatFronDate(null)).toBe("");
});

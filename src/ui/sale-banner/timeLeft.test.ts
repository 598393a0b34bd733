/*
 * Checks each display format against a known time left, including more than a day, a fraction of a
 * second and an end already past.
 */
import { formatTimeLeft } from "./timeLeft";

/**
 * Hours may exceed 23: `time(26, 5, 3)` is 93,903,000 ms.
 */
const time = (hours: number, minutes: number, seconds: number) => ((hours * 60 + minutes) * 60 + seconds) * 1000;

test.each([
  { left: time(26, 5, 3), format: "HMS", text: "02:05:03" },
  { left: time(26, 5, 3), format: "DHMS", text: "1日 02:05:03" },
  { left: time(2400, 0, 0), format: "DHMS", text: "100日 00:00:00" },
  { left: time(1, 2, 3), format: "MS", text: "02:03" },
  { left: time(3, 4, 59.999), format: "HM", text: "03:04" },
  { left: time(23, 59, 59), format: "H", text: "23" },
  { left: -time(0, 0, 5), format: "DHMS", text: "0日 00:00:00" },
] as const)("$left ms as $format read $text", ({ left, format, text }) => {
  expect(formatTimeLeft(left, format)).toBe(text);
});

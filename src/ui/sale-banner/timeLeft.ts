export type DisplayFormat = "DHMS" | "HMS" | "HM" | "MS" | "H";

const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, "0");

/** A unit that the format leaves out is dropped, not carried: 26 hours read "02" unless the days are shown. */
export function formatTimeLeft(millisecondsLeft: number, format: DisplayFormat) {
  const total = Math.max(0, millisecondsLeft) / 1000;
  const days = Math.floor(total / 86_400);
  const hours = twoDigits((total / 3600) % 24);
  const minutes = twoDigits((total / 60) % 60);
  const seconds = twoDigits(total % 60);
  switch (format) {
    case "DHMS":
      return `${days}日 ${hours}:${minutes}:${seconds}`;
    case "HMS":
      return `${hours}:${minutes}:${seconds}`;
    case "HM":
      return `${hours}:${minutes}`;
    case "MS":
      return `${minutes}:${seconds}`;
    default:
      return hours;
  }
}

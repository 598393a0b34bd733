const twoDigits = (number: number) => String(number).padStart(2, "0");

/** Seconds are rounded up, and minutes are not folded into hours: "185:07". */
export function trialTimeLeft(remainingMs: number) {
  const seconds = Math.max(0, Math.ceil(remainingMs / 1000));
  return `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`;
}

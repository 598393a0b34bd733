// A birth date is its day at 00:00 UTC, wherever the phone is. In the cells it is eight digits, yyyyMMdd.

export const digitsOfBirthday = (birthday: number) => new Date(birthday).toISOString().slice(0, 10).replaceAll("-", "");

/** Nothing for digits that are no calendar day. */
export function birthdayOfDigits(digits: string) {
  // From a text: of three numbers, the years below 100 would become 19xx.
  const birthday = Date.parse(`${digits.slice(0, 4)}-${digits.slice(4, 6)}-${digits.slice(6)}T00:00:00.000Z`);
  // Some engines carry 30 February over into March.
  return !Number.isNaN(birthday) && digitsOfBirthday(birthday) === digits ? birthday : undefined;
}

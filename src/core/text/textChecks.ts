/** A Japanese mobile number without separators, in its three groups. */
export const PHONE_NUMBER_REGEX = /^(0[5789]0)(\d{4})(\d{4})$/;

/** Only the shape of year, month and day: whoever uses it checks the date. */
export const BIRTHDAY_REGEX = /\d{4}\d{2}\d{2}/;

export const EMAIL_REGEX = /^[\w.+-]+@([a-zA-Z0-9][a-zA-Z0-9-]*\.)+[a-zA-Z]{2,}$/;
export const EMAIL_MAX_LENGTH = 254;

export const isEmptyStr = (text: string) => text === "";

/** The not-blank rule of every text field. U+0085 is the one line break that `\s` leaves out. */
export const isEmptyStrAfterTrim = (text: string) => /^[\s\u0085]*$/.test(text);

export const isValidZipCode = (text: string) => /^\d{7}$/.test(text);

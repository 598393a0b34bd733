import { PHONE_NUMBER_REGEX } from "./textChecks";

export const numberWithCommas = (number: number | null | undefined) => (number || 0).toLocaleString();

export const numberWithCommasAndPlus = (number: number) => (number >= 0 ? "+" : "") + numberWithCommas(number);

export const plusMark = (number: number) => (number >= 0 ? `+${number}` : number);

/** "09012345678" becomes "090-1234-5678"; what is no mobile number becomes the empty text. */
export const formatPhoneNumber = (text: string) => PHONE_NUMBER_REGEX.exec(text)?.slice(1).join("-") ?? "";

/** "hanako@example.jp" becomes "h***o@example.jp". A local part below three characters keeps only its first. */
export function maskEmail(email: string | null | undefined) {
  if (!email) return "";
  const [local = "", domain = ""] = email.split("@");
  return `${local.slice(0, 1)}***${local.length >= 3 ? local.slice(-1) : ""}@${domain}`;
}

export const numberWithCommas = (number: number | null | undefined) => (number || 0).toLocaleString();

/** "hanako@example.jp" becomes "h***o@example.jp". A local part below three characters keeps only its first. */
export function maskEmail(email: string | null | undefined) {
  if (!email) return "";
  const [local = "", domain = ""] = email.split("@");
  return `${local.slice(0, 1)}***${local.length >= 3 ? local.slice(-1) : ""}@${domain}`;
}

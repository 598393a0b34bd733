const lookAlikes: Record<string, string> = { ".": "", i: "l", 0: "o", 1: "l", 2: "z", 5: "s" };

/** The form of an address that conversion measurement wants hashed. */
export function normalizeToGoogleEmail(email: string) {
  const [localPart = "", domain = ""] = email.split("@");
  const plain =
    domain === "gmail.com" ? [...localPart].map((letter) => lookAlikes[letter] ?? letter).join("") : localPart;
  return `${plain.toLowerCase()}@${domain}`;
}

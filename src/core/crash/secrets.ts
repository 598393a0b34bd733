const blank = "[blanked]";
const secretNames = ["accessToken", "refreshToken", "idToken", "verificationCode"];

// The name, then the value up to its closing quote; in JSON inside JSON the quotes come escaped.
const namedValue = new RegExp(`((?:${secretNames.join("|")})\\\\*["']?\\s*[:=]\\s*\\\\*["']?)[^"'\\\\\\s,&}]+`, "g");
const jwt = /eyJ[\w-]*(\.[\w-]*){0,2}/g;
// A server that refuses the variables of a request quotes them: phone numbers, codes and all.
const quotedVariables = /(got invalid value)[\s\S]*/;

const blankText = (text: string) =>
  text.replace(quotedVariables, "$1").replace(namedValue, `$1${blank}`).replace(jwt, blank);

/** A copy without tokens and codes, at whatever depth they stand. */
export function withoutSecrets<T>(value: T): T {
  if (typeof value === "string") return blankText(value) as T;
  if (Array.isArray(value)) return value.map(withoutSecrets) as T;
  if (typeof value !== "object" || value === null) return value;
  const entries = Object.entries(value).map(([name, inner]) => [
    name,
    secretNames.includes(name) ? blank : withoutSecrets(inner),
  ]);
  return Object.fromEntries(entries) as T;
}

const partsOf = (version: string) => version.split(".").map((part) => Number.parseInt(part, 10));

/** 1 when `version` is the newer, -1 when it is the older, else 0. A part that is no number decides nothing. */
export function compareAppVersion(version: string | undefined, otherVersion: string | undefined) {
  if (!version || !otherVersion) throw new Error("バージョンが指定されていません");

  const parts = partsOf(version);
  const otherParts = partsOf(otherVersion);
  const difference = parts.map((part, place) => part - (otherParts[place] ?? NaN)).find(Boolean);
  return Math.sign(difference ?? parts.length - otherParts.length);
}

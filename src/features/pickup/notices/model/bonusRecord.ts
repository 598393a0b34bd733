/** By the name of a bonus rule, when its notice was last shown. */
type BonusRecord = Record<string, unknown>;

/** The store holds the record's JSON as a text, which it encodes once more. Whatever else is there counts as empty. */
export function decodeBonusRecord(stored: unknown): BonusRecord {
  try {
    const record: unknown = JSON.parse(String(stored));
    return record && typeof record === "object" && !Array.isArray(record) ? (record as BonusRecord) : {};
  } catch {
    return {};
  }
}

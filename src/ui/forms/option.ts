/**
 * Labelled values to choose from, single or grouped under a heading.
 */
export type Option<Value> = { label: string; value: Value };
export type OptionSection<Value> = { label: string; options: readonly Option<Value>[] };

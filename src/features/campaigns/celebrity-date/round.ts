import type { SomeoneQuery } from "~/api/generated";

export type Someone = NonNullable<SomeoneQuery["someone"]>;
export type PageData = NonNullable<Someone["someonePageData"]>;

export const NUMBER_OF_ENOUGH_PROFILE_INPUT_RATE = 60;

/** A link gives the id as text, a banner as a number. */
export function roundIdOf(given: number | string) {
  const id = Number(given);
  return Number.isSafeInteger(id) && id > 0 ? id : undefined;
}

/** Fills the first of each placeholder. An encoded value holds no "$" that `replace` would read as a command. */
export function eventFormAddress(
  template: string | null | undefined,
  member: { uuid?: string | null; nickname?: string | null },
) {
  const values: Record<string, string | null | undefined> = { USER_ID: member.uuid, NICKNAME: member.nickname };
  // Half of an emoji, left by a cut nickname, cannot be encoded.
  const encoded = (text: string) => encodeURIComponent(text.replace(/\p{Surrogate}/gu, ""));
  return Object.entries(values).reduce(
    (address, [name, value]) => address.replace(name, encoded(value ?? "")),
    template ?? "",
  );
}

// Finds things as a member does, by what they say. Screens below the top one stay in the page, and must not count.
import type { Page } from "@playwright/test";

/** The page, or a part of it. */
type Within = Pick<Page, "getByRole" | "getByText" | "getByTestId">;
type Words = string | RegExp;

/** Whatever holds these words. */
export const text = (within: Within, words: Words) => within.getByText(words).filter({ visible: true });

/** Whatever says these words and no more. */
export const exactText = (within: Within, words: Words) =>
  within.getByText(words, { exact: true }).filter({ visible: true });

// Controls go by their whole name.
export const button = (within: Within, name: Words) =>
  within.getByRole("button", { name, exact: true }).filter({ visible: true });
/** A header's round button, whether or not something is set there. */
export const headerButton = (within: Within, name: "絞り込み" | "並び替え") =>
  button(within, new RegExp(`^${name}( 設定中)?$`));
export const field = (within: Within, name: Words) => within.getByRole("textbox", { name, exact: true });
export const radio = (within: Within, name: Words) => within.getByRole("radio", { name, exact: true });
export const checkbox = (within: Within, name: Words) => within.getByRole("checkbox", { name, exact: true });
export const toggle = (within: Within, name: Words) => within.getByRole("switch", { name, exact: true });

/** A member's card in a list or grid. */
export const card = (within: Within, id: number) => within.getByTestId(`MemberCard-${id}`).filter({ visible: true });

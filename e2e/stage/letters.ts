import type { Page } from "@playwright/test";

/** What a phone does to every text when its owner has set larger letters. Call it before the app opens. */
export const enlargeLetters = (page: Page, by: number) =>
  page.addInitScript((factor) => {
    const { insertRule } = CSSStyleSheet.prototype;
    CSSStyleSheet.prototype.insertRule = function (rule, position) {
      const enlarged = rule.replace(/(?<=(?:font-size|line-height):)[\d.]+/g, (size) => String(Number(size) * factor));
      return insertRule.call(this, enlarged, position);
    };
  }, by);

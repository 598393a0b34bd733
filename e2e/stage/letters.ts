import type { Page } from "@playwright/test";

/** What a phone does to every text when its owner has set larger letters. Call it before the app opens. */
export const enlargeLetters = (page: Page, by: number) =>
  page.addInitScript((factor) => {
    const enlarged = (size: string) => size.replace(/^[\d.]+/, (number) => String(Number(number) * factor));

    const { insertRule } = CSSStyleSheet.prototype;
    CSSStyleSheet.prototype.insertRule = function (rule, position) {
      return insertRule.call(this, rule.replace(/(?<=(?:font-size|line-height):)[\d.]+/g, enlarged), position);
    };

    // Most texts carry their size in their own style.
    const own = Object.getOwnPropertyDescriptor(HTMLElement.prototype, "style")!;
    Object.defineProperty(HTMLElement.prototype, "style", {
      ...own,
      get() {
        return new Proxy<CSSStyleDeclaration>(own.get!.call(this), {
          get(style, name) {
            const value = Reflect.get(style, name);
            return typeof value === "function" ? value.bind(style) : value;
          },
          set: (style, name, value) =>
            Reflect.set(style, name, name === "fontSize" || name === "lineHeight" ? enlarged(String(value)) : value),
        });
      },
    });
  }, by);

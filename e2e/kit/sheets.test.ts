/*
 * Drags, taps and types at sheets to see when they close, when they come back and what they
 * report. sunkBy is the shared measure of how far a sheet's lower edge lies below the viewport's,
 * 0 when it is fully up. It is polled where the sheet may still be sliding. Keyboard and focus
 * tests check that input reaches the sheet on top and that nothing scrolls during the slide.
 */
import type { Page } from "@playwright/test";
import { centreOf, drag, touch } from "../stage/fingers";
import { settled } from "../stage/screens";
import { expect, test } from "../stage/walk";
import { countScrolls, openBench } from "./bench";

/**
 * Looks inside #root alone, so a dialog placed elsewhere in the page is not taken for the sheet.
 */
const sheetOn = (page: Page) => page.locator("#root").getByRole("dialog");

async function sunkBy(page: Page) {
  const { y, height } = (await sheetOn(page).boundingBox())!;
  // A sheet at y 500 with height 344 in a viewport of 844 gives 0; pulled down by 120 it gives
  // 120. Rounding removes fractions of a pixel, so that 0 can be matched exactly.
  return Math.round(y + height - page.viewportSize()!.height);
}

test("a sheet's content scrolls; its head drags it, and a third of its height closes it", async ({ page }) => {
  const { button } = await openBench(page, "overlays");
  const [head, line] = [page.getByText("長いシート"), (name: string) => page.getByText(name, { exact: true })];
  await button("60行").tap();

  // A drag on the content moves the lines and leaves the sheet where it is.
  await drag(line("12行目"), { y: -200 });
  await expect(line("1行目")).not.toBeInViewport();
  await expect(line("20行目")).toBeInViewport();
  await expect.poll(() => sunkBy(page)).toBe(0);

  const finger = await touch(page, await centreOf(head));
  // The sheet follows the finger, but this is short of a third of its height, so letting go brings
  // it up again. The 260 px below are enough to close it.
  await finger.move([{ y: 120 }]);
  await expect.poll(() => sunkBy(page)).toBeGreaterThan(80);
  await finger.lift();
  await expect.poll(() => sunkBy(page)).toBe(0);

  await drag(head, { y: 260 });
  await expect(sheetOn(page)).toHaveCount(0);
  await button("シート").tap();
  await expect(page.getByText("送信しますか？")).toBeInViewport();
});

test("a fling scrolls the content back to its top, and only from there closes the sheet", async ({ page }) => {
  const { button } = await openBench(page, "overlays");
  const line = (name: string) => page.getByText(name, { exact: true });
  await button("60行").tap();
  // Moves the content away from its top, so that the next pull has something to scroll back.
  await drag(line("12行目"), { y: -100 });

  // The same gesture is made twice. The first is used up by scrolling to the top, even though it
  // is fast; the second starts at the top and closes the sheet.
  await drag(line("8行目"), { y: 150 }, 1500);
  await expect(line("1行目")).toBeInViewport({ ratio: 1 });
  await expect.poll(() => sunkBy(page)).toBe(0);

  await drag(line("8行目"), { y: 150 }, 1500);
  await expect(sheetOn(page)).toHaveCount(0);
});

test("the backdrop and the back button close a sheet, and go no further", async ({ page }) => {
  const { button, notes } = await openBench(page, "overlays");
  // Measured before a sheet covers it: a tap there later hits the backdrop, and one that went
  // through would press フェード and leave a note.
  const { x, y } = await centreOf(button("フェード"));
  for (const close of [() => page.touchscreen.tap(x, y), () => page.keyboard.press("Escape"), () => page.goBack()]) {
    await button("シート").tap();
    // The sheet must be fully up before it is closed, or the tap and the keys would meet it in the
    // middle of its slide.
    await expect.poll(() => sunkBy(page)).toBe(0);
    await close();
    await expect(page.getByRole("dialog")).toHaveCount(0);
  }
  // With no sheet left, Escape reaches the screen. A single 戻る shows that none of the three
  // closings did so before.
  await page.keyboard.press("Escape");
  await expect(notes).toHaveText(["戻る"]);
});

test("a sheet's button counts once for a double tap, and not at all for a drag", async ({ page }) => {
  const { button, notes } = await openBench(page, "overlays");
  await button("シート").tap();
  // A short touch drag that starts on the button: the sheet stays, and 送信 is not noted.
  await drag(button("送信"), { y: 50 });
  const { x, y } = await centreOf(button("送信"));
  await page.mouse.move(x, y);
  await page.mouse.down();
  // Goes in ten small moves, as a hand would. The mouse is released far below the button, the
  // sheet closes, and again nothing is noted.
  await page.mouse.move(x, y + 120, { steps: 10 });
  await page.mouse.up();
  await expect(sheetOn(page)).toHaveCount(0);

  await button("シート").tap();
  await button("送信").dblclick();
  await expect(notes).toHaveText(["送信", "シートのonClosed"]);
});

test("a second Enter does not reach the button of a sheet that is leaving", async ({ page }) => {
  const { button, notes } = await openBench(page, "overlays");
  await button("シート").tap();
  await settled(page);
  await button("送信").press("Enter");
  // Sent to whatever has the focus, without the waiting a locator would do, so it arrives while
  // the sheet is on its way out.
  await page.keyboard.press("Enter");
  await expect(sheetOn(page)).toHaveCount(0);
  await expect(notes).toHaveText(["送信", "シートのonClosed"]);
});

test("an open sheet is named after its title, and the Tab key stays in it", async ({ page }) => {
  const { button } = await openBench(page, "overlays");
  await button("シート").press("Enter");
  await expect(page.getByRole("dialog", { name: "送信しますか？" })).toBeVisible();

  const pressTab = () => page.keyboard.press("Tab");
  await pressTab();
  await expect(button("送信")).toBeFocused();
  await pressTab();
  await expect(button("閉じかけで次を開く")).toBeFocused();
  await pressTab(); // A stop of the browser's own.
  // The fourth Tab comes round to the first button again instead of reaching the page behind.
  await pressTab();
  await expect(button("送信")).toBeFocused();
});

test("a sheet that is opened while the last one closes stays up", async ({ page }) => {
  const { button, notes } = await openBench(page, "overlays");
  await button("シート").tap();
  await button("閉じかけで次を開く").tap();
  // Awaiting the first sheet's end before measuring shows that its closing does not take the new
  // sheet along.
  await expect(notes).toHaveText(["シートのonClosed"]);
  await expect.poll(() => sunkBy(page)).toBe(0);
  await expect(page.getByText("長いシート")).toBeInViewport();
});

test("a field that takes the focus as its sheet comes does not cut the slide short", async ({ page }) => {
  const { button } = await openBench(page, "overlays");
  // Set up before the field exists, so that a scroll caused by its taking the focus is counted.
  const scrolls = await countScrolls(page);
  await button("入力欄").tap();
  await expect(page.getByRole("textbox")).toBeFocused();
  await expect.poll(() => sunkBy(page)).toBe(0);
  expect(await scrolls()).toBe(0);
});

test("a sheet whose owner refuses to close it comes back; a window can host sheets of its own", async ({ page }) => {
  const { button, notes } = await openBench(page, "overlays");
  await button("窓のシート").tap();
  await drag(page.getByText("閉じないシート"), { y: 100 });
  // The drag asks the owner to close, and the owner declines; the sheet then has to slide back
  // until its button is wholly in view.
  await expect(notes).toHaveText(["onClose"]);
  await expect(button("本当に閉じる")).toBeInViewport({ ratio: 1 });

  await button("本当に閉じる").tap();

  await button("ウィンドウの中でシートを開く").tap();
  // The hover serves as a wait: Playwright performs it once the button has stopped moving, so
  // Escape meets an open sheet.
  await button("送信").hover();
  await page.keyboard.press("Escape");
  await expect(button("送信")).toBeHidden();
  await expect(button("ウィンドウの中でシートを開く")).toBeVisible();
  // The first Escape closed just the inner sheet; this one is for the window itself. The sheet
  // opened next has to appear in #root again.
  await page.keyboard.press("Escape");

  await button("シート").tap();
  await expect(sheetOn(page)).toContainText("送信しますか？");
});

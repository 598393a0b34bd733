// Giving the app a photo, as a member does: in the editor, the registration and wherever else a slot stands.
import type { Locator, Page } from "@playwright/test";
import sharp from "sharp";
import { expect } from "../stage/walk";

/** "メイン写真を変更", "サブ写真2を追加", "サブ写真1を削除": the name says what the slot holds. */
export const slot = (page: Page, name: string | RegExp) => page.getByRole("button", { name });

export async function pngOf(background: string, width = 400) {
  const picture = sharp({ create: { width, height: width * 1.25, channels: 4, background } });
  return { name: "photo.png", mimeType: "image/png", buffer: await picture.png().toBuffer() };
}

/** Presses one of the open sheet's two sources. */
export async function openChooser(page: Page, source: "ライブラリから選ぶ" | "写真を撮る" = "ライブラリから選ぶ") {
  const [chooser] = await Promise.all([
    page.waitForEvent("filechooser"),
    page.getByRole("button", { name: source }).click(),
  ]);
  return chooser;
}

/** Ends when the sheet has gone: the upload may still be under way. */
export async function putPhoto(page: Page, slotName: string | RegExp, color = "red") {
  await slot(page, slotName).click();
  await (await openChooser(page)).setFiles(await pngOf(color));
  await expect(page.getByRole("button", { name: "ライブラリから選ぶ" })).toBeHidden();
}

/** Which of the three plain colours of `pngOf` is seen on the middle line of `place`, `depth` of the way down. */
export async function colorOf(place: Locator, depth = 0.5) {
  // A slot is built anew when its upload begins and ends: caught in that moment it shows nothing, and the poll goes on.
  const picture = await place.screenshot().catch(() => undefined);
  if (!picture) return undefined;
  const { data, info } = await sharp(picture).raw().toBuffer({ resolveWithObject: true });
  const middle = (Math.floor(info.height * depth) * info.width + Math.floor(info.width / 2)) * info.channels;
  const channels = [...data.subarray(middle, middle + 3)];
  const isPlain = channels.filter((value) => value < 30).length === 2;
  return isPlain ? ["red", "green", "blue"][channels.indexOf(Math.max(...channels))] : undefined;
}

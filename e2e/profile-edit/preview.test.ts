/*
 * Walks through the profile preview at /my-profile-detail, with the stage playing the server. The
 * first test changes the member behind the page's back, then leaves and returns to bring in a new
 * reading. The second holds the answer to a save, so that it can press on before the reminder's
 * delay has run out. Both tests watch state that has to outlast something: the chosen photo
 * outlasts a reading, and the pending reminder a change of screen.
 */
import { enterQuietly } from "../stage/entering";
import { field } from "../stage/finding";
import { leaveAndReturn } from "../stage/phone";
import { settled, title } from "../stage/screens";
import { expect, test } from "../stage/walk";
import { choose, editButton, saveLink, taro } from "./editorSteps";

test("the preview stays on its photo through a reading, and starts again when the photos change", async ({
  page,
  stage,
}) => {
  const resizedProfileImages = [{ isMain: true }, { isMain: false }];
  const id = await enterQuietly(page, stage, { ...taro({ resizedProfileImages }), to: "/my-profile-detail" });
  const photo = (name: string) => page.getByRole("img", { name });
  await expect(photo("写真 1/2")).toBeVisible();
  await settled(page);
  await page.touchscreen.tap(350, 250);
  await expect(photo("写真 2/2")).toBeVisible();

  // The new nickname proves that the reading has arrived; without it the photo check could pass on
  // the old data.
  await stage.changeMember(id, { profile: { nickname: "じろう" } });
  await leaveAndReturn(page);
  await expect(title(page, "じろう")).toBeVisible();
  await expect(photo("写真 2/2")).toBeVisible();

  // Going from two photos to three sends the preview back to the first, so 2/2 becomes 1/3 and not
  // 2/3.
  await stage.changeMember(id, { resizedProfileImages: [...resizedProfileImages, { isMain: false }] });
  await leaveAndReturn(page);
  await expect(photo("写真 1/3")).toBeVisible();
});

test("the reminder of the income proof waits for the preview, and never opens over the next screen", async ({
  page,
  stage,
}) => {
  const reminder = page.getByText("変更した年収は、年収証明を提出するまで反映されません");
  await page.clock.install();
  await enterQuietly(page, stage, { ...taro(), to: "/my-profile-detail" });
  await editButton(page).click();
  await choose(page, "年収", "750~1000万");
  await stage.next("UpdateProfiles", { hold: "save" });
  await saveLink(page).click();
  await page.getByRole("button", { name: "保存する" }).click();
  await expect.poll(() => stage.received("UpdateProfiles")).toHaveLength(1);

  // Pressed as soon as it is there, well within the half second that the reminder waits.
  const leaving = page.waitForFunction(() => {
    // Looking and clicking happen inside the page in one step, so no round trip to the test eats
    // into the delay.
    const button = [...document.querySelectorAll("button")].find((b) => b.textContent === "プロフィールを編集する");
    if (!button?.checkVisibility()) return false;
    button.click();
    return true;
  });
  await stage.release("save");
  await leaving;
  await expect(field(page, "ニックネーム")).toBeVisible();
  // One second is twice the reminder's wait, so a reminder that could open over the editor would
  // have done so by now.
  await page.clock.runFor(1000);
  await expect(reminder).toBeHidden();

  await page.getByRole("button", { name: "閉じる" }).click();
  await expect(reminder).toBeVisible();
});

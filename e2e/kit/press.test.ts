import { expect, test } from "../stage/walk";
import { openBench } from "./bench";

test("buttons and links report, disabled ones do not, and a close mark reaches beyond its drawing", async ({
  page,
}) => {
  const { button, notes } = await openBench(page, "press");
  await button("次へ").tap();
  await button("押せません").tap({ force: true });
  await page.getByRole("link", { name: "再送信" }).tap({ force: true });
  await page.getByRole("link", { name: "利用規約" }).tap();

  const mark = (await button("閉じる").boundingBox())!;
  await page.mouse.click(mark.x - 14, mark.y + 9);
  await page.mouse.click(mark.x - 8, mark.y + 9);

  await expect(notes).toHaveText(["次へ", "利用規約", "閉じる"]);
  await expect(button("押せません")).toHaveCSS("background-color", "rgb(229, 229, 228)");
  await expect(button("押せません")).toHaveCSS("border-top-width", "0px");
  await expect(page.getByText("押せません")).toHaveCSS("color", "rgb(170, 169, 161)");
});

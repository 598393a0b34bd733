import { expect, test } from "../stage/walk";
import { openBench } from "./bench";

test("a picture is veiled only while it loads, and a missing one is asked for once", async ({ page, stage }) => {
  let letThrough = () => {};
  const late = new Promise<void>((resolve) => (letThrough = resolve));
  await page.route("**/pictures/late*", (route) => late.then(() => route.continue()));
  const { button } = await openBench(page, "pictures");
  const figure = (name: string) => page.getByRole("figure", { name });

  await expect(figure("失敗、代わりあり").locator("img")).toHaveAttribute("src", /icon/);
  await expect(figure("失敗、代わりなし").locator("img")).toHaveCount(0);
  await expect(page.getByRole("progressbar")).toHaveCount(1);
  await expect(figure("遅い").getByRole("progressbar")).toBeVisible();

  letThrough();
  for (let press = 0; press < 5; press++) await button("描き直す").tap();
  await expect(page.getByRole("progressbar")).toHaveCount(0);

  const failures = (await stage.received("picture")).filter(({ outcome }) => outcome !== "ok");
  expect(failures).toHaveLength(2);
});

// A finger that comes down in the moment when another screen takes the place of what it was meant for.
import type { Locator, Page } from "@playwright/test";
import { enterQuietly } from "../stage/entering";
import { button } from "../stage/finding";
import { centreOf, type Point } from "../stage/fingers";
import { leaveAndReturn } from "../stage/phone";
import { signs } from "../stage/screens";
import type { Stage } from "../stage/stage";
import { expect, test } from "../stage/walk";
import { agree, nextButton, resumeAt } from "./wizard";

const SECOND_TAP_AFTER_MS = 100;

/** Names the live button, if any, that a second tap meets once the next screen is there. A look from outside is too slow. */
function buttonMet(page: Page, at: Point, next: keyof typeof signs) {
  return page.evaluate(
    async ({ x, y, sign, afterMs }) => {
      while (!document.body.textContent?.includes(sign)) await new Promise(requestAnimationFrame);
      await new Promise((resolve) => setTimeout(resolve, afterMs));
      return document.elementFromPoint(x, y)?.closest("[role=button]:not([aria-disabled=true])")?.textContent;
    },
    { ...at, sign: signs[next], afterMs: SECOND_TAP_AFTER_MS },
  );
}

type Situation = {
  next: keyof typeof signs;
  /** Gives the button that the finger is meant for, and what brings the next screen if not a press on it. */
  open(page: Page, stage: Stage): Promise<{ target: Locator; bring?(): Promise<unknown> }>;
};

const situations: Record<string, Situation> = {
  "does not answer the next question with its default": {
    next: "RegistrationResidencePrefecture",
    async open(page, stage) {
      await resumeAt(page, stage, "RegistrationBirthday");
      return { target: nextButton(page) };
    },
  },
  "does not put off the notifications": {
    next: "PushSoftPrompt",
    async open(page, stage) {
      await stage.settings({ featureFlagPushSoftPromptEnabled: true });
      await resumeAt(page, stage, "RegistrationStart");
      await agree(page);
      return { target: button(page, "はじめる") };
    },
  },
  "does not send the application of somebody who has a photo already": {
    next: "RegistrationPhoto",
    async open(page, stage) {
      await enterQuietly(page, stage, { status: "Unscreened" });
      return { target: nextButton(page) };
    },
  },
  "does not close the account of an applicant who is refused in that moment": {
    next: "Refused",
    async open(page, stage) {
      await page.context().grantPermissions(["notifications"]);
      const id = await enterQuietly(page, stage, { status: "Rescreening" });
      return {
        target: button(page, "通知を設定する"),
        async bring() {
          await stage.changeMember(id, { status: "Failed", userComputed: { createdUserCount: 2 } });
          await leaveAndReturn(page);
        },
      };
    },
  },
};

for (const [what, { next, open }] of Object.entries(situations)) {
  test(`a hurried finger ${what}`, async ({ page, stage }) => {
    const { target, bring } = await open(page, stage);
    const met = buttonMet(page, await centreOf(target), next);
    await (bring ? bring() : target.click());
    expect(await met).toBeUndefined();
  });
}

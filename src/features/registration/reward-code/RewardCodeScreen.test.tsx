/*
 * Runs the signed-in member's screen against a fake server through three submissions in a row: a
 * campaign code, a referral code whose list cannot be read afterwards, and a code that is refused.
 * After each one it checks the alert and that the campaign is still listed.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { fakeServer, pass, refuse, ScreenTestBed, signIn } from "~/member/testBed";
import { showAlertBox } from "~/platform/window/alertBox";
import { RewardCodeScreen } from "./RewardCodeScreen";

// Ends each alert at once with 0, so no step waits for a tap.
jest.mock("~/platform/window/alertBox", () => ({ showAlertBox: jest.fn((_alert, onEnd) => onEnd(0)) }));

/**
 * The first pass lets the form validate the text, as the apply button is disabled until then. The
 * result is the latest alert as JSON, so a test can look for its words anywhere in it.
 */
async function apply(code: string) {
  fireEvent.changeText(screen.getByLabelText("特典コード"), code);
  await pass();
  fireEvent.press(screen.getByText("適用"));
  await pass();
  return JSON.stringify(jest.mocked(showAlertBox).mock.lastCall?.[0]);
}

test("a member's campaign is listed once applied, and stays when the list cannot be read", async () => {
  const { answers } = fakeServer({ currentUser: { id: 1 }, getRewardCode: { campaignCodes: [] } });
  await signIn(1);
  render(<RewardCodeScreen />, { wrapper: ScreenTestBed });
  await pass();

  answers.applyRewardCode = { type: "CampaignCode", campaignCode: { name: "春の応援" } };
  answers.getRewardCode = { campaignCodes: [{ name: "春の応援" }] };
  expect(await apply("HARU")).toContain("春の応援を確認できました。");
  expect(screen.getByText("春の応援")).toBeTruthy();

  // The code is accepted but reading the list fails: the confirmation must still appear, and the
  // earlier data must stay.
  answers.applyRewardCode = { type: "ReferralCode" };
  answers.getRewardCode = refuse;
  expect(await apply("A1TEST")).toContain("推薦コードを確認できました。");
  expect(screen.getByText("春の応援")).toBeTruthy();

  // Here the mutation itself fails, so nothing is confirmed and the list is not read again.
  answers.applyRewardCode = refuse;
  expect(await apply("HARU")).toContain("refused");
  expect(screen.getByText("春の応援")).toBeTruthy();
});

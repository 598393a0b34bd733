/*
 * Taps the income badge, lets 3500 ms of fake time pass until its balloon has gone, then taps
 * again to prove that one showing does not use it up.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { BadgeWithBalloon } from "./BadgeWithBalloon";

test("each tap after the balloon has gone shows it again", () => {
  jest.useFakeTimers();
  render(<BadgeWithBalloon kind="income" enablePopup />);
  const tap = () => fireEvent.press(screen.getByRole("button"));

  tap();
  expect(screen.queryByText("年収証明済み")).not.toBeNull();
  act(() => jest.advanceTimersByTime(3500));
  expect(screen.queryByText("年収証明済み")).toBeNull();
  tap();
  expect(screen.queryByText("年収証明済み")).not.toBeNull();
});

/*
 * Checks that a press on a form control ticks as often as it reports a change. Each case draws one
 * control with the shared mock `report` as its handler, finds it by its role, presses it and
 * compares the calls of `report` and `tick` with the same number. The last test goes round the
 * press and calls the check box through its ref.
 */
import { render, screen, userEvent } from "@testing-library/react-native";
import { createRef } from "react";
import { tick } from "~/platform/window/haptics";
import { type CheckBoxHandle, CheckBoxWithLabel } from "./CheckBox";
import { PressableTag } from "./PressableTag";
import { RadioSelectWithLabel } from "./RadioSelect";
import { Switch } from "./Switch";

// Jest lifts this call above the imports, so the controls and this test share one mocked `tick`.
jest.mock("~/platform/window/haptics", () => ({ tick: jest.fn() }));

const report = jest.fn();
const options = [{ label: "はい", value: "yes" }];

// Both mocks outlive a test; without this the counts would add up from case to case.
beforeEach(() => jest.clearAllMocks());

test.each([
  ["a check box", 1, "checkbox", () => <CheckBoxWithLabel value onChange={report} />],
  [
    "a check box with content",
    1,
    "checkbox",
    () => (
      <CheckBoxWithLabel value onChange={report}>
        <></>
      </CheckBoxWithLabel>
    ),
  ],
  [
    "a new radio option",
    1,
    "radio",
    () => <RadioSelectWithLabel options={options} selectedValue={null} onChange={report} />,
  ],
  [
    "the selected radio option",
    0,
    "radio",
    () => <RadioSelectWithLabel options={options} selectedValue="yes" onChange={report} />,
  ],
  ["a switch", 1, "switch", () => <Switch accessibilityLabel="通知" onChange={report} />],
  ["an active tag", 1, "checkbox", () => <PressableTag label="東京" value={13} active onPress={report} />],
  ["a disabled tag", 0, "checkbox", () => <PressableTag label="東京" value={13} disabled onPress={report} />],
] as const)("a press on %s is reported and felt %i times", async (_name, times, role, draw) => {
  render(draw());
  await userEvent.press(screen.getByRole(role));
  expect(report).toHaveBeenCalledTimes(times);
  expect(tick).toHaveBeenCalledTimes(times);
});

test("a parent row cannot toggle a disabled check box", () => {
  const box = createRef<CheckBoxHandle>();
  render(<CheckBoxWithLabel ref={box} value disabled onChange={report} />);
  // No press event is involved here, so `handlePress` itself has to respect `disabled`.
  box.current!.handlePress();
  expect(report).not.toHaveBeenCalled();
  expect(tick).not.toHaveBeenCalled();
});

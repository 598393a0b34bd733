/*
 * Checks that presses after the first are ignored within one opening, and that a new opening
 * accepts a choice again.
 */
import { closeBottomSheet, openBottomSheet } from "~/ui/overlays/sheet/bottomSheetHost";
import { type Choose, openTicketSheet } from "./openTicketSheet";

jest.mock("~/ui/overlays/sheet/bottomSheetHost", () => ({ openBottomSheet: jest.fn(), closeBottomSheet: jest.fn() }));

test("one opening gives one choice, however often the sheet is drawn", () => {
  // Reports the sheet as closed at once, so a chosen action runs within the press.
  jest.mocked(closeBottomSheet).mockImplementation((options) => options?.onClosed?.());
  const chosen: string[] = [];
  const press = (name: string) => {
    pressed = name;
    jest.mocked(openBottomSheet).mock.lastCall?.[0].renderContent();
  };
  let pressed = "";
  // Calls `choose` while rendering, so each drawing counts as one press.
  const sheet = { id: "sheet", renderContent: (choose: Choose) => void choose(() => chosen.push(pressed)) };

  openTicketSheet(sheet);
  press("ultra like");
  press("message like");
  openTicketSheet(sheet);
  press("super like");
  expect(chosen).toEqual(["ultra like", "super like"]);
});

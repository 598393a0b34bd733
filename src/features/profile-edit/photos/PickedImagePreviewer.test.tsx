// The slot as a screen uses it that keeps the picture itself until it is submitted.
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { createRef } from "react";
import { askToConfirm } from "~/ui/overlays/alerts";
import { PickedImagePreviewer, type PickedImagePreviewerHandle } from "./PickedImagePreviewer";

// The automatic mock makes `askToConfirm` a function whose answer the test can set.
jest.mock("~/ui/overlays/alerts");
jest.mock("~/core/crash/crashReporter");

test("a picture put in through the handle stays until its removal has succeeded", async () => {
  jest.mocked(askToConfirm).mockResolvedValue(true);
  const slot = createRef<PickedImagePreviewerHandle>();
  // Refuses the first call only; the second returns undefined, which counts as success.
  const onRemove = jest.fn().mockRejectedValueOnce(new Error("refused"));
  render(<PickedImagePreviewer ref={slot} onPress={jest.fn()} onRemove={onRemove} />);
  // The async `act` waits for the question, the removal and the render that follows.
  const remove = () => act(async () => fireEvent.press(screen.getByLabelText("写真を削除")));

  act(() => slot.current?.setImageUrl("file:///cache/licence.jpg"));
  await remove();
  // The label for adding belongs to the empty slot, so its absence shows that the picture stayed.
  expect(screen.queryByLabelText("写真を追加")).toBeNull();

  await remove();
  expect(screen.getByLabelText("写真を追加")).toBeTruthy();
});

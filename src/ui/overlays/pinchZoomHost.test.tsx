import { act, render, renderHook, screen } from "@testing-library/react-native";
import { makeMutable } from "react-native-reanimated";
import { Text } from "../layout/Text";
import { PinchZoomOverlayProvider, usePinchZoom, type ZoomState } from "./pinchZoomHost";

function newZoom(): ZoomState {
  const [one, zero] = [makeMutable(1), makeMutable(0)];
  return {
    element: <Text>copy</Text>,
    position: { x: 0, y: 0, width: 100, height: 100 },
    ...{ baseScale: one, baseTranslateX: zero, baseTranslateY: zero, panTranslateX: zero, panTranslateY: zero },
    ...{ pinchScale: one, focalX: zero, focalY: zero, overlayOpacity: one, originalOpacity: makeMutable(1) },
  };
}

test.each([
  { next: "nothing", afterMs: 5, opacity: 0 },
  { next: "hide", afterMs: 5, opacity: 1 },
  { next: "another zoom", afterMs: 5, opacity: 1 },
  { next: "another zoom", afterMs: 20, opacity: 1 },
  { next: "the host's end", afterMs: 5, opacity: 1 },
] as const)(
  "with $next $afterMs ms after the copy stands, the original ends at $opacity",
  ({ next, afterMs, opacity }) => {
    jest.useFakeTimers();
    const { show, hide } = renderHook(usePinchZoom).result.current;
    const { unmount } = render(<PinchZoomOverlayProvider>{null}</PinchZoomOverlayProvider>);
    const zoom = newZoom();
    act(() => show(zoom));
    act(() => screen.UNSAFE_root.find(({ props }) => !!props.onLayout).props.onLayout());
    act(() => jest.advanceTimersByTime(afterMs));

    act({ nothing() {}, hide, "another zoom": () => show(newZoom()), "the host's end": unmount }[next]);
    act(() => jest.advanceTimersByTime(100));
    expect(zoom.originalOpacity.get()).toBe(opacity);
  },
);

test("a photo that has shrunk back leaves alone the copy of one grabbed meanwhile", () => {
  const { show, hide } = renderHook(usePinchZoom).result.current;
  render(<PinchZoomOverlayProvider>{null}</PinchZoomOverlayProvider>);
  const [first, second] = [newZoom(), newZoom()];
  act(() => show(first));
  act(() => show(second));

  act(() => hide(first));
  expect(screen.queryByText("copy")).not.toBeNull();
  act(() => hide(second));
  expect(screen.queryByText("copy")).toBeNull();
});

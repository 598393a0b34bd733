/*
 * Guards a race between two reads of the member: one begun before the start and answered after it
 * must not overwrite the newer record.
 */
import { act, renderHook } from "@testing-library/react-native";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { fakeServer, lateAnswer, pass, ScreenTestBed, signIn } from "~/member/testBed";
import { useGetStartUsecase } from "./useGetStartUsecase";

jest.mock("~/core/navigation/go");

test("a foreground update from before the start does not make an applicant of the member again", async () => {
  const update = lateAnswer();
  const server = fakeServer({ currentUser: { id: 1, status: "Passed" }, updateUserInfoWhenForeground: update.wait });
  const { result } = renderHook(() => ({ ...useCurrentUser(), ...useGetStartUsecase() }), { wrapper: ScreenTestBed });
  await signIn(1);
  // Not awaited, since its answer is held back until the start is over.
  void result.current.updateUserInfoWhenForeground();
  await pass();

  server.answers.currentUser = { id: 1, status: "Active" };
  act(() => void result.current.getStart());
  await pass();
  // The stale answer arrives last and still says Passed, yet Active has to stand.
  await update.give({ id: 1, status: "Passed" });
  expect(result.current.currentUser?.status).toBe("Active");
});

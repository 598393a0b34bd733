/*
 * Checks that `useFilePushToken` waits for the permission but not for the token. The permission
 * functions are stubbed, and the token's promise stays open until the test settles it by hand.
 */
import { act, renderHook } from "@testing-library/react-native";
import { fakeServer, lateAnswer, MemberTestBed } from "~/member/testBed";
import { pushPermission } from "~/platform/push/pushPermission";
import { saveTmpUserId } from "../sign-up/progress";
import { useFilePushToken } from "./useFilePushToken";

test("a push service that keeps the token stops nobody, and the token is filed when it comes", async () => {
  const service = lateAnswer();
  jest.spyOn(pushPermission, "setUpChannel").mockResolvedValue();
  jest.spyOn(pushPermission, "read").mockResolvedValue("undetermined");
  jest.spyOn(pushPermission, "request").mockResolvedValue("granted");
  jest.spyOn(pushPermission, "getToken").mockImplementation(service.wait as () => Promise<string>);
  const server = fakeServer({ upsertTmpUser: { id: 7 } });
  await saveTmpUserId(7);

  const { result } = renderHook(useFilePushToken, { wrapper: MemberTestBed });
  // This line would hang if the hook awaited the token, since nothing has settled it yet.
  await act(result.current);
  expect(server.sent("UpsertTmpUser")).toEqual([]);

  // Only now can the mutation go out, with the id saved above.
  await service.give("token");
  expect(server.sent("UpsertTmpUser")).toMatchObject([{ variables: { input: { id: 7, expoPushToken: "token" } } }]);
});

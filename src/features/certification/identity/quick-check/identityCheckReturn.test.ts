/*
 * Tests how often a return from the identity check is sent to the server, going by the mark that
 * an opened check leaves in the device store. The client is a fake whose mutation each test
 * steers, and whose queries answer with empty data. The mark outlives a test, so it is removed
 * before each one.
 */
import { ApolloError } from "@apollo/client";
import { removeItem } from "~/core/store/deviceStore";
import type { Client } from "~/member/current/serverReads";
import { noteOpenedCheck, passReturn, recordWaitingReturn } from "./identityCheckReturn";

const mutate = jest.fn();
const client = { mutate, query: async () => ({ data: {} }) } as unknown as Client;

beforeEach(async () => {
  mutate.mockReset().mockResolvedValue({});
  await removeItem("IDENTITY_CHECK");
});

test("a return counts once for each check that was opened, however many links it comes as", async () => {
  // No check has been opened, so there is no mark and the link passes without a request.
  await passReturn(client);
  expect(mutate).not.toHaveBeenCalled();

  await noteOpenedCheck();
  let answer = () => {};
  mutate.mockReturnValue(new Promise<void>((resolve) => (answer = resolve)));
  const passed = jest.fn();
  const links = [passReturn(client).then(passed), passReturn(client).then(passed)];
  // Lets both links get past their reads of the store and reach the unanswered mutation, so that
  // the next line shows them held.
  await new Promise((resolve) => setTimeout(resolve));
  expect(passed).not.toHaveBeenCalled();

  answer();
  await Promise.all(links);
  // The recorded return has removed the mark, so this third link sends nothing.
  await passReturn(client);
  expect(mutate).toHaveBeenCalledTimes(1);
});

const serverError = (code: string) =>
  new ApolloError({ graphQLErrors: [{ message: "だめでした", extensions: { code } }] });

// After an unclear outcome the mark stays "returned": the first recordWaitingReturn sends again
// and succeeds, and the second finds no mark, which makes 2 calls. A refusal is a clear answer and
// removes the mark at once, which leaves it at 1.
test.each([
  { how: "lost", error: new TypeError("Network request failed"), calls: 2 },
  { how: "a gateway's", error: serverError("BAD_GATEWAY"), calls: 2 },
  { how: "a refusal", error: serverError("MarkReturnedUsecaseError:NotOpened"), calls: 1 },
])("a return whose answer was $how lets the link through, and goes out $calls times", async ({ error, calls }) => {
  await noteOpenedCheck();
  mutate.mockRejectedValueOnce(error);
  await passReturn(client);
  await recordWaitingReturn(client);
  await recordWaitingReturn(client);
  expect(mutate).toHaveBeenCalledTimes(calls);
});

/*
 * Takes one form through its three faces: waiting, failed with a retry, and filled from the
 * record.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { fakeServer, lateAnswer, MemberTestBed, pass, signIn } from "~/member/testBed";
import { Text } from "~/ui/layout/Text";
import { WithOwnRecord } from "./WithOwnRecord";

test("a form is held back while the record is read, and a failed reading can be tried again", async () => {
  const firstRead = lateAnswer();
  const server = fakeServer({ currentUser: firstRead.wait });
  await signIn(1);
  render(<WithOwnRecord>{({ profile }) => <Text>{profile.nickname}</Text>}</WithOwnRecord>, { wrapper: MemberTestBed });
  await pass();
  expect(screen.getByLabelText("読み込み中")).toBeTruthy();

  await firstRead.give(new Error("refused"));
  // Must be set before the press, because the retry clears the failed state and that makes the
  // effect read again.
  server.answers.currentUser = { id: 1, profile: { nickname: "たろう" } };
  fireEvent.press(screen.getByText("再試行"));
  await pass();
  expect(screen.getByText("たろう")).toBeTruthy();
});

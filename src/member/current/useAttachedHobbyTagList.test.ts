import { act, renderHook } from "@testing-library/react-native";
import { showFailureAlert } from "~/ui/overlays/alerts";
import { showToast } from "~/ui/overlays/toasts";
import { fakeServer, lateAnswer, MemberTestBed, pass, refuse, signIn } from "../testBed";
import { useCurrentUser } from "./CurrentUserProvider";

jest.mock("~/ui/overlays/alerts");
jest.mock("~/ui/overlays/toasts");

const tag = (id: number) => ({ id, hobbyTagCategoryId: 1, name: `タグ${id}`, status: "Passed" as const });
const memberWith = (ids: number[], age = 30) => ({
  id: 1,
  age,
  userHobbyTags: ids.map((id) => ({ hobbyTag: tag(id) })),
});
const toasts = () => jest.mocked(showToast).mock.calls.map(([{ text1 }]) => text1);

async function mount(ids: number[]) {
  const server = fakeServer({ currentUser: memberWith(ids) });
  const { result } = renderHook(useCurrentUser, { wrapper: MemberTestBed });
  await signIn(1);
  const { attachHobbyTag, detachHobbyTag } = result.current.hobbyTag;
  return {
    server,
    hobbyTag: () => result.current.hobbyTag,
    shown: () => result.current.hobbyTag.attachedHobbyTagList.map(({ id }) => id),
    attach: (id: number) => act(() => void attachHobbyTag(tag(id))),
    detach: (id: number) => act(() => void detachHobbyTag(tag(id))),
    async readRecord(record: object) {
      server.answers.currentUser = record;
      result.current.refetchCurrentUser().catch(() => {});
      await pass();
    },
  };
}

test("a refused detach returns to its place, and a tag attached meanwhile stays", async () => {
  const { server, shown, attach, detach } = await mount([1, 2, 3]);
  const detaching = lateAnswer();
  server.answers.deleteUserHobbyTag = detaching.wait;
  server.answers.currentUser = lateAnswer().wait; // The list is right without the record's help.

  detach(2);
  attach(4);
  expect(shown()).toEqual([1, 3, 4]);
  expect(toasts()).toEqual(["タグ2を趣味・興味タグから削除しました", "タグ4を趣味・興味タグに追加しました"]);

  await pass();
  await detaching.give(new Error("refused"));
  expect(shown()).toEqual([1, 2, 3, 4]);
  expect(jest.mocked(showFailureAlert).mock.calls).toEqual([
    [expect.anything(), "通信エラー", expect.stringContaining("削除に失敗しました")],
  ]);
  expect(server.sent("CurrentUser")).toHaveLength(3);
});

test("quick taps neither pass the limit nor send a tag twice", async () => {
  const { server, hobbyTag, shown, attach, detach } = await mount([1, 2, 3, 4, 5, 6, 7, 8]);
  server.answers.currentUser = memberWith([1, 2, 3, 4, 5, 6, 7, 8, 9, 10]);
  [9, 9, 10, 11].forEach(attach);
  detach(10);
  expect(hobbyTag().isMaxHobbyTagAttached).toBe(true);

  await pass();
  expect(shown().slice(8)).toEqual([9, 10]);
  expect(toasts()).toHaveLength(2);
  expect(server.sent("CreateUserHobbyTag").map(({ variables }) => variables.hobbyTagId)).toEqual([9, 10]);
  expect(server.sent("DeleteUserHobbyTag")).toEqual([]);
});

test("an accepted change outlives older readings and a failed one, and then gives way to the record", async () => {
  const { server, shown, attach, detach, readRecord } = await mount([1, 2]);
  const older = lateAnswer();
  await readRecord(older.wait);
  server.answers.currentUser = refuse;
  attach(3);
  detach(1);
  await pass();
  await older.give(memberWith([1, 2, 5]));
  expect(shown()).toEqual([2, 3]);

  server.answers.createUserHobbyTag = lateAnswer().wait;
  attach(4);
  await readRecord(memberWith([2, 3]));
  await readRecord(memberWith([1, 2]));
  expect(shown()).toEqual([1, 2, 4]);
});

/*
 * Renders the hook with one message, gives it a longer list and then a copy of that list, and
 * expects a single announcement. The two cases differ in `needsBlurOpponentMessage`, which decides
 * between the messages themselves and a fixed sentence.
 */
import { renderHook } from "@testing-library/react-native";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { announce } from "~/platform/window/announce";
import { useSpokenArrivals } from "./useSpokenArrivals";

jest.mock("~/platform/window/announce", () => ({ announce: jest.fn() }));
jest.mock("~/member/current/CurrentUserProvider");

beforeEach(() => jest.mocked(announce).mockClear());

const myId = 1;
const record = (id: number, writer: number, text: string) => ({ _id: id, user: { _id: writer }, text, createdAt: id });
const atFirst = [record(1, 2, "はじめまして")];
/**
 * Newest first. Id 4 has no text and is said as a picture, id 2 is the member's own and is passed
 * over, and id 1 was there from the start.
 */
const later = [record(4, 2, ""), record(3, 2, "私もです"), record(2, myId, "あなたは？"), ...atFirst];

test.each([
  { needsBlurOpponentMessage: false, said: "ナツ 私もです\nナツ 画像" },
  { needsBlurOpponentMessage: true, said: "メッセージが来ています" },
])(
  "what comes in is said once, and hidden messages keep their text ($needsBlurOpponentMessage)",
  ({ said, ...may }) => {
    jest.mocked(useCurrentUser).mockReturnValue(may as ReturnType<typeof useCurrentUser>);
    const room = renderHook(useSpokenArrivals, { initialProps: { records: atFirst, myId, partnerName: "ナツ" } });
    room.rerender({ records: later, myId, partnerName: "ナツ" });
    // A new array with the same ids runs the effect again, but nothing more may be said.
    room.rerender({ records: [...later], myId, partnerName: "ナツ" });
    expect(jest.mocked(announce).mock.calls).toEqual([[said]]);
  },
);

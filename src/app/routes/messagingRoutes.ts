/*
 * Maps the routes around a match, from the matched notice to the room and the call, to their
 * screens. Those bound to one match derive an id from it. Opening MessageRoom for match 7 while
 * match 5 is in front thus adds a second screen instead of refilling the first.
 */
import { VideoCall } from "~/features/messaging/call/VideoCall";
import { Matched } from "~/features/messaging/matched/Matched";
import { MatchUserNicknameEdit } from "~/features/messaging/nickname/MatchUserNicknameEdit";
import { ProfileDetailForMatchedUserScreen } from "~/features/messaging/partner/ProfileDetailForMatchedUserScreen";
import { MessageRoom } from "~/features/messaging/room/MessageRoom";
import { FirstMessageTemplate } from "~/features/messaging/template/FirstMessageTemplate";
import { fading, noHeader, sheet } from "./headers";
import type { RouteTable } from "./routeEntry";

// A screen that was kept for another match would put one partner's greeting into the other's room.
const byMatch = ({ params }: { params: { matchId: number } }) => String(params.matchId);

export const messagingRoutes = {
  MatchedModal: {
    getComponent: () => Matched,
    options: { ...noHeader, ...fading(0) },
    // This route carries the whole match object and no matchId, so byMatch cannot serve it. A
    // match.id of 42 gives "42", since getId must return a string.
    getId: ({ params }) => String(params.match.id),
  },
  MessageRoom: { getComponent: () => MessageRoom, options: { title: "" }, getId: byMatch },
  ProfileDetailForMatchedUser: {
    getComponent: () => ProfileDetailForMatchedUserScreen,
    options: { title: "" },
    getId: byMatch,
  },
  MatchUserNicknameEdit: {
    getComponent: () => MatchUserNicknameEdit,
    options: sheet("ニックネーム変更"),
    getId: byMatch,
  },
  FirstMessageTemplate: { getComponent: () => FirstMessageTemplate, options: sheet("メッセージテンプレート") },
  VideoCall: { getComponent: () => VideoCall, options: { ...noHeader, gestureEnabled: false }, getId: byMatch },
} satisfies Partial<RouteTable>;

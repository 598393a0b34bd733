import type { MemberChange } from "../../server/control/memberRecord";
import type { Stage } from "../stage/stage";
import type { Scene } from "./openings";

// Each of these puts more on a screen.
const featureFlags = {
  featureFlagPlatinumPlan: true,
  featureFlagLadiesPlan: true,
  featureFlagRecommendTab: true,
  featureFlagAppeal: true,
  featureFlagTrustMode: true,
  featureFlagOnlineStatus: true,
  featureFlagMessageListHeader: true,
  featureFlagApplySticker: true,
  featureFlagVelmoriaJumbo: true,
  featureFlagCelebrityCertification: true,
};

/** A new member who has a match with a message, a like that waits, a visitor and a news. */
export async function setScene(stage: Stage, fields: MemberChange) {
  const isMan = fields.gender === "Man";
  const { id } = await stage.addMember({ memberStatus: isMan ? "Platinum" : "Ladies", featureFlags, ...fields });
  const [partnerId, ...strangerIds] = isMan ? [100, 102, 104, 106] : [101, 103, 105, 107];
  const { id: matchId } = await stage.match({ userId: partnerId, targetUserId: id });
  await stage.act(partnerId, "SendMessage", { sendMessageInput: { matchId, type: "Text", body: "こんにちは" } });
  await stage.act(strangerIds[1]!, "Swipe", { swipeInput: { targetUserId: id, swipedType: "Like" } });
  await stage.act(strangerIds[2]!, "CreateFootprint", { input: { toUserId: id, source: "Search" } });
  const { id: newsId } = await stage.addNews({ userId: id });
  const match = (await stage.act(partnerId, "GetMatch", { matchId })).data.getMatch;

  const scene: Scene = { match, partner: match.user, strangerIds, newsId, pageUrl: `${stage.url}/pages/help` };
  return { id, scene };
}

/** The member's sign-in, as the phone keeps it. */
export async function signInRecordOf(stage: Stage, userId: number) {
  const page = await (await fetch(`${stage.url}/control/enter?member=${userId}`)).text();
  return /const record = (.*);/.exec(page)![1]!;
}

// What members do away from the walk's phone, through the real operations, and what the server holds of them.
import { expect } from "@playwright/test";
import type { Stage } from "./stage";

/** Fails the walk if the server refuses. */
export async function act(stage: Stage, as: number, operation: string, variables: object) {
  expect((await stage.act(as, operation, variables)).errors).toBeUndefined();
}

const likeOperations = {
  plain: "LikeFromFootprintList",
  super: "SuperLikeFromFootprintList",
  hyper: "HyperLikeFromMyLikeList",
  ultra: "UltraLikeFromMyLikeList",
};

/** From a list, so it is paid with tickets. */
export const like = (stage: Stage, from: number, targetUserId: number, grade: keyof typeof likeOperations = "plain") =>
  act(stage, from, likeOperations[grade], { input: { targetUserId, swipedType: "Like" } });

/** From the deck. */
export const likeBySwipe = (stage: Stage, from: number, targetUserId: number) =>
  stage.act(from, "Swipe", { swipeInput: { targetUserId, swipedType: "Like" } });

export const nicknameOf = async (stage: Stage, member: number) => (await stage.member(member)).profile.nickname;

export const ticketsOf = async (stage: Stage, member: number) => (await stage.member(member)).totalTicket;

export const expectBalance = (stage: Stage, member: number, tickets: number) =>
  expect.poll(() => ticketsOf(stage, member)).toBe(tickets);

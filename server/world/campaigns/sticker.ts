/*
 * Works out whether a member may apply for a sticker and counts the applications. The state
 * follows from one counter on the member and two worked-out flags: an identified member can apply
 * at zero, only a top member at one, and nobody from two on. Applying looks at that state first,
 * then at the address, and raises the counter last, so a refused attempt uses nothing up.
 */
import type { ApplyStickerCreateInput } from "~/api/generated";
import type { Member } from "../members/member";
import { workedOut } from "../members/views";
import { checkInput, refusal } from "../refusal";
import type { World } from "../world";

/** Everybody with a verified identity applies once, and a top member once more. */
export function stickerStatusOf(world: World, me: Member) {
  const { isIdentified, isTopVelmoria } = workedOut(world, me);
  if (!isIdentified) return "CannotApply";
  // A counter that was never set and one at 0 both mean no application yet.
  if (!me.stickerApplications) return "CanFirstApply";
  return me.stickerApplications === 1 && isTopVelmoria ? "CanSecondApply" : "Applied";
}

export const canApplyForSticker = (world: World, me: Member) =>
  ["CanFirstApply", "CanSecondApply"].includes(stickerStatusOf(world, me));

export function applyForSticker(world: World, me: Member, input: ApplyStickerCreateInput) {
  if (!canApplyForSticker(world, me))
    throw refusal("ApplyStickerUsecaseError:NotAvailable", "現在お申し込みいただけません");
  checkInput(!!input.shippmentAddress.trim(), "ApplySticker");
  me.stickerApplications = (me.stickerApplications ?? 0) + 1;
  const now = world.clock.text();
  return { ...input, id: world.nextId(), userId: me.id, createdAt: now, updatedAt: now };
}

// Free texts wait for the operator: their owner sees the new one at once, others the old one until it passes.
import { isDeepStrictEqual } from "node:util";
import type { ProfileItemWithScreeningType, SelfIntroductionFailedReasonEnum } from "~/api/generated";
import { endCertification } from "./certifications";
import type { Member } from "../members/member";
import { ownEntryOf, type ScreenedItem, screenedItems } from "../members/profileItems";
import type { World } from "../world";

function publish({ profile }: Member, { field }: ScreenedItem, values: string[]) {
  Object.assign(profile, { [field]: Array.isArray(profile[field]) ? values : (values[0] ?? null) });
}

/** A text that comes back as it was changes nothing, and an emptied one leaves nothing to screen. */
export function submitItem(member: Member, type: ProfileItemWithScreeningType, texts: string[]) {
  const item = screenedItems.find((candidate) => candidate.type === type)!;
  const entry = ownEntryOf(member, item);
  const values = texts.filter((text) => text.trim() !== "");
  if (isDeepStrictEqual(values, entry.values)) return;

  if (type === "CompanyName") endCertification(member, "job");
  if (values.length === 0) publish(member, item, []);
  member.profile[item.ownField] = values.length > 0 ? { ...entry, status: "Screening", values } : null;
}

export const waitingItemsOf = (member: Member) =>
  screenedItems.filter((item) => ownEntryOf(member, item).status === "Screening");

export function decideItem(member: Member, item: ScreenedItem, passed: boolean) {
  const entry = ownEntryOf(member, item);
  member.profile[item.ownField] = { ...entry, status: passed ? "Passed" : "Failed" };
  if (passed) publish(member, item, entry.values);
}

export const ownSelfIntroductionText = ({ latestSelfIntroduction, profile }: Member) =>
  latestSelfIntroduction?.selfIntroduction ?? profile.selfIntroduction ?? "";

export function submitSelfIntroduction(world: World, member: Member, selfIntroduction: string) {
  if (selfIntroduction === ownSelfIntroductionText(member)) return;
  member.latestSelfIntroduction = { id: world.nextId(), status: "Screening", selfIntroduction };
}

/** It passes unless there is a reason against it. */
export function decideSelfIntroduction(member: Member, failedReason: SelfIntroductionFailedReasonEnum | null) {
  if (!member.latestSelfIntroduction) return;
  Object.assign(member.latestSelfIntroduction, { status: failedReason ? "Failed" : "Passed", failedReason });
  if (!failedReason) member.profile.selfIntroduction = ownSelfIntroductionText(member);
}

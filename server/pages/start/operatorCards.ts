// One card for everything that waits for the operator.
import { reasonsAgainst, type Review } from "../../control/review";
import { hasRenewingWebPlan } from "../../world/joining/accounts";
import { type Proof, proofFields } from "../../world/profile/certifications";
import { likesWithWaitingMessageOf } from "../../world/meeting/sendLike";
import type { Member } from "../../world/members/member";
import { ownEntryOf } from "../../world/members/profileItems";
import { addressOf } from "../../world/pictures";
import { waitingIncomeOf } from "../../world/profile/form";
import { waitingTagsOf } from "../../world/profile/hobbyTags";
import { ownSelfIntroductionText, waitingItemsOf } from "../../world/profile/screenedTexts";
import type { Picture } from "../../world/records";
import { awaitsScreening } from "../../world/joining/screening";
import type { Visit, World } from "../../world/world";
import { lastInAppFirst } from "./lastInApp";
import { doorForm, escaped, heading } from "./markup";

/**
 * The fields what and which go back to the door to name the thing decided on; the rest is only
 * shown. Several matters can share one what, such as two hobby tags, and then which tells them
 * apart.
 */
type Matter = Pick<Review, "what" | "which"> & { title: string; text?: string; pictures?: Picture[] };

/** "FaceIsHidden" as "Face is hidden". */
const inWords = (name: string) => name.replace(/(?!^)[A-Z]/g, (capital) => ` ${capital.toLowerCase()}`);

/**
 * Collects whatever waits for a decision on one member, in a fixed order, with one entry for each
 * decision. Someone who applies and has also handed in a proof of identity gets two entries, and
 * someone with nothing waiting gets an empty array.
 */
function mattersOf(world: World, member: Member) {
  const { realName, profile } = member;
  const fullName = realName ? `${realName.lastName} ${realName.firstName}` : undefined;
  // Pictures are found through the id of their submission. Without a submission the filter lets
  // nothing through, so the result is an empty array.
  const handedInWith = (submission?: { id: number } | null) =>
    [...world.documents.values()]
      .filter(({ submissionId }) => submission && submissionId === submission.id)
      .map(({ picture }) => picture);
  // Returns an array of one entry or none, so that the calls below can be spread. The table
  // proofFields names the two fields of the member to read: the status and the latest submission.
  const proof = (what: Proof, title: string, text?: string | null): Matter[] => {
    const { status, latest } = proofFields[what];
    if (member[status] !== "Screening") return [];
    return [{ what, title, text: text ?? undefined, pictures: handedInWith(member[latest]) }];
  };

  const matters: Matter[] = [];
  if (awaitsScreening(member)) {
    const title = member.status === "Screening" ? "Applies to join" : "Is screened again";
    // Photos with another status are left out, so the operator sees just those to be decided on.
    const pictures = member.photos.filter(({ status }) => status === "Screening").map(({ picture }) => picture);
    matters.push({ what: "screening", title, pictures });
  }
  // For the income, the value from waitingIncomeOf comes before the one on the profile, which
  // serves only when the first is null or undefined.
  matters.push(
    ...proof("identification", "Proof of identity", fullName),
    ...proof("income", "Proof of income", waitingIncomeOf(member) ?? profile.income),
    ...proof("job", "Proof of job"),
  );
  if (member.celebrityCertificationStatus === "Screening") {
    // The first certification in the list supplies the pictures; an empty list gives none.
    const pictures = handedInWith(member.celebrityCertifications[0]);
    matters.push({ what: "celebrity", title: "Celebrity", text: fullName, pictures });
  }
  if (member.latestSelfIntroduction?.status === "Screening") {
    matters.push({ what: "selfIntroduction", title: "Self introduction", text: ownSelfIntroductionText(member) });
  }
  for (const item of waitingItemsOf(member)) {
    const text = ownEntryOf(member, item).values.join("、");
    matters.push({ what: "item", which: item.type, title: inWords(item.type), text });
  }
  for (const { name } of waitingTagsOf(world, member)) {
    // A tag has no other key than its name, which therefore serves as both which and text.
    matters.push({ what: "hobbyTag", which: name, title: "New hobby tag", text: name });
  }
  for (const { targetUserId, likeMessage } of likesWithWaitingMessageOf(world, member)) {
    const title = `Message like to #${targetUserId}`;
    // The id becomes text because which also holds item types and tag names: 75 goes out as "75".
    matters.push({ what: "likeMessage", which: String(targetUserId), title, text: likeMessage?.text });
  }
  return matters;
}

function reasonChoice(what: Matter["what"]) {
  // A matter without listed reasons gets no choice, just the two buttons.
  if (!(what in reasonsAgainst)) return "";
  // "None" is no ground for turning something down, so it is not offered.
  const options = Object.values(reasonsAgainst[what as keyof typeof reasonsAgainst])
    .filter((reason) => reason !== "None")
    .map((reason) => `<option value="${reason}">${reason === "Other" ? "Other reason" : inWords(reason)}</option>`);
  // The field is part of the form, so the chosen reason is sent along with "Approve" too.
  return `<select name="reason" aria-label="Reason for turning down">${options.join("")}</select>`;
}

function thumbnail(visit: Visit, picture: Picture) {
  // Escaped once here, as the address goes into two attributes.
  const address = escaped(addressOf(visit, picture, "medium"));
  return `<a href="${address}" target="_blank"><img alt="Submitted picture" src="${address}"></a>`;
}

/** The screen that shows the decision. */
const shownBy: Partial<Record<Matter["what"], string>> = {
  identification: "member-status",
  income: "member-status",
  job: "member-status",
  celebrity: "member-status",
  selfIntroduction: "my-profile-edit",
  item: "my-profile-edit",
  hobbyTag: "my-profile-edit",
};

function card(visit: Visit, member: Member, { what, which, title, text, pictures = [] }: Matter) {
  // The pressed button is read as JSON, so passed reaches the door as true or false and not as
  // text.
  const fields = `${heading(visit, member, title)}
    ${text ? `<blockquote lang="ja">${escaped(text)}</blockquote>` : ""}
    ${pictures.length > 0 ? `<figure>${pictures.map((picture) => thumbnail(visit, picture)).join("")}</figure>` : ""}
    <footer>
      <button name="passed" value="true">${what === "screening" ? "Admit" : "Approve"}</button>
      <button name="passed" value="false">Turn down</button>${reasonChoice(what)}
    </footer>`;
  // Matters that shownBy does not list, namely "screening" and "likeMessage", get no notice. The
  // browser then makes the app read again or, for an applicant who is signed in on the phone,
  // reloads it.
  const url = shownBy[what];
  const notice = url ? { to: member.id, text: "審査の結果をお知らせします", url } : undefined;
  // Where which is undefined, JSON.stringify leaves it out of the body.
  return `<li>${doorForm("POST /control/review", { userId: member.id, what, which }, fields, notice)}</li>`;
}

/**
 * A heading without a form, as there is nothing to decide on yet.
 */
const notYetApplied = (visit: Visit, member: Member) =>
  `<li>${heading(visit, member, "Signed up")}<p>Has not sent the application yet.</p></li>`;

/** Stands in for the web site, where a member stops the renewal before withdrawing. */
function renewalCard(visit: Visit, member: Member) {
  // The button has no name, so it adds nothing to the fixed body below.
  const fields = `${heading(visit, member, "Web plan renews")}<footer><button>Stop the renewal</button></footer>`;
  return `<li>${doorForm(`PATCH /control/members/${member.id}`, { activeWebSubscription: { isCanceled: true } }, fields)}</li>`;
}

/** Whoever was last in the app comes first. */
export function operatorCards(visit: Visit) {
  const { world } = visit;
  // Only the first member, at place 0, can get a renewal card; others whose plan renews get none.
  // All cards of one member stay together, the renewal before the matters to review.
  return lastInAppFirst(visit.world).flatMap((member, place) => [
    ...(place === 0 && hasRenewingWebPlan(world, member) ? [renewalCard(visit, member)] : []),
    ...(member.status === "Unscreened" ? [notYetApplied(visit, member)] : []),
    ...mattersOf(world, member).map((matter) => card(visit, member, matter)),
  ]);
}

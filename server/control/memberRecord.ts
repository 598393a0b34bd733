// A member as the control door shows and takes it: the schema's current member, with tickets, counters and offers.
import { isDeepStrictEqual } from "node:util";
import type { HobbyTag, ResizedProfileImage, UnreadCount } from "~/api/records";
import { BadRequest } from "../http";
import { proofFields } from "../world/profile/certifications";
import { DAY } from "../world/clock";
import { isRecord, layOver, type DeepPartial } from "../world/members/layOver";
import type { Member, Photo } from "../world/members/member";
import { addMember, addPortrait, runningSubscription } from "../world/members/newMember";
import { ownPhotoRecord, ownView, workedOut } from "../world/members/views";
import { nextTagId } from "../world/profile/hobbyTags";
import { unreadCountOf } from "../world/unread";
import type { Visit, World } from "../world/world";

/**
 * Serves in both directions: it is the record that is shown, and its keys are the names that
 * storedFieldsOf accepts in a change.
 */
export function recordOf(visit: Visit, member: Member) {
  return { ...ownView(visit, member), unreadCount: unreadCountOf(visit.world, member) };
}

export type MemberRecord = ReturnType<typeof recordOf>;

/** What the entries of a list leave out is filled in. */
export type MemberChange = DeepPartial<
  Omit<MemberRecord, "resizedProfileImages" | "userHobbyTags" | "receivedAmbassadorReferralComments">
> & {
  resizedProfileImages?: Partial<ResizedProfileImage>[];
  userHobbyTags?: { hobbyTag: Partial<HobbyTag> }[];
  receivedAmbassadorReferralComments?: Partial<Member["receivedAmbassadorReferralComments"][number]>[];
};

/** The fields of `given` that `actual` has too, but with another value. */
function differences<T extends object>(given: object, actual: T) {
  // The comparison is deep, so an equal record in another object is no difference. Given { a: 1,
  // b: 2, c: 3 } against { a: 1, b: 5 }, only { b: 2 } remains: `a` is equal and `c` is not in
  // `actual`.
  const entries = Object.entries(given).filter(
    ([name, value]) => name in actual && !isDeepStrictEqual(value, actual[name as keyof T]),
  );
  return Object.fromEntries(entries) as Partial<T>;
}

/** A flag that a rule of the server depends on is set through the fact behind it. */
function setFactsBehindFlags(world: World, member: Member, change: MemberChange) {
  // Compared with the state after the stored fields were laid over, so a flag that already follows
  // from the facts changes nothing.
  const flags = differences(change, workedOut(world, member));
  const certifications = {
    isIdentified: "identificationStatus",
    isIncomeConfirmed: "incomeConfirmationStatus",
    isJobCertified: "jobCertificationStatus",
    isCelebrityCertified: "celebrityCertificationStatus",
  } as const;

  for (const [flag, status] of Object.entries(certifications)) {
    // A status given in the same change wins over the flag. Alone, `isJobCertified: true` on a
    // member without the certificate sets jobCertificationStatus to "Passed", and false on a
    // certified one sets it to "None".
    if (flag in flags && !(status in change)) member[status] = flags[flag as keyof typeof flags] ? "Passed" : "None";
  }
  // Here too the explicit setting has precedence over the flag derived from it.
  if ("isProfileImagePrivate" in flags && !change.userSetting?.profileImagePublicSetting) {
    member.userSetting.profileImagePublicSetting = flags.isProfileImagePrivate ? "Private" : "All";
  }
}

/**
 * Splits a photo's record in two: five fields are stored on the photo, and whatever else differs
 * from what the photo yields by itself is pinned.
 */
export function layOverPhoto(visit: Visit, member: Member, photo: Photo, record: Partial<ResizedProfileImage>) {
  const { id, isMain, status, aiApproval, aiDeniedReason } = record;
  layOver(photo, { id, isMain, status, aiApproval, aiDeniedReason });
  // The old pins must go before ownPhotoRecord is called, so that the new values are compared with
  // the photo as it is without them.
  delete photo.pinned;
  photo.pinned = differences(record, ownPhotoRecord(visit, member, photo));
}

function setPhotos(visit: Visit, member: Member, records: Partial<ResizedProfileImage>[]) {
  const former = member.photos;
  // The given records replace the whole list. A former photo is taken up again only if a record
  // names its id, and a record without an id finds none and gets a new portrait.
  member.photos = [];
  for (const record of records) {
    const known = former.find((photo) => photo.id === record.id);
    layOverPhoto(visit, member, addPortrait(visit.world, member, known), record);
  }
}

/** Found by its name or id, or else made. */
function hobbyTagOf(world: World, given: Partial<HobbyTag>) {
  const { hobbyTags } = world;
  // When an id is given, the name is not used for the search. A known tag is changed in place in
  // the world's list, so the change reaches every holder of that tag object.
  const known = hobbyTags.find((tag) => (given.id ? tag.id === given.id : tag.name === given.name));
  if (known) return Object.assign(known, given);

  const id = nextTagId(world);
  // `given` is spread last, so its own id beats the drawn one: { id: 900 } becomes tag 900 with
  // the name "タグ900", while a tag given by name alone keeps the id from nextTagId.
  const tag: HobbyTag = { id, name: `タグ${given.id ?? id}`, hobbyTagCategoryId: 14, status: "Passed", ...given };
  hobbyTags.push(tag);
  return tag;
}

/** Gives the records that came in part what the schema demands of them. */
function completeRecords(world: World, member: Member) {
  const { clock, nextId } = world;
  // The record's own fields come after the usual ones, so only gaps are filled, and the same
  // object is kept. A null or undefined record stays as it is, but the arguments are evaluated
  // first, so an id is drawn from nextId even then.
  const complete = (record: object | null | undefined, usual: object) =>
    record && layOver(record, { ...usual, ...record });

  complete(member.latestIncome, { id: nextId(), status: "Screening", income: member.profile.income });
  complete(member.latestSubscription, runningSubscription(world, 2));
  complete(member.activeWebSubscription, { productId: 42, expiredAt: clock.text(60 * DAY) });
  for (const { latest, type } of Object.values(proofFields)) {
    complete(member[latest], { id: nextId(), type, status: "Screening" });
  }
  for (const comment of member.receivedAmbassadorReferralComments) {
    complete(comment, { id: nextId(), ambassadorReferralThemeId: 1, comment: "とても誠実な人です。", isVisible: true });
  }
  for (const application of member.celebrityCertifications) {
    complete(application, { id: nextId(), status: "Passed", profileVisibility: "PUBLIC", createdAt: clock.text() });
  }
  for (const sale of Object.values(member.offers)) complete(sale, { dueDate: clock.now() + 3 * DAY });
  // An existing suspension is kept. One is made only for a member who was set to "Suspend" without
  // it.
  if (member.status === "Suspend") member.suspension ??= { since: clock.text(), statusBefore: "Active" };
}

/**
 * These fields can be changed in part but not replaced by a plain value, because other code reads
 * straight into them, as setFactsBehindFlags does with `userSetting`.
 */
const alwaysRecords = [
  "profile",
  "userSetting",
  "userSettingPreference",
  "userComputed",
  "userHistory",
  "featureFlags",
  "offers",
];

/** Checks a change, and gives those of its fields that are stored as they come. */
function storedFieldsOf(visit: Visit, example: Member, change: MemberChange) {
  // `example` only supplies the names of fields. For a change it is the member itself, for a new
  // member any existing one.
  const known = recordOf(visit, example);
  const unknown = Object.keys(change).filter((name) => !(name in known));
  if (unknown.length > 0) throw new BadRequest(`A member has no field ${unknown.join(", ")}.`);

  const notRecords = Object.entries(change).filter(([name, value]) => alwaysRecords.includes(name) && !isRecord(value));
  if (notRecords[0]) throw new BadRequest(`${notRecords[0][0]} must be a record.`);

  // Tags are resolved after both checks, because hobbyTagOf can add to or alter the world's list,
  // which a refused change must not do.
  const { userHobbyTags, ...rest } = change;
  // Fields that are shown but not stored on a member drop out here. changeMember deals with them
  // afterwards through flags, photos and pins.
  const stored = Object.fromEntries(Object.entries(rest).filter(([name]) => name in example)) as DeepPartial<Member>;
  return {
    ...stored,
    userHobbyTags: userHobbyTags?.map(({ hobbyTag }) => ({ hobbyTag: hobbyTagOf(visit.world, hobbyTag) })),
  };
}

/** What is given against what the state gives is pinned, until it is given again. */
function pin<T extends object>(pinned: Partial<T>, given: object, actual: () => T) {
  // All old pins of the given names go first, so `actual` is worked out without them. If the state
  // gives 3 and 5 is given, 5 is pinned; giving 3 or null later just removes the pin.
  for (const name of Object.keys(given)) delete pinned[name as keyof T];
  for (const [name, value] of Object.entries(given)) {
    if (value !== null) Object.assign(pinned, differences({ [name]: value }, actual()));
  }
}

/**
 * The order matters: stored fields first, then the facts behind flags, then the filling of gaps
 * and the photos. Pins come last, so that they hold only what the finished state does not yield by
 * itself.
 */
export function changeMember(visit: Visit, member: Member, change: MemberChange) {
  const { world } = visit;
  if ((change.id ?? member.id) !== member.id) throw new BadRequest("A member's id cannot be changed.");

  layOver(member, storedFieldsOf(visit, member, change));
  setFactsBehindFlags(world, member, change);
  completeRecords(world, member);
  // An empty list is truthy too, and leaves the member without photos.
  if (change.resizedProfileImages) setPhotos(visit, member, change.resizedProfileImages);
  pin(member.pinned, change, () => workedOut(world, member));
  pin<UnreadCount>(member.pinnedCounts, change.unreadCount ?? {}, () => unreadCountOf(world, member));
  return member;
}

export function makeMember(visit: Visit, given: MemberChange) {
  const { members } = visit.world;
  if (given.id !== undefined && members.has(given.id)) throw new BadRequest(`Member ${given.id} exists already.`);
  const [example] = members.values();
  // The fields are checked before addMember runs, so an unknown name creates no member.
  // changeMember then lays the same fields over again and adds what addMember is not given: flags,
  // photos and pins.
  return changeMember(visit, addMember(visit.world, storedFieldsOf(visit, example!, given)), given);
}

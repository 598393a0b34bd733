// What a member proves with documents: identity, income, job, and being a celebrity.
import type {
  ApplyForCelebrityCertificationInput,
  ScreeningImageFailedReasonEnum,
  ScreeningImageMethodTypeEnum,
} from "~/api/generated";
import { BonusTicketCountEnum as grants } from "~/member/tickets/bonusTickets";
import type { Member } from "../members/member";
import { addNews } from "../news";
import type { DocumentKind, StoredDocument } from "../records";
import { checkInput, refusal } from "../refusal";
import { grantTicketsOnce } from "../tickets";
import type { World } from "../world";

/** Where the member record keeps each proof. */
export const proofFields = {
  identification: {
    type: "Identification",
    status: "identificationStatus",
    latest: "latestIdentificationImage",
    count: "identificationImageSubmitCount",
  },
  income: {
    type: "IncomeConfirmation",
    status: "incomeConfirmationStatus",
    latest: "latestIncomeConfirmationImage",
    count: "incomeConfirmationImageSubmitCount",
  },
  job: {
    type: "JobCertification",
    status: "jobCertificationStatus",
    latest: "latestJobCertificationImage",
    count: "jobCertificationImageSubmitCount",
  },
} as const;

export type Proof = keyof typeof proofFields;

/** Somebody else's document counts as none. */
export function storedDocuments(world: World, member: Member, kind: DocumentKind, paths: string[]) {
  // One bad path refuses the whole list, and an empty list gives an empty one. Documents already
  // handed in pass here; only removeDocument looks at that.
  return paths.map((path) => {
    const document = world.documents.get(path);
    // The kind has to match as well: the path of an income document handed in as "job" gets the
    // same answer as a path that does not exist.
    if (document?.userId === member.id && document.kind === kind) return document;
    throw refusal("ScreeningImageUsecaseError:NotFound", "画像が見つかりません");
  });
}

export function removeDocument(world: World, member: Member, kind: DocumentKind, path: string) {
  const [document] = storedDocuments(world, member, kind, [path]);
  // Once a submission refers to the document it has to stay in world.documents for the operator.
  if (document?.submissionId) throw refusal("ScreeningImageUsecaseError:Submitted", "提出済みの画像は削除できません");
  world.documents.delete(path);
}

type Submission = { documents: StoredDocument[]; methodType?: ScreeningImageMethodTypeEnum };

/**
 * Marks the given document objects themselves, so they must be the ones held in world.documents,
 * as storedDocuments returns them. With copies, removeDocument would not see that they were handed
 * in.
 */
export function submitProof(world: World, member: Member, proof: Proof, { documents, methodType }: Submission) {
  const { type, status, latest, count } = proofFields[proof];
  const image = { id: world.nextId(), type, methodType, status: "Screening" } as const;
  for (const document of documents) document.submissionId = image.id;
  member[latest] = image;
  member[status] = "Screening";
  // A count that was never set starts from 0, so the first submission makes it 1.
  member.userComputed[count] = (member.userComputed[count] ?? 0) + 1;
  return image;
}

/** A certificate holds for what was proven, and not for what the member enters afterwards. */
export function endCertification(member: Member, proof: "income" | "job") {
  const { status } = proofFields[proof];
  // A proof still in screening, or one that failed, keeps its status; only a passed one has
  // something to lose.
  if (member[status] !== "Passed") return;
  member[status] = "None";
  // The other proof may carry trust mode alone: when income ends while the job is still "Passed",
  // isTrustMode stays true.
  followTrustMode(member);
}

/**
 * isTrustMode is derived from the two statuses, and identity has no part in it. Call this after a
 * change of either status, or the flag goes stale.
 */
function followTrustMode(member: Member) {
  member.isTrustMode = member.incomeConfirmationStatus === "Passed" || member.jobCertificationStatus === "Passed";
}

/**
 * A suspended member has the status "Suspend" and keeps the earlier one in statusBefore. Both
 * places are looked at, so someone suspended while "Unidentified" stays suspended but has "Active"
 * noted as the status before.
 */
function activate(member: Member, from: Member["status"]) {
  if (member.status === from) member.status = "Active";
  if (member.suspension?.statusBefore === from) member.suspension.statusBefore = "Active";
}

/**
 * Runs only when the status turns to "Passed". After a failure in between it runs again and adds
 * the news again, while the bonus goes through grantTicketsOnce.
 */
function passIdentity(world: World, member: Member) {
  activate(member, "Unidentified");
  grantTicketsOnce(world, member, grants.OnboardingIdentification, "本人確認ボーナス");
  addNews(world, member, { type: "Action", kind: "IdentifyPassed", title: "本人確認が完了しました" });
}

function passIncome(member: Member) {
  // This comes before the early return, because a member without a waiting raise is admitted by
  // the proof too.
  activate(member, "IncomeUnconfirmed");
  if (member.latestIncome?.status !== "Screening") return;
  member.latestIncome.status = "Passed";
  // The raise that changeIncome held back reaches the profile here. Until then profile.income
  // keeps the old value.
  member.profile.income = member.latestIncome.income;
}

/** It passes unless there is a reason against it. The operator may also decide what was never submitted. */
export function decideProof(
  world: World,
  member: Member,
  proof: Proof,
  failedReason: ScreeningImageFailedReasonEnum | null,
) {
  const { type, status, latest } = proofFields[proof];
  // Has to be read before the next line overwrites the status; afterwards a pass would never look
  // new.
  const isNewlyPassed = !failedReason && member[status] !== "Passed";
  member[status] = failedReason ? "Failed" : "Passed";
  // The spread stands after the fresh id and type, so a submitted image keeps its own, and the
  // fresh ones serve only where nothing was submitted. Status and failedReason come last to
  // replace the old ones; a pass thus clears an earlier reason.
  member[latest] = { id: world.nextId(), type, ...member[latest], status: member[status], failedReason };

  if (proof !== "identification") followTrustMode(member);
  if (proof === "identification" && isNewlyPassed) passIdentity(world, member);
  // Runs on a repeated pass too, which does no harm: the income record is then no longer in
  // "Screening" and passIncome stops there.
  if (proof === "income" && !failedReason) passIncome(member);
}

function addCelebrityApplication(world: World, member: Member, profileVisibility: "PUBLIC" | "LIKE_ONLY") {
  const id = world.nextId();
  // The newest goes to the front, since decideCelebrity decides the entry at index 0.
  member.celebrityCertifications.unshift({ id, status: "Screening", profileVisibility, createdAt: world.clock.text() });
  return id;
}

export function applyAsCelebrity(world: World, member: Member, input: ApplyForCelebrityCertificationInput) {
  const { identificationImagePath, idSelfieImagePath, officialDocumentImagePath } = input;
  // A member whose identity has passed may leave the identification image out; anybody else has to
  // send one.
  const hasIdentity = member.identificationStatus === "Passed" || !!identificationImagePath;
  checkInput(hasIdentity && !!idSelfieImagePath, "CelebrityCertification");
  const paths = [...input.paths, identificationImagePath, idSelfieImagePath, officialDocumentImagePath];
  // Optional paths that are null or empty are dropped first. The lookup can throw, so it stands
  // before the first change and a refused application leaves the member as it was.
  const documents = storedDocuments(
    world,
    member,
    "celebrity",
    paths.flatMap((path) => path || []),
  );

  const id = addCelebrityApplication(world, member, input.profileVisibility);
  for (const document of documents) document.submissionId = id;
  member.celebrityCertificationStatus = "Screening";
  // A real name already on record is kept; the one in the input only fills a gap.
  member.realName ??= { lastName: input.lastRealName, firstName: input.firstRealName };
  if (input.profileImagePublicSetting) member.userSetting.profileImagePublicSetting = input.profileImagePublicSetting;
  // At sign-up this application stands for the one for membership too.
  if (member.status === "Unscreened") member.status = "Screening";
}

/** It passes unless there is a message that says why not. */
export function decideCelebrity(world: World, member: Member, failedMessage: string | null) {
  // Only null passes. An empty message is a failure here, whereas decideProof tests its reason for
  // truthiness.
  const status = failedMessage === null ? "Passed" : "Failed";
  // The operator may decide without an application. This adds one, so that index 0 below exists.
  if (member.celebrityCertifications.length === 0) addCelebrityApplication(world, member, "PUBLIC");
  const certifiedAt = status === "Passed" ? world.clock.text() : null;
  Object.assign(member.celebrityCertifications[0]!, { status, certifiedAt });
  member.celebrityCertificationStatus = status;
  member.lastCelebrityCertificationFailedMessage = failedMessage;
}

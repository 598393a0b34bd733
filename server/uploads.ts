/*
 * Takes multipart uploads and turns each into a change of the world and a reply. answerUpload
 * finds the caller, reads the form and inspects the bytes, then hands answerAsStaged a carryOut
 * that runs the taker listed for the path. Takers share one shape: they get the picture, the text
 * fields and any staged answer, change the member or the world, and return the object to reply
 * with.
 */
import { GraphQLError } from "graphql";
import { layOverPhoto } from "./control/memberRecord";
import { answerAsStaged, type Handled, laidOver } from "./control/nextAnswers";
import { BadRequest, type Incoming, json } from "./http";
import { inspectPicture } from "./pictures/servedPicture";
import type { Service } from "./service";
import { isInUse } from "./world/joining/accounts";
import { storedDocuments, submitProof } from "./world/profile/certifications";
import { isRecord } from "./world/members/layOver";
import type { Photo } from "./world/members/member";
import { ownPhotoRecord } from "./world/members/views";
import { storeDocument, uploadedPicture } from "./world/pictures";
import type { DocumentKind, Picture, StoredDocument } from "./world/records";
import { checkInput } from "./world/refusal";
import { writeMessage } from "./world/meeting/messages";
import { callerOf } from "./world/joining/tokens";
import type { MemberVisit } from "./world/world";

type Upload = { picture: Picture; fields: Record<string, string | undefined>; stagedAnswer: unknown };
type Taker = (upload: Upload, visit: MemberVisit) => object;

const takeProfileImage: Taker = ({ picture, fields, stagedAnswer }, visit) => {
  const { world, me } = visit;
  // A member already in use gets the photo passed at once; for others it waits in screening. Form
  // fields are text, so only the exact word "true" counts, and a missing field leaves the photo
  // not main and aiApproval null.
  const photo: Photo = {
    id: world.nextId(),
    picture,
    isMain: fields.isMain === "true",
    status: isInUse(me) ? "Passed" : "Screening",
    aiApproval: fields.isAIScreening === "true" ? true : null,
  };
  // A staged verdict stays with the photo for good.
  if (isRecord(stagedAnswer)) layOverPhoto(visit, me, photo, stagedAnswer);
  me.photos.push(photo);
  return { isValidFace: true, ...ownPhotoRecord(visit, me, photo) };
};

const takeImageMessage: Taker = ({ picture, fields }, visit) => ({
  id: writeMessage(visit, Number(fields.matchId), { picture }).id,
});

function keptDocument({ world, me }: MemberVisit, kind: DocumentKind, picture: Picture) {
  const document: StoredDocument = { userId: me.id, kind, picture };
  storeDocument(world, document);
  return document;
}

const takeIdentification: Taker = ({ picture, fields }, visit) => {
  const { world, me } = visit;
  const { lastName = "", firstName = "", birthday, selfieImagePath } = fields;
  checkInput(!!(lastName && firstName && birthday), "Identification");
  // A member in rescreening must send a selfie path too; for others it is optional.
  checkInput(me.identificationStatus !== "Rescreening" || !!selfieImagePath, "Identification");
  // The selfie has no address of its own to go to: it is stored like a celebrity's.
  const selfies = storedDocuments(world, me, "celebrity", selfieImagePath ? [selfieImagePath] : []);
  // The selfie is looked up before the name is written and the document stored, so an error there
  // leaves both as they were.
  me.realName = { lastName, firstName };
  // The identification document stands first in the proof, and the selfie, if there is one,
  // follows.
  const documents = [keptDocument(visit, "identification", picture), ...selfies];
  return submitProof(world, me, "identification", { documents });
};

const takeQualification: Taker = ({ picture, fields }, visit) => {
  checkInput(fields.methodType === "Qualification", "JobCertification");
  const documents = [keptDocument(visit, "job", picture)];
  return submitProof(visit.world, visit.me, "job", { documents, methodType: "Qualification" });
};

/**
 * Only stores the picture and returns its path; no proof is submitted here. takeIdentification
 * takes such a path as selfieImagePath when it was stored as "celebrity".
 */
const takeForStorage =
  (kind: DocumentKind): Taker =>
  ({ picture }, { world, me }) => ({ path: storeDocument(world, { userId: me.id, kind, picture }) });

/**
 * Keyed by the full path. isUploadPath asks this same table, so a new entry is routed without any
 * change to the router.
 */
const takers: Record<string, Taker> = {
  "/upload_files/profile_image": takeProfileImage,
  "/messages/image_message": takeImageMessage,
  "/upload_files/identification_image": takeIdentification,
  "/upload_files/job_certification_image": takeQualification,
  "/upload_files/income_certification_image_for_storage": takeForStorage("income"),
  "/upload_files/job_certification_image_for_storage": takeForStorage("job"),
  "/upload_files/celebrity_certification_image_for_storage": takeForStorage("celebrity"),
};

export const isUploadPath = (path: string) => path in takers;

async function readForm({ body, headers }: Incoming) {
  // The boundary between the parts stands in the content type, so that header has to go along with
  // the body. A missing one becomes an empty text, and the parsing fails with the refusal below.
  const form = await new Response(new Uint8Array(body), { headers: { "content-type": headers["content-type"] ?? "" } })
    .formData()
    .catch(() => Promise.reject(new BadRequest("The body is not multipart form data with its boundary.")));

  const fields: Upload["fields"] = {};
  // Stays empty when no file part named "file" comes; of several, the last one wins. Files under
  // other names are dropped.
  let bytes = Buffer.alloc(0);
  // React Native's narrower type of the same name hides Node's own.
  for (const [name, value] of form as unknown as Iterable<[string, string | File]>) {
    if (typeof value === "string") fields[name] = value;
    else if (name === "file") bytes = Buffer.from(await value.arrayBuffer());
  }
  return { fields, bytes };
}

/**
 * The same message goes to the client and into the outcome.
 */
const refuse = ({ message }: Error, status = 400): Handled => ({ reply: json({ message }, status), outcome: message });

export async function answerUpload(incoming: Incoming, service: Service) {
  const { world } = service;
  const { pathname: path, origin } = incoming.url;
  const caller = callerOf(world, incoming.headers.authorization);
  const { fields, bytes } = await readForm(incoming);
  // A picture is judged by its bytes, never by its name or its declared type.
  const file = await inspectPicture(bytes);

  // The form and the bytes are read before this call because their facts are part of the logged
  // operation. Path and file come after the fields, so a form field named "path" cannot replace
  // the real one.
  return answerAsStaged(
    service,
    { operation: "upload", as: caller.userId, variables: { ...fields, path, ...file } },
    {
      refuse,
      async carryOut(stagedAnswer) {
        // Both refusals come before the taker runs, so an unknown caller or an unreadable picture
        // changes nothing in the world.
        if (!caller.member) return refuse(new Error(caller.refusedWith), 401);
        if (!file) return refuse(new Error("画像が読み取れません"));
        try {
          // The router calls answerUpload only after isUploadPath has found the path in the table,
          // so there is a taker.
          const real = takers[path]!(
            { picture: uploadedPicture(bytes), fields, stagedAnswer },
            { world, origin, me: caller.member },
          );
          // The taker has run by now: a staged answer alters the reply, while the upload's effects
          // on the world stay.
          const answer = stagedAnswer === undefined ? real : laidOver(real, stagedAnswer);
          return {
            reply: typeof answer === "string" ? { status: 200, type: "text/plain", body: answer } : json(answer),
            outcome: "ok",
          };
        } catch (error) {
          // A refusal thrown as a GraphQLError becomes a 400 with its message; other errors go on
          // to the caller.
          if (error instanceof GraphQLError) return refuse(error);
          throw error;
        }
      },
    },
  );
}

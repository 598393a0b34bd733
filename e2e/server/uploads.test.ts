import sharp from "sharp";
import { expect, test } from "../stage/walk";
import { phone, phoneOf, picture } from "./phone";

const profileImage = "/upload_files/profile_image";

test("a photo is served back, and a staged verdict stays with it", async ({ stage }) => {
  const applicant = await phoneOf(stage, 4);
  await stage.next("upload", { answer: { aiApproval: false, aiDeniedReason: "WearingMask", isValidFace: false } });
  const photo = await (
    await applicant.upload(profileImage, await picture(), { isMain: "true", isAIScreening: "true" })
  ).json();

  expect(photo).toMatchObject({ isMain: true, status: "Screening", isValidFace: false });
  expect((await stage.member(4)).resizedProfileImages).toMatchObject([{ id: photo.id, aiDeniedReason: "WearingMask" }]);
  const served = sharp(Buffer.from(await (await fetch(photo.imageUrlMedium)).arrayBuffer()));
  expect(await served.metadata()).toMatchObject({ format: "jpeg", width: 600, height: 300 });
  expect(await stage.received("upload")).toMatchObject([
    { as: 4, variables: { isMain: "true", format: "png", width: 800 } },
  ]);
});

test("what is no photo, or comes from nobody, is refused and changes nothing", async ({ stage }) => {
  const applicant = await phoneOf(stage, 4);
  const drawing = Buffer.from('<svg xmlns="http://www.w3.org/2000/svg" width="9" height="9"/>');
  for (const bytes of [Buffer.from("hello"), drawing, (await picture()).subarray(0, 200), Buffer.alloc(0)]) {
    expect((await applicant.upload(profileImage, bytes)).status).toBe(400);
  }
  expect((await phone(stage).upload(profileImage, await picture())).status).toBe(401);
  expect((await stage.member(4)).resizedProfileImages).toEqual([]);
});

test("documents wait for the operator, under names of the server's own", async ({ stage }) => {
  const kenta = await phoneOf(stage, 3);
  const stored = await kenta.upload("/upload_files/celebrity_certification_image_for_storage", await picture());
  const { path } = await stored.json();
  expect(path).not.toContain("photo");

  const identify = async (selfieImagePath: string) =>
    kenta.upload("/upload_files/identification_image", await picture(), {
      lastName: "山田",
      firstName: "健太",
      birthday: "1999/01/01",
      selfieImagePath,
    });
  await stage.changeMember(3, { identificationStatus: "Rescreening" });
  expect((await identify("")).ok).toBe(false);
  expect((await identify("never/stored.jpg")).ok).toBe(false);
  expect((await identify(path)).ok).toBe(true);
  expect(await stage.member(3)).toMatchObject({
    identificationStatus: "Screening",
    userComputed: { identificationImageSubmitCount: 1 },
  });
});

test("a licence goes straight to the operator", async ({ stage }) => {
  const yuto = await phoneOf(stage, 1);
  const send = async (methodType: string) =>
    (await yuto.upload("/upload_files/job_certification_image", await picture(), { methodType })).ok;
  expect([await send("Company"), await send("Qualification")]).toEqual([false, true]);
  expect(await stage.member(1)).toMatchObject({
    jobCertificationStatus: "Screening",
    latestJobCertificationImage: { methodType: "Qualification" },
    userComputed: { jobCertificationImageSubmitCount: 1 },
  });
});

test("a picture reaches the partner of one's own match, until one of them blocks", async ({ stage }) => {
  const [yuto, stranger] = [await phoneOf(stage, 1), await phoneOf(stage, 3)];
  const [match] = (await stage.act(1, "AcceptedMatches", { input: { page: 1 } })).data.acceptedMatches.matches;
  const send = async (from: typeof yuto) =>
    (await from.upload("/messages/image_message", await picture(), { matchId: String(match.id) })).ok;
  expect([await send(stranger), await send(yuto)]).toEqual([false, true]);

  const [newest] = (await stage.act(match.opponentUserId, "GetMessages", { matchId: match.id })).data.messages;
  expect(newest).toMatchObject({ type: "Image", userId: 1 });
  expect((await fetch(newest.resizedImage.imageUrlMedium)).ok).toBe(true);

  await stage.act(match.opponentUserId, "BlockUser", { targetUserId: 1 });
  expect(await send(yuto)).toBe(false);
});

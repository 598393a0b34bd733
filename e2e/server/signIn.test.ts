import * as Op from "~/api/generated";
import { expect, test } from "../stage/walk";
import { login, numberOf, phone, phoneOf, signUpAnswers } from "./phone";

const whoAmI = "{ currentUser { id } }";
const expired = "Could not verify JWT: JWTExpired";
const wrongCode = "認証コードが正しくありません。もう一度お試しください。";
const inHours = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString();

const signUp = (more: object) =>
  [Op.SignUpWithPhoneDocument, { signUpWithPhoneInput: { ...signUpAnswers, ...more } }] as const;

test("configuration and master data need no token", async ({ stage }) => {
  const configuration = await phone(stage).ask(
    "{ maintenanceStatus { isUnderMaintenance } versionRequirement { minimumAvailableVersionForAndroid } jobCategories { id deprecatedAt } }",
  );
  expect(configuration.data).toMatchObject({
    maintenanceStatus: { isUnderMaintenance: false },
    versionRequirement: { minimumAvailableVersionForAndroid: expect.any(String) },
    jobCategories: expect.arrayContaining([{ id: 3, deprecatedAt: expect.any(String) }]),
  });

  const { data, errors } = await phone(stage).ask(Op.MasterDocument);
  expect(errors).toBeUndefined();
  expect(data.jobCategories.length).toBeGreaterThan(80);
  expect(data.products).toHaveLength(124);
  expect([49, 69, 109].map((id) => data.products[id - 1].type)).toEqual(["Ladies", "Platinum", "Gold"]);
});

test("a login finds the member, nobody, or a reason to refuse", async ({ stage }) => {
  const anybody = phone(stage);
  expect((await anybody.ask(...login(numberOf(1)))).data.loginWithPhone).toEqual({
    user: { id: 1, status: "Active" },
    accessToken: expect.any(String),
    refreshToken: expect.any(String),
  });
  expect(await anybody.ask(...login("09000009000"))).toEqual({ data: { loginWithPhone: null } });
  expect(await anybody.refusalOf(...login(numberOf(1), "000000"))).toBe(wrongCode);
  expect(await anybody.refusalOf(...login(numberOf(13)))).toBe("ご利用が制限されています");
  expect(await anybody.refusalOf(...login("09000009999"))).toBe("SuspendedSignUp");
});

test("a code that was sent works once", async ({ stage }) => {
  const anybody = phone(stage);
  await anybody.ask(Op.SendVerificationCodeDocument, { phoneNumberInput: { phoneNumber: numberOf(2) } });
  const code = (await stage.smsCode(numberOf(2)))!;
  expect(await anybody.refusalOf(...login(numberOf(2), code))).toBeUndefined();
  expect(await anybody.refusalOf(...login(numberOf(2), code))).toBe(wrongCode);
});

test("only an ID token of that provider logs in", async ({ stage }) => {
  const ask = (idToken: string) => phone(stage).ask(Op.LoginWithLineDocument, { loginWithLineInput: { idToken } });
  expect((await ask(await stage.idToken("Line", "line-mio"))).data.loginWithLine.user.id).toBe(2);
  expect((await ask(await stage.idToken("Apple", "line-mio"))).errors).toHaveLength(1);
});

test("tokens are checked, expire by the server's clock, and are renewed until revoked", async ({ stage }) => {
  const yuto = await phoneOf(stage, 1);
  const [header, , signature] = yuto.accessToken.split(".");
  const forged = [header, (await phoneOf(stage, 2)).accessToken.split(".")[1], signature].join(".");
  for (const token of [undefined, "broken", forged])
    expect(await phone(stage, token).refusalOf(whoAmI)).toBe("Unauthorized");

  await stage.settings({ now: inHours(2), unauthorizedStatus: 401 });
  expect(await yuto.refusalOf(whoAmI)).toBe(expired);
  expect((await yuto.post(whoAmI)).status).toBe(401);

  async function renew(userId: number, refreshToken = yuto.refreshToken) {
    const refreshAccessTokenInput = { userId, refreshToken };
    const { data, errors } = await phone(stage).ask(Op.RefreshAccessTokenDocument, { refreshAccessTokenInput });
    return errors?.[0]?.message ?? data.refreshAccessToken.accessToken;
  }
  const renewed = phone(stage, await renew(1));
  expect((await renewed.ask(whoAmI)).data.currentUser.id).toBe(1);
  expect(await renew(2)).toBeNull();
  expect(await renew(1, "wrong")).toBeNull();

  await stage.expireTokens(1);
  expect(await renewed.refusalOf(whoAmI)).toBe(expired);
  await stage.revokeTokens(1);
  expect(await renewed.refusalOf(whoAmI)).toBe("Unauthorized");
  expect(await renew(1)).toBe("Unauthorized");
});

test("a sign-up is checked and makes one applicant", async ({ stage }) => {
  const anybody = phone(stage);
  await stage.settings({ endedCampaigns: ["HARU"] });
  for (const [change, message] of [
    [{ nickname: " " }, "登録内容をご確認"],
    [{ birthday: Date.now() - 17 * 365 * 86_400_000 }, "登録内容をご確認"],
    [{ referralCode: "A1WRONG" }, "推薦コードが正しくありません"],
    [{ campaignCode: { code: "HARU", name: "", description: "" } }, "期間内のキャンペーンコードではありません"],
  ] as const) {
    expect(await anybody.refusalOf(...signUp(change))).toContain(message);
  }

  const { accessToken } = (await anybody.ask(...signUp({ referralCode: "A1TEST" }))).data.signUpWithPhone;
  expect((await phone(stage, accessToken).ask(Op.CurrentUserDocument)).data.currentUser).toMatchObject({
    status: "Unscreened",
    resizedProfileImages: [],
    profile: { nickname: "はな", jobCategory: { name: "看護師" } },
    userComputed: { createdUserCount: 1, isInvitedByAmbassador: true },
  });
  expect(await anybody.refusalOf(...signUp({}))).toBe("すでに登録されています。ログインしてください。");
});

test("whoever leaves after being turned down may come back once", async ({ stage }) => {
  for (const createdUserCount of [1, 2]) {
    const { user, accessToken } = (await phone(stage).ask(...signUp({}))).data.signUpWithPhone;
    await stage.changeMember(user.id, { status: "Failed" });
    await phone(stage, accessToken).ask(Op.WithdrawDocument);

    expect(await stage.member(user.id)).toMatchObject({
      status: "FailedWithdrawn",
      userComputed: { createdUserCount },
    });
    expect(await phone(stage, accessToken).refusalOf(whoAmI)).toBe("Unauthorized");
  }
  expect(await phone(stage).refusalOf(...signUp({}))).toBe("SuspendedSignUp");
});

test("the first start needs a passed screening and gives its tickets once", async ({ stage }) => {
  expect((await stage.act(5, "GetStart")).errors).toHaveLength(1);
  for (let press = 0; press < 2; press++) expect(await stage.act(7, "GetStart")).toEqual({ data: { getStart: true } });
  await stage.changeMember(7, { status: "Passed" });
  await stage.act(7, "GetStart");
  expect(await stage.member(7)).toMatchObject({ status: "Unidentified", totalTicket: 10 });
});

test("an e-mail address is set with its code, unless a present member has it", async ({ stage }) => {
  const email = "member2@velmoria.example";
  const send = async (email: string) =>
    (await stage.act(7, "SendVerificationCodeToEmail", { emailInput: { email } })).errors?.[0]?.message;
  const verify = async (verificationCode: string) =>
    (await stage.act(7, "UpdateUserEmail", { updateUserEmailInput: { email, verificationCode } })).errors?.[0]?.message;
  for (const refused of ["yukino@example", email])
    expect(await send(refused)).toBe("このメールアドレスは使用できません");

  await stage.act(2, "Withdraw");
  await stage.settings({ verificationCode: "654321" });
  expect(await send(email)).toBeUndefined();
  expect([await verify("123456"), await verify("654321"), await verify("654321")]).toEqual([
    wrongCode,
    undefined,
    wrongCode,
  ]);
  expect((await stage.member(7)).email).toBe(email);
});

import { LinkLineAccountAndGiveTicketDocument } from "~/api/generated";
import { expect, test } from "../stage/walk";
import { phoneOf } from "./phone";

test("the history's last page says that it is the last", async ({ stage }) => {
  const row = { type: "BonusTicket", label: "", changeValueOfBonus: 1, changeValueOfPurchase: 0 } as const;
  const createdAt = new Date().toISOString();
  await stage.changeMember(1, { ticketHistory: Array.from({ length: 40 }, (_, id) => ({ ...row, id, createdAt })) });

  const page = async (page: number) => (await stage.act(1, "TicketHistory", { input: { page } })).data.ticketHistories;
  expect((await page(1)).pageInfo).toMatchObject({ currentPage: 1, hasNextPage: true });
  const { histories, pageInfo } = await page(2);
  expect([histories[0].id, histories.length, pageInfo.hasNextPage]).toEqual([20, 20, false]);
});

test("linking LINE needs its ID token and gives ten tickets, once", async ({ stage }) => {
  const kenta = await phoneOf(stage, 3);
  const link = (idToken: string) => kenta.ask(LinkLineAccountAndGiveTicketDocument, { idToken });
  expect((await link("made-up")).errors).toHaveLength(1);

  const banners = async () => JSON.stringify((await stage.act(3, "Banner")).data.banner);
  expect(await banners()).toContain("lineLinkCampaign");

  const idToken = await stage.idToken("Line", "line-kenta");
  for (const isFirst of [true, false]) expect((await link(idToken)).data.linkLineAccountAndGiveTicket).toBe(isFirst);
  expect(await stage.member(3)).toMatchObject({ totalTicket: 10, featureFlags: { featureFlagIsLineLinked: true } });
  expect(await banners()).not.toContain("lineLinkCampaign");
  const { histories } = (await stage.act(3, "TicketHistory", { input: { page: 1 } })).data.ticketHistories;
  expect(histories).toMatchObject([{ type: "BonusTicket", changeValueOfBonus: 10 }]);
});

test("a purchase mail goes into the log, and nowhere without an address", async ({ stage }) => {
  await stage.act(1, "SendAppSubscriptionToWebEmail", { plan: "platinum-6" });
  expect((await stage.act(7, "SendTicketPurchaseToWebEmail")).errors).toHaveLength(1);
  expect(await stage.received("mail")).toMatchObject([
    { as: 1, variables: { to: "member1@velmoria.example", plan: "platinum-6" } },
  ]);
});

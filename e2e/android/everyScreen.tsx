// The whole app on the phone's side, against the local server: no browser ever loads these files.
import { render, screen, waitFor } from "@testing-library/react-native";
import { format } from "node:util";
import { configureReanimatedLogger, ReanimatedLogLevel } from "react-native-reanimated";
import { App } from "~/app/App";
import type { Gender } from "~/api/generated";
import { rootNavigationRef } from "~/core/navigation/rootNavigation";
import type { HomeTabParamList, RouteName } from "~/core/navigation/routes";
import { clearAuth, setAuth } from "~/core/signIn/signInRecord";
import { sleepByPromise } from "~/core/sleep";
import type { MemberChange } from "../../server/control/memberRecord";
import { startLocalServer } from "../stage/localServer";
import { createStage, type Stage } from "../stage/stage";
import { connectLine } from "./line";
import { openings, type Scene } from "./openings";

const tabs: (keyof HomeTabParamList)[] = ["PickupTab", "Approach", "MessageList", "MyPage"];
// Some routes take a function. That only matters to an app that stores its navigation state, and ours does not.
const aboutStoringTheStack = "Non-serializable values were found in the navigation state";
const patiently = { timeout: 30_000, interval: 10 };

let stage: Stage;
let line: ReturnType<typeof connectLine>;
let complaints: string[];

// Each of these puts more on a screen.
const featureFlags = {
  featureFlagPlatinumPlan: true,
  featureFlagLadiesPlan: true,
  featureFlagRecommendTab: true,
  featureFlagAppeal: true,
  featureFlagTrustMode: true,
  featureFlagOnlineStatus: true,
  featureFlagMessageListHeader: true,
  featureFlagApplySticker: true,
  featureFlagVelmoriaJumbo: true,
  featureFlagCelebrityCertification: true,
};

/** A new member who has a match with a message, a like that waits, a visitor and a news. */
async function setScene(fields: MemberChange) {
  const isMan = fields.gender === "Man";
  const { id } = await stage.addMember({ memberStatus: isMan ? "Platinum" : "Ladies", featureFlags, ...fields });
  const [partnerId, ...strangerIds] = isMan ? [100, 102, 104, 106] : [101, 103, 105, 107];
  const { id: matchId } = await stage.match({ userId: partnerId, targetUserId: id });
  await stage.act(partnerId, "SendMessage", { sendMessageInput: { matchId, type: "Text", body: "こんにちは" } });
  await stage.act(strangerIds[1]!, "Swipe", { swipeInput: { targetUserId: id, swipedType: "Like" } });
  await stage.act(strangerIds[2]!, "CreateFootprint", { input: { toUserId: id, source: "Search" } });
  const { id: newsId } = await stage.addNews({ userId: id });
  const match = (await stage.act(partnerId, "GetMatch", { matchId })).data.getMatch;

  const scene: Scene = { match, partner: match.user, strangerIds, newsId, pageUrl: `${stage.url}/pages/help` };
  return { id, scene };
}

async function signIn(userId: number) {
  const page = await (await fetch(`${stage.url}/control/enter?member=${userId}`)).text();
  await setAuth({ userId, ...JSON.parse(/const record = (.*);/.exec(page)![1]!) });
}

/** Until the answers have called for no further request, and the overlay has gone. */
async function comeToRest() {
  for (let sent = -1; sent !== line.sent;) {
    sent = line.sent;
    await waitFor(() => expect(line.underWay).toBe(0), patiently);
    await sleepByPromise(50);
  }
  await waitFor(() => expect(screen.queryAllByTestId("LoadingOverLay").length).toBe(0), patiently);
}

async function open(member: MemberChange, stackOf: (scene: Scene) => { name: RouteName; params?: object }[]) {
  const { id, scene } = await setScene(member);
  await signIn(id);
  render(<App />);
  await waitFor(() => expect(rootNavigationRef.isReady()).toBe(true), patiently);

  const routes = stackOf(scene);
  rootNavigationRef.reset({ index: routes.length - 1, routes });
  await comeToRest();

  expect(complaints.filter((complaint) => !complaint.startsWith(aboutStoringTheStack))).toEqual([]);
  // The error screen takes the navigator's place.
  expect(rootNavigationRef.isReady()).toBe(true);
  return rootNavigationRef.getRootState()?.routes.map(({ name }) => name);
}

export function testEveryScreen(gender: Gender) {
  let stopServer: () => void;

  beforeAll(async () => {
    // It warns at every start that we keep animations on.
    configureReanimatedLogger({ level: ReanimatedLogLevel.error });
    const server = await startLocalServer();
    stopServer = server.stop;
    line = connectLine(server.url);
    stage = createStage(server.url);
  });
  afterAll(() => stopServer());

  beforeEach(async () => {
    // Answers come when they come, as on a phone.
    Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
    await clearAuth();
    complaints = [];
    for (const level of ["error", "warn"] as const) {
      jest.spyOn(console, level).mockImplementation((...words) => void complaints.push(format(...words)));
    }
  });

  test.each(Object.keys(openings) as RouteName[])("%s", async (name) => {
    const { params, member, leadsTo = name } = openings[name];
    const below = member?.status || name === "Home" ? [] : [{ name: "Home", params: { screen: "MyPage" } } as const];
    const stack = await open({ gender, ...member }, (scene) => [...below, { name, params: params?.(scene) }]);
    expect(stack).toContain(leadsTo);
  });

  test.each(tabs)("the tab %s", async (tab) => {
    expect(await open({ gender }, () => [{ name: "Home", params: { screen: tab } }])).toContain("Home");
  });

  test("the recommendations", async () => {
    const params = { screen: "PickupTab", params: { defaultTabName: "Recommend" } } as const;
    expect(await open({ gender }, () => [{ name: "Home", params }])).toContain("Home");
  });
}

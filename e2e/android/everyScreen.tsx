// The whole app on the phone's side, against the local server: no browser ever loads these files.
import { render, screen, waitFor } from "@testing-library/react-native";
import { format } from "node:util";
import { configureReanimatedLogger, ReanimatedLogLevel } from "react-native-reanimated";
import { App } from "~/app/App";
import type { Gender } from "~/api/generated";
import { rootNavigationRef } from "~/core/navigation/rootNavigation";
import type { RouteName } from "~/core/navigation/routes";
import { clearAuth, setAuth } from "~/core/signIn/signInRecord";
import { sleepByPromise } from "~/core/sleep";
import type { MemberChange } from "../../server/control/memberRecord";
import { startLocalServer } from "../stage/localServer";
import { createStage, type Stage } from "../stage/stage";
import { connectLine } from "./line";
import { homes, openings, type Scene } from "./openings";
import { setScene, signInRecordOf } from "./scene";

// Some routes take a function. That only matters to an app that stores its navigation state, and ours does not.
const aboutStoringTheStack = "Non-serializable values were found in the navigation state";
const patiently = { timeout: 30_000, interval: 10 };

let stage: Stage;
let line: ReturnType<typeof connectLine>;
let complaints: string[];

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
  const { id, scene } = await setScene(stage, member);
  await setAuth({ userId: id, ...JSON.parse(await signInRecordOf(stage, id)) });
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

  test.each(homes)("Home with $screen $params", async (params) => {
    expect(await open({ gender }, () => [{ name: "Home", params }])).toContain("Home");
  });
}

// One process's share of the check: phone after phone, each with a new member, is led through some routes. Every route
// is opened, touched, pressed all over and left by the back button.
import { readFileSync } from "node:fs";
import { join } from "node:path";
import { Script } from "node:vm";
import { getConfig } from "expo/config";
import { startLocalServer } from "../../stage/localServer";
import { createStage } from "../../stage/stage";
import { visitKeys } from "../../stage/welcomes";
import { homes, openings } from "../openings";
import { setScene, signInRecordOf } from "../scene";
import { createFaultList } from "./faults.mjs";
import { startPhone } from "./phone.mjs";

const { folder, share, shares, only } = JSON.parse(process.argv[2]);
const bundle = join(folder, "app.js");
const program = new Script(readFileSync(bundle, "utf8"), { filename: "app.js" });
const linked = JSON.parse(readFileSync(join(folder, "linked.json")));

const server = await startLocalServer();
process.on("exit", server.stop);
const stage = createStage(server.url);

/** The app's configuration as a build embeds it, with the local server for a back end and with crash reports. */
function readManifest() {
  process.env.APP_ENV = "staging";
  process.env.API_BASE_URL = stage.url;
  process.env.CRASH_REPORTING_API_KEY = "https://key@crashes.example/1";
  return getConfig(process.cwd(), { isPublicConfig: true, skipSDKVersionRequirement: true }).exp;
}
const manifest = readManifest();

const faults = createFaultList(bundle);
process.on("unhandledRejection", (error) => faults.add(`Nobody handles ${error?.stack ?? error}`));
process.on("uncaughtException", (error) => faults.add(error?.stack ?? error));

function goTo(place) {
  faults.place = place;
  process.send({ place });
}

// --- The member and the phone

// These would come up over any route, and no back button closes them.
const seenWelcomes = Object.values(visitKeys).map((key) => [key, '"seen"']);

const setServerTime = (moment) => stage.settings({ now: new Date(moment).toISOString() });

/** Lets the app draw until nothing new comes and the overlay has gone. */
async function comeToRest(phone) {
  let round = 0;
  do await phone.clock.pass(300);
  while ((phone.views.tellFirstEvents() || phone.views.has("LoadingOverLay")) && ++round < 30);
  if (phone.views.has("LoadingOverLay")) faults.add("The overlay stays.");
  await setServerTime(phone.clock.now());
}

async function startSignedIn(fields) {
  goTo("the start");
  const { id, scene } = await setScene(stage, fields);
  const phone = startPhone({
    program,
    linked,
    manifest,
    secrets: new Map([["AUTH", await signInRecordOf(stage, id)]]),
    deviceStore: new Map(seenWelcomes),
    startsAt: Date.parse((await stage.settings({})).now),
    onFault: faults.add,
  });
  await comeToRest(phone);
  if (!phone.navigation()) faults.add("No screen comes up.");
  return { phone, scene };
}

// --- The way through the app

const stackOf = (phone) => phone.navigation()?.getRootState()?.routes ?? [];
const isOpen = (phone, { name, leadsTo = name }) => stackOf(phone).at(-1)?.name === leadsTo;

/** Opens a route over the tabs, which stay as they are. */
async function open(phone, { name, params }) {
  const below = stackOf(phone).slice(0, name === "Home" ? 0 : 1);
  const routes = [...below.filter((route) => route.name === "Home"), { name, params }];
  phone.navigation().reset(phone.intoApp({ index: routes.length - 1, routes }));
  await comeToRest(phone);
}

const scroll = {
  contentOffset: { x: 0, y: 120 },
  contentSize: { width: 393, height: 2000 },
  layoutMeasurement: { width: 393, height: 700 },
  velocity: { x: 0, y: 1 },
};
const keyboard = { height: 300, progress: 1, duration: 250, target: 1 };
const moves = {
  ...{ onScrollBeginDrag: scroll, onScroll: scroll, onScrollEndDrag: scroll },
  ...{ onMomentumScrollBegin: scroll, onMomentumScrollEnd: scroll },
  ...{ onKeyboardMoveStart: keyboard, onKeyboardMove: keyboard, onKeyboardMoveEnd: keyboard },
};

/** The keyboard comes up, what scrolls is scrolled, and what follows a finger is dragged to the right. */
async function touchAll(phone) {
  for (const [event, details] of Object.entries(moves)) phone.drawingThread.send(event, details);
  for (const tag of phone.gestures.keys()) await phone.drag(tag);
  await comeToRest(phone);
}

/** Presses each button once, the last ones first, since they stand in the foreground. Of a list, three rows are enough. */
async function pressAll(phone, route) {
  const pressed = new Map();
  const pressedAt = (node) => pressed.get(phone.views.placeOf(node)) ?? [];
  const isNew = (node) => pressedAt(node).length < 3 && !pressedAt(node).includes(phone.views.label(node));
  for (;;) {
    const button = phone.views.pressables().findLast(isNew);
    const windows = phone.views.modals().length;
    const gestures = [...phone.gestures.keys()];
    if (!button && windows === 0) return;

    if (button) {
      pressed.set(phone.views.placeOf(button), [...pressedAt(button), phone.views.label(button)]);
      goTo(`${route.name} › ${phone.views.label(button)}`);
      phone.views.press(button);
    } else {
      phone.pressBack();
    }
    await comeToRest(phone);
    if (!phone.navigation()) return;
    if (!button && phone.views.modals().length >= windows) return;
    if (!isOpen(phone, route)) await open(phone, route);
    // Some, such as a sheet's, are there only after a press.
    for (const tag of phone.gestures.keys()) if (!gestures.includes(tag)) await phone.drag(tag);
  }
}

/** The first press may only close what lies over the screen, and some windows want an answer. */
async function goBack(phone, route) {
  goTo(`${route.name} › back`);
  const before = phone.navigation().getRootState();
  const exits = phone.exits();
  for (let press = 0; press < 3; press++) {
    const windows = phone.views.modals().length;
    phone.pressBack();
    await comeToRest(phone);
    if (phone.navigation()?.getRootState() !== before || phone.exits() > exits) return;
    if (windows === 0 || phone.views.modals().length < windows) continue;
    phone.views.press(phone.views.pressables()[0]);
    await comeToRest(phone);
  }
  faults.add("The back button does nothing.");
}

async function visit(phone, route) {
  goTo(route.name);
  await open(phone, route);
  const stack = stackOf(phone).map(({ name }) => name);
  if (!stack.includes(route.leadsTo ?? route.name))
    return faults.add(`The route does not open. There is: ${stack.join(", ")}.`);
  await touchAll(phone);
  if (phone.navigation()) await goBack(phone, route);
  if (phone.navigation()) await open(phone, route);
  if (phone.navigation()) await pressAll(phone, route);
  if (!phone.navigation()) faults.add("The error screen has come up.");
}

// --- This process's share

// Nine in the morning in Japan: the day does not change under way.
const morning = new Date().setUTCHours(0, 0, 0, 0);

// Only a development build shows it.
const closedToMembers = "Develop";

/** Routes for the same kind of member, in groups of a size that spreads the work. */
function groupsFor(gender) {
  const groups = [];
  for (const [name, { member, params, leadsTo }] of Object.entries(openings)) {
    if (name === closedToMembers || (only.length > 0 && !only.includes(name))) continue;
    const fields = { gender, ...member };
    const routes = name === "Home" ? homes.map((home) => ({ name, params: () => home })) : [{ name, params, leadsTo }];
    const isSame = (group) => JSON.stringify(group.fields) === JSON.stringify(fields) && group.routes.length < 20;
    const group = groups.find(isSame);
    if (group) group.routes.push(...routes);
    else groups.push({ fields, routes });
  }
  return groups;
}

/** A press may have signed the member out, ended the membership or left a window open. */
const isAsAtStart = (phone) => stackOf(phone)[0]?.name === "Home" && phone.views.modals().length === 0;

let passed = 0;
for (const { fields, routes } of ["Man", "Woman"].flatMap(groupsFor).filter((_, at) => at % shares === share)) {
  await stage.reset();
  await setServerTime(morning);
  let member;
  for (const { params, ...route } of routes) {
    if (!member || !isAsAtStart(member.phone)) member = await startSignedIn(fields);
    const before = faults.count;
    try {
      await visit(member.phone, { ...route, params: params?.(member.scene) });
    } catch (error) {
      // The app's answer to a touch has thrown. It would end a phone's app too.
      faults.add(error.stack);
      member = undefined;
    }
    if (faults.count === before) passed++;
  }
}
process.send({ passed, faults: faults.all() }, () => process.exit());

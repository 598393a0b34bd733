// A phone in Node: runs the compiled app in a context of its own, with the native side that this build would have.
import { createContext, runInContext } from "node:vm";
import { createClock } from "./clock.mjs";
import { createDrawingThread } from "./drawingThread.mjs";
import { createNativeModules } from "./nativeModules.mjs";
import { createNetwork } from "./network.mjs";
import { createViews } from "./views.mjs";

const nothing = () => {};

/** What Node's engine has and the phone's has not. */
const missingOnPhone = ["Array.fromAsync", "Array.prototype.toSorted", "Object.groupBy", "WebAssembly"];

function defineExpoClasses() {
  class EventEmitter {
    #listeners = new Map();

    addListener(event, listener) {
      this.#listeners.set(event, (this.#listeners.get(event) ?? new Set()).add(listener));
      return { remove: () => this.removeListener(event, listener) };
    }
    removeListener(event, listener) {
      this.#listeners.get(event)?.delete(listener);
    }
    removeAllListeners(event) {
      this.#listeners.delete(event);
    }
    emit(event, ...details) {
      this.#listeners.get(event)?.forEach((listener) => listener(...details));
    }
    listenerCount(event) {
      return this.#listeners.get(event)?.size ?? 0;
    }
  }
  class SharedObject extends EventEmitter {
    release() {}
  }
  class SharedRef extends SharedObject {}
  class NativeModule extends EventEmitter {}
  return { EventEmitter, SharedObject, SharedRef, NativeModule };
}

/** The kinds of views that can be drawn. */
function linkedViews({ interfaces, expoModules }) {
  const declared = interfaces
    .filter(({ type }) => type === "Component")
    .flatMap(({ components }) => Object.entries(components))
    .flatMap(([name, { paperComponentName }]) => [name, paperComponentName]);
  const names = new Set(declared);
  const modules = new Set(expoModules.map(({ name }) => name));
  return (view) => {
    const expoModule = /^ViewManagerAdapter_([^_]+)/.exec(view)?.[1];
    return expoModule ? modules.has(expoModule) : /^(RCT|Android)/.test(view) || names.has(view);
  };
}

/**
 * Starts the app. `program` is the compiled bundle, `linked` what `linked.mjs` has read, `manifest` the app's
 * configuration, `secrets` and `deviceStore` what the phone has stored. `onFault` hears of everything that would end
 * the app, or that the app itself reports as an error.
 */
export function startPhone({ program, linked, manifest, secrets, deviceStore, startsAt, onFault }) {
  const context = createContext({});
  const app = runInContext("globalThis", context);
  const crash = (error) => onFault(error?.stack ?? error);
  const clock = createClock({ startsAt, onError: crash });
  clock.setDateOf(context);

  /** The app's own copy of a value that was made outside: a foreign one has a foreign prototype. */
  function intoApp(value) {
    if (value instanceof Promise) {
      return new app.Promise((resolve, reject) =>
        value.then(
          (result) => resolve(intoApp(result)),
          (error) => reject(intoApp(error)),
        ),
      );
    }
    if (value instanceof Error) return Object.assign(new app.Error(value.message), { code: value.code });
    if (Array.isArray(value)) return app.Array.from(value, intoApp);
    if (!value || Object.getPrototypeOf(value) !== Object.prototype) return value;
    const copy = new app.Object();
    for (const [name, field] of Object.entries(value)) copy[name] = intoApp(field);
    return copy;
  }

  runInContext(missingOnPhone.map((name) => `delete ${name};`).join(""), context);
  app.expo = { ...defineExpoClasses(), getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }) };

  const drawingThread = createDrawingThread({ appContext: context, app, clock, onCrash: crash });
  const views = createViews({ intoApp, isLinked: linkedViews(linked), onFault });
  const gestures = new Map();
  const callable = {};
  const emit = (event, details) => callable.RCTDeviceEventEmitter().emit(event, intoApp(details));
  const changeState = (state) => emit("appStateDidChange", { app_state: state });
  let exits = 0;
  const { reactNativeModules, expoModules } = createNativeModules({
    linked,
    app,
    intoApp,
    clock,
    drawingThread,
    gestures,
    manifest,
    secrets,
    deviceStore,
    network: createNetwork({ app, intoApp, clock, onStrayRequest: (url) => onFault(`asks a stranger: ${url}`) }),
    onCrash: crash,
    onExit: () => exits++,
    // The member looks at another app for a moment.
    onLeave() {
      clock.setTimeout(changeState, 100, "background");
      clock.setTimeout(changeState, 200, "active");
    },
    onReport(envelope) {
      const [, , event = "{}"] = Buffer.from(envelope, "base64").toString().split("\n");
      const { exception, level } = JSON.parse(event);
      // What is only noted, such as an expired sign-in, has no higher level.
      if (!exception || level === "info") return true;
      const [{ type, value, stacktrace }] = exception.values;
      const frames = (stacktrace?.frames ?? []).reverse().map(({ lineno, colno }) => `app.js:${lineno}:${colno}`);
      onFault([`reports ${type}: ${value}`, ...frames].join("\n"));
      return true;
    },
  });

  Object.assign(app, {
    global: app,
    setTimeout: clock.setTimeout,
    setInterval: clock.setInterval,
    setImmediate: (run, ...args) => clock.setTimeout(run, 0, ...args),
    requestAnimationFrame: (run) => clock.setTimeout(() => run(clock.elapsed()), 16),
    clearTimeout: clock.clear,
    clearInterval: clock.clear,
    clearImmediate: clock.clear,
    cancelAnimationFrame: clock.clear,
    queueMicrotask,
    TextEncoder,
    nativePerformanceNow: clock.elapsed,
    nativeLoggingHook: nothing,
    nativeFabricUIManager: views.manager,
    __turboModuleProxy: (name) => reactNativeModules[name] ?? null,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => reactNativeModules[name] }),
    HermesInternal: {
      hasPromise: () => true,
      enablePromiseRejectionTracker: nothing,
      getRuntimeProperties: () => ({}),
    },
    RN$Bridgeless: true,
    RN$registerCallableModule: (name, module) => void (callable[name] = module),
    RN$handleException: (error, isFatal) => {
      if (isFatal) crash(error);
      return true;
    },
    __RUNTIME_KIND: 1,
    _WORKLET: false,
  });
  app.expo.modules = expoModules;

  program.runInContext(context);
  app.RN$AppRegistry.runApplication("main", { rootTag: 11, initialProps: {}, fabric: true });

  return {
    clock,
    views,
    drawingThread,
    gestures,
    intoApp,
    exits: () => exits,

    /** A finger drags to the right whatever listens to that gesture. The numbers are the gesture's states. */
    async drag(tag) {
      const tell = async (event, x, state, oldState) => {
        const finger = { x, y: 300, absoluteX: x, absoluteY: 300, translationX: x - 50, translationY: 0 };
        const pinch = { scale: 1.4, focalX: x, focalY: 300, velocity: 1 };
        const speed = { velocityX: 900, velocityY: 0, numberOfPointers: 1 };
        drawingThread.send(event, { handlerTag: tag, state, oldState, ...finger, ...pinch, ...speed });
        await clock.pass(16);
      };
      await tell("onGestureHandlerStateChange", 50, 2, 0);
      await tell("onGestureHandlerStateChange", 60, 4, 2);
      for (const x of [100, 200, 300]) await tell("onGestureHandlerEvent", x, 4);
      await tell("onGestureHandlerStateChange", 350, 5, 4);
    },
    pressBack() {
      if (views.modals().length > 0) views.closeModal();
      else emit("hardwareBackPress");
    },
    /** The app's navigation, found where React keeps it: the reference that was given to its container. */
    navigation() {
      for (let fiber = views.instanceOf("RNSScreenStack"); fiber; fiber = fiber.return) {
        if (fiber.ref?.getRootState) return fiber.ref;
      }
      return undefined;
    },
  };
}

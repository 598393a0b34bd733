// The drawing thread: a JavaScript of its own, which runs worklets only. Nothing is shared with the app's thread.
// A worklet crosses over as the text of its code, and every value that it uses as a copy. Whatever else a worklet
// calls is not there, and on a phone ends the app.
import { createContext, runInContext } from "node:vm";

const frameMs = 16;

/** What makes plain values in a thread. A value made elsewhere has a foreign prototype and is taken for an odd one. */
const makersOf = (context) =>
  runInContext(
    `({
      record: () => ({}),
      list: (items) => [...items],
      map: (entries) => new Map(entries),
      set: (items) => new Set(items),
      pattern: (source, flags) => new RegExp(source, flags),
      error: (name, message) => Object.assign(new Error(message), { name }),
    })`,
    context,
  );

/** A value on its way between the threads. `copyFor` gives the copy of one thread. */
class Parcel {
  // The sign by which the app's side knows an object of the native side.
  REANIMATED_MAGIC_KEY = true;

  constructor(copyFor) {
    this.copyFor = copyFor;
  }
}

/** A thread that opens such a parcel twice gets the same copy. */
function keptParcel(copyFor) {
  const copies = new Map();
  return new Parcel((thread) => {
    if (!copies.has(thread)) copies.set(thread, copyFor(thread));
    return copies.get(thread);
  });
}

export function createDrawingThread({ appContext, app, clock, onCrash }) {
  const context = createContext({});
  const drawing = runInContext("globalThis", context);
  clock.setDateOf(context);
  const appThread = { global: app, make: makersOf(appContext) };
  const drawingThread = { global: drawing, make: makersOf(context) };

  /** From a copied function back to its parcel: it may cross again. */
  const parcels = new WeakMap();
  const eventHandlers = new Map();
  let lastHandler = 0;

  const open = (value, thread) => {
    const parcel = value instanceof Parcel ? value : parcels.get(value);
    return parcel ? parcel.copyFor(thread) : value;
  };
  const openFields = (fields, thread) => {
    const record = thread.make.record();
    for (const [name, value] of Object.entries(fields)) record[name] = open(value, thread);
    return record;
  };
  const remembered = (copy, parcel) => {
    parcels.set(copy, parcel);
    return copy;
  };

  const plain = (value) => new Parcel(() => value);
  const record = (fields, isKept) => (isKept ? keptParcel : (copy) => new Parcel(copy))((to) => openFields(fields, to));

  /** A function that is no worklet stays where it is. The other thread may only hand it back. */
  function stayingFunction(run, name) {
    const parcel = keptParcel((thread) =>
      thread === appThread ? run : remembered(drawing.__remoteFunctionUnpacker(name), parcel),
    );
    return parcel;
  }

  function worklet(fields) {
    const parcel = keptParcel((thread) =>
      remembered(thread.global.__valueUnpacker(openFields(fields, thread)), parcel),
    );
    return parcel;
  }

  /** A shared value. It lives on the drawing thread; the app's thread has a handle, which is the parcel itself. */
  function sharedValue(_thread, initial, _atOnce, decorate) {
    const parcel = keptParcel((thread) => {
      if (thread === appThread) return parcel;
      const value = drawing.__shareableHostUnpacker(open(initial, thread), open(decorate, thread));
      return remembered(value, parcel);
    });
    return parcel;
  }

  const packing = {
    createSerializableString: plain,
    createSerializableNumber: plain,
    createSerializableBoolean: plain,
    createSerializableBigInt: plain,
    createSerializableUndefined: () => plain(undefined),
    createSerializableNull: () => plain(null),
    createSerializableHostObject: (value) => (value instanceof Parcel ? value : plain(value)),
    createSerializableArrayBuffer: plain,
    createSerializableArrayBufferView: (_type, buffer) => plain(buffer),
    createSerializableObject: record,
    createSerializableTurboModuleLike: (fields) => record(fields, false),
    createSerializableArray: (items, isKept) => {
      const copy = (thread) => thread.make.list(items.map((item) => open(item, thread)));
      return isKept ? keptParcel(copy) : new Parcel(copy);
    },
    createSerializableMap: (keys, values) =>
      new Parcel((thread) => thread.make.map(keys.map((key, at) => [open(key, thread), open(values[at], thread)]))),
    createSerializableSet: (items) => new Parcel((thread) => thread.make.set(items.map((item) => open(item, thread)))),
    createSerializableRegExp: (source, flags) => new Parcel((thread) => thread.make.pattern(source, flags)),
    createSerializableError: (name, message) => new Parcel((thread) => thread.make.error(name, message)),
    createSerializableInitializer: (fields) =>
      keptParcel((thread) => thread.global.__valueUnpacker(openFields(fields, thread))),
    createSerializableNonWorkletFunction: stayingFunction,
    createSerializableWorklet: worklet,
    createCustomSerializable: (data, type) =>
      new Parcel((thread) => thread.global.__customSerializableUnpacker(open(data, thread), type)),
    createShareable: sharedValue,
  };

  /** Runs something on the drawing thread. An error there ends the app. */
  function draw(run) {
    try {
      const result = run();
      drawing.__callMicrotasks?.();
      return result;
    } catch (error) {
      onCrash(error);
      return undefined;
    }
  }

  function scheduleOnRN(run, args) {
    const call = open(run, appThread);
    const values = args === undefined ? [] : open(args, appThread);
    clock.setTimeout(() => call(...values), 0);
  }

  const runNow = (job) =>
    open(
      draw(() => open(job, drawingThread)()),
      appThread,
    );
  const runSoon = (job) => void clock.setTimeout(() => draw(() => open(job, drawingThread)()), 0);

  const bothSides = {
    ...packing,
    scheduleOnRN,
    handlePromise: (settle, value) => scheduleOnRN(settle, packing.createSerializableArray([value])),
    getStaticFeatureFlag: () => false,
    setDynamicFeatureFlag() {},
  };

  const appSide = {
    ...bothSides,
    /** The package's own code for opening parcels, as triples of code, place and source map. */
    loadUnpackers(...parts) {
      for (let at = 0; at < parts.length; at += 3) runInContext(`(${parts[at]}\n)()`, context);
    },
    registerCustomSerializable(determine, pack, unpack, type) {
      const registry = (drawing.__customSerializationRegistry ??= drawingThread.make.list([]));
      registry[type] = openFields({ determine, pack, unpack }, drawingThread);
    },
    scheduleOnUI: (jobs) => void clock.setTimeout(() => openAll(jobs).forEach((job) => draw(job)), 0),
    runOnUISync: runNow,
    runOnRuntimeSyncWithId: (_thread, job) => runNow(job),
    scheduleOnRuntimeWithId: (_thread, job) => runSoon(job),
    getUIRuntimeHolder: () => ({}),
    getUISchedulerHolder: () => ({}),
  };
  const openAll = (jobs) => open(jobs, drawingThread);

  /** Packs a value that a worklet hands back. `source` is the value itself, `fields` holds its packed parts. */
  function packOnDrawingThread(fields, source) {
    if (parcels.has(source)) return parcels.get(source);
    if (typeof source !== "function") return record(fields, false);
    return "__workletHash" in source ? worklet(fields) : stayingFunction(source, source.name);
  }

  const nothing = () => {};
  Object.assign(drawing, {
    globalThis: drawing,
    global: drawing,
    __RUNTIME_KIND: 2,
    __RUNTIME_NAME: "UI",
    _WORKLET: true,
    __workletsModuleProxy: { ...bothSides, createSerializableLEGACY: packOnDrawingThread },
    _createSerializableSynchronizable: (value) => value,
    _toString: String,
    _log: nothing,
    __nativeRequestAnimationFrame: (run) => clock.setTimeout(() => draw(() => run(clock.elapsed())), frameMs),
    _getAnimationTimestamp: clock.elapsed,
    _maybeFlushUIUpdatesQueue: nothing,
    _updateProps: nothing,
    _setGestureState: nothing,
    _dispatchCommand: nothing,
    _scrollTo: nothing,
    _notifyAboutProgress: nothing,
    _notifyAboutEnd: nothing,
    _obtainProp: () => "",
    _measure: () =>
      Object.assign(drawingThread.make.record(), { x: 0, y: 0, width: 393, height: 500, pageX: 0, pageY: 100 }),
  });
  for (const type of ["String", "Number", "Boolean", "BigInt", "Undefined", "Null", "Array", "HostObject"]) {
    drawing[`_createSerializable${type}`] = packing[`createSerializable${type}`];
  }

  return {
    installWorklets: () => void (app.__workletsModuleProxy = appSide),
    installReanimated() {
      const own = {
        getStaticFeatureFlag: () => false,
        registerEventHandler(job, eventName) {
          eventHandlers.set(++lastHandler, { job, eventName });
          return lastHandler;
        },
        unregisterEventHandler: (id) => void eventHandlers.delete(id),
      };
      // The rest concerns looks only.
      app.__reanimatedModuleProxy = new Proxy(own, { get: (_, name) => own[name] ?? nothing });
      return true;
    },

    /** What the phone tells the worklets: a touch, a scroll. */
    send(eventName, event) {
      const handlers = [...eventHandlers.values()].filter((handler) => handler.eventName.endsWith(eventName));
      for (const { job, eventName: fullName } of handlers) {
        const copy = Object.assign(drawingThread.make.record(), event, { eventName: fullName });
        draw(() => open(job, drawingThread)(clock.elapsed(), copy));
      }
      return handlers.length;
    },
  };
}

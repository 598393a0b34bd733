// The phone's drawn views. React makes them and asks for changes; a check finds texts in them and touches them.
import { insets, window } from "./nativeModules.mjs";

const textParents = ["RCTText", "RCTVirtualText", "AndroidTextInput"];

class ViewNode {
  // The sign by which worklets know an object of the native side.
  REANIMATED_MAGIC_KEY = true;
  children = [];

  constructor(fields) {
    Object.assign(this, fields);
  }
}

const copyOf = (node, changes) => new ViewNode({ ...node, ...changes });
const changed = (node, props) => ({ ...node.props, ...props });
const measured = (node, answer) => answer(0, 0, window.width, window.height, 0, 0);

const layout = ["topLayout", () => ({ layout: window })];

/** What a view tells as soon as it is drawn: the event, and its details out of the view's properties. */
const firstEvents = {
  RNCSafeAreaProvider: ["topInsetsChange", () => ({ insets, frame: window })],
  RCTModalHostView: ["topShow", () => ({})],
  RNCWebView: ["topLoadingFinish", ({ newSource }) => ({ url: newSource?.uri ?? "", title: "", loading: false })],
};

export function createViews({ intoApp, isLinked, onFault }) {
  let roots = [];
  let dispatch;
  const told = new Set();

  function* within(nodes) {
    for (const node of nodes) {
      yield node;
      yield* within(node.children);
    }
  }
  const textOf = (nodes) =>
    [...within(nodes)].flatMap(({ view, props }) => (view === "RCTRawText" ? props.text : [])).join("");
  const modals = () => [...within(roots)].filter(({ view }) => view === "RCTModalHostView");
  /** What can be touched: the topmost window, and in it the topmost screen of a stack and the tab that is chosen. */
  function* inFront(nodes = modals().length > 0 ? [modals().at(-1)] : roots) {
    for (const node of nodes) {
      if (node.props.activityState === 0) continue;
      yield node;
      yield* inFront(node.view === "RNSScreenStack" ? node.children.slice(-1) : node.children);
    }
  }

  const tell = (node, event, details = {}) => dispatch(node.instance, event, intoApp({ ...details, target: node.tag }));

  const own = {
    registerEventHandler: (handler) => void (dispatch = handler),
    createNode(tag, view, _root, props, instance) {
      if (!isLinked(view)) onFault(`no native view "${view}" in this build`);
      return new ViewNode({ tag, view, props: { ...props }, instance });
    },
    cloneNode: (node) => copyOf(node),
    cloneNodeWithNewChildren: (node, children = []) => copyOf(node, { children }),
    cloneNodeWithNewProps: (node, props) => copyOf(node, { props: changed(node, props) }),
    cloneNodeWithNewChildrenAndProps: (node, ...more) => {
      const [children, props] = more.length === 2 ? more : [[], more[0]];
      return copyOf(node, { children, props: changed(node, props) });
    },
    appendChild(parent, child) {
      if (child.view === "RCTRawText" && !textParents.includes(parent.view)) {
        onFault(`text outside a Text: "${child.props.text}"`);
      }
      parent.children.push(child);
      return parent;
    },
    createChildSet: () => [],
    appendChildToSet: (set, child) => void set.push(child),
    completeRoot: (_root, set) => void (roots = set),
    measure: measured,
    measureInWindow: measured,
    measureLayout: (node, _relative, _failed, answer) => measured(node, answer),
    getBoundingClientRect: () => [0, 0, window.width, window.height],
    findShadowNodeByTag_DEPRECATED: () => null,
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 32,
  };

  return {
    manager: new Proxy(own, { get: (_, name) => own[name] ?? (() => {}) }),

    /** New views say what a phone's views say once they stand. Gives whether there were any. */
    tellFirstEvents() {
      const before = told.size;
      for (const node of within(roots)) {
        if (told.has(node.tag)) continue;
        told.add(node.tag);
        for (const [event, details] of [node.props.onLayout && layout, firstEvents[node.view]].filter(Boolean)) {
          tell(node, event, details(node.props));
        }
      }
      return told.size > before;
    },

    label: (node) => node.props.accessibilityLabel ?? textOf([node]),
    /** Where a view stands among the app's components, by name. All rows of a list stand in the same place. */
    placeOf(node) {
      const place = [];
      for (let fiber = node.instance; fiber; fiber = fiber.return) {
        if (typeof fiber.type === "function") place.push(fiber.type.name);
      }
      return place.join(" ");
    },
    has: (testID) => [...within(roots)].some(({ props }) => props.testID === testID),
    /** What takes a press. */
    pressables: () => [...inFront()].filter(({ props }) => props.onClick && !props.accessibilityState?.disabled),
    press: (node) => tell(node, "topClick"),
    modals,
    /** The back button belongs to a modal window while one is open. */
    closeModal: () => tell(modals().at(-1), "topRequestClose"),
    /** React's own record of the first such view. */
    instanceOf: (view) => [...within(roots)].find((node) => node.view === view)?.instance,
  };
}

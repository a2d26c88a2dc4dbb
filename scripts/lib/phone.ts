// Runs the code of a finished app without Android. Minimal fakes replace the native modules, and the rendered views are
// recorded.
import { randomUUID } from "node:crypto";
import { createContext, runInContext } from "node:vm";

type Module = Record<string | symbol, unknown>;

/**
 * Physical pixels. Divided by the scale of 3, they give the 360 × 800 that the layout events and
 * measurements below report.
 */
const size = { width: 1080, height: 2400, scale: 3, fontScale: 1 };

/** Native modules whose results the app reads. All other modules accept any call and return nothing. */
const modules: Record<string, Module> = {
  AccessibilityInfo: { isTouchExplorationEnabled: (tell: (isOn: boolean) => void) => tell(false) },
  AppState: { initialAppState: "active", getCurrentAppState: () => undefined },
  Appearance: { getColorScheme: () => "light" },
  DeviceInfo: { Dimensions: { windowPhysicalPixels: size, screenPhysicalPixels: size } },
  NativeIdleCallbacksCxx: { requestIdleCallback: (run: () => void) => setTimeout(run) },
  NativeMicrotasksCxx: { queueMicrotask },
  NativeReactNativeFeatureFlagsCxx: new Proxy({}, { get: () => () => false }),
  NativeRNFBTurboApp: {
    NATIVE_FIREBASE_APPS: [{ appConfig: { name: "[DEFAULT]" }, options: {} }],
    FIREBASE_RAW_JSON: "{}",
  },
  NativeRNFBTurboMessaging: { getToken: async () => "token" },
  PlatformConstants: { reactNativeVersion: { major: 0, minor: 0, patch: 0 }, Version: 36, Release: "16" },
  RNCSafeAreaContext: {
    initialWindowMetrics: {
      insets: { top: 24, left: 0, right: 0, bottom: 24 },
      frame: { x: 0, y: 0, width: 360, height: 800 },
    },
  },
  RNCNetInfo: { getCurrentState: async () => ({ type: "wifi", isConnected: true, details: {} }) },
  SourceCode: { scriptURL: "assets://index.android.bundle" },
};
/**
 * The registry returns undefined for these names, so the app finds no such module instead of a
 * fake one.
 */
const absent = /^(ExpoGo|EXDevLauncher|NativePerformanceCxx|NativeUnimoduleProxy|NativeAnimatedTurboModule)$/;

/**
 * Tells from a method's name whether the caller probably expects an answer. Both `getToken` and
 * `saveAsync` match, `setColor` doesn't.
 */
const isQuestion = (name: string) => /^(get|is|has|check)|Async$/.test(name);

/**
 * Wraps the known members in a proxy that invents a method for any other name. Invented questions
 * resolve to null, and other calls return undefined.
 */
function createModule(known: Module = {}): Module {
  return new Proxy(known, {
    get(_, name) {
      // An invented `then` would make the module look like a promise, and awaiting it would never
      // end.
      if (name in known || typeof name === "symbol" || name === "then") return known[name];
      // Constants are the known members themselves, so one entry in `modules` serves both ways of
      // reading them.
      if (name === "getConstants") return () => known;
      if (name === "addListener") return () => ({ remove: () => undefined });
      return () => (isQuestion(name) ? Promise.resolve(null) : undefined);
    },
  });
}

/**
 * Returns a function that creates each native module when it is first requested by name. Modules in `whole` are used as
 * they are; all others accept any method call.
 */
function createRegistry(known: Record<string, Module>, whole: Record<string, Module> = {}) {
  // A copy, so that modules created later are not added to the caller's object.
  const made = { ...whole };
  return (name: string): Module | undefined => {
    if (absent.test(name)) return undefined;
    // Later requests for the same name get the same object, so state inside a module is kept.
    made[name] ??= createModule(known[name]);
    return made[name];
  };
}

/**
 * Base class for Expo's native objects. Listeners are accepted but never called.
 */
class Shared {
  addListener = () => ({ remove: () => undefined });
  removeAllListeners() {}
  emit() {}
}

/** Simulates the phone's network. `lead` can redirect each request to another address. */
function createNetwork(lead: (address: string) => string) {
  // The app holds this object before the reply exists. Until `start` has finished, the status is
  // undefined and the list of headers is empty.
  class NativeResponse extends Shared {
    reply?: Response;
    get status() {
      return this.reply?.status;
    }
    get _rawHeaders() {
      return [...(this.reply?.headers ?? [])];
    }
    text = () => this.reply?.text();
    arrayBuffer = () => this.reply?.arrayBuffer();
  }
  class NativeRequest extends Shared {
    constructor(private response: NativeResponse) {
      super();
    }
    /**
     * Fills the response that was passed to the constructor. A failed `fetch` rejects this promise
     * and leaves the response without a reply.
     */
    async start(address: string, init: RequestInit, body: Uint8Array<ArrayBuffer> | null) {
      this.response.reply = await fetch(lead(address), { ...init, body });
    }
    /**
     * Does nothing, so a request that has started runs to its end.
     */
    cancel() {}
  }
  return { NativeRequest, NativeResponse };
}

/** Simulates the phone's key-value store in memory. */
function createStore() {
  const values = new Map<string, unknown>();
  // One function serves all three typed getters. It doesn't check types: a stored number is also
  // returned by `getString`.
  const get = (key: string) => values.get(key);
  return createModule({
    set: (key: string, value: unknown) => void values.set(key, value),
    getString: get,
    getNumber: get,
    getBoolean: get,
    contains: (key: string) => values.has(key),
    remove: (key: string) => values.delete(key),
    getAllKeys: () => [...values.keys()],
    clearAll: () => values.clear(),
  });
}

/**
 * A node of the view tree. React gets these objects back from `createNode` and passes them to the
 * renderer's other methods.
 */
interface Shape {
  tag: number;
  kind: string;
  /** React's handle for this view, which events are dispatched to. */
  handle: object;
  props: { text?: string; onLayout?: boolean; source?: { uri?: string }[] };
  children: Shape[];
}

/**
 * Text is stored in raw text nodes at the ends of the tree, so the other nodes just join what
 * their children contain.
 */
const textOf = ({ kind, props, children }: Shape): string =>
  kind === "RCTRawText" ? (props.text ?? "") : children.map(textOf).join("");
/**
 * Stops at the outermost text view. "Hello " with a nested "Ann" therefore gives one entry, "Hello
 * Ann", not two.
 */
const textsIn = (shape: Shape): string[] =>
  shape.kind === "RCTText" ? [textOf(shape)] : shape.children.flatMap(textsIn);

const picturesIn = ({ kind, props, children }: Shape): (string | undefined)[] =>
  kind === "RCTImageView" ? (props.source ?? []).map(({ uri }) => uri) : children.flatMap(picturesIn);

type Tell = (handle: object, event: string, payload: object) => void;

/**
 * Simulates React Native's renderer (Fabric). Each view with `onLayout` gets a layout event, because some components
 * render their content only after they know their size.
 */
function createRenderer() {
  // The tree of the latest commit. It is replaced as a whole, so it must be read again after each
  // update.
  let screen: Shape[] = [];
  let tell: Tell = () => undefined;
  // Clones keep their tag, so a view gets its layout event once, however often it is rendered
  // again. Otherwise an event that causes an update could cause the next event without end.
  const told = new Set<number>();
  const tellSizes = ({ tag, handle, props, children }: Shape) => {
    if (props.onLayout && !told.has(tag)) {
      told.add(tag);
      // The event waits until the current commit is over. The handler is the one registered at
      // this moment, so React must have registered it before the first commit.
      setImmediate(tell, handle, "topLayout", { layout: { x: 0, y: 0, width: 360, height: 800 } });
    }
    children.forEach(tellSizes);
  };
  // React changes a view by cloning it. New props are laid over the old ones, and the list of
  // children is copied, so that appending to the clone leaves the earlier tree as it was.
  const copy = (shape: Shape, children: Shape[], props = {}): Shape => ({
    ...shape,
    props: { ...shape.props, ...props },
    children: [...children],
  });
  const renderer = createModule({
    createNode: (tag: number, kind: string, _root: number, props: object | null, handle: object): Shape => ({
      ...{ tag, kind, handle, props: props ?? {} },
      children: [],
    }),
    registerEventHandler: (handler: Tell) => {
      tell = handler;
    },
    cloneNode: (shape: Shape) => copy(shape, shape.children),
    cloneNodeWithNewProps: (shape: Shape, props: object) => copy(shape, shape.children, props),
    cloneNodeWithNewChildren: (shape: Shape, children: Shape[] = []) => copy(shape, children),
    // React may pass children and props, or props alone. With props alone the clone starts empty,
    // and children are appended afterwards.
    cloneNodeWithNewChildrenAndProps: (shape: Shape, ...rest: [Shape[], object] | [object]) =>
      rest.length === 2 ? copy(shape, rest[0], rest[1]) : copy(shape, [], rest[0]),
    createChildSet: () => [],
    // `push` returns the new length, which is at least 1, so the result is the parent.
    appendChild: (parent: Shape, child: Shape) => parent.children.push(child) && parent,
    appendChildToSet: (set: Shape[], child: Shape) => void set.push(child),
    // Ends a commit: the finished set becomes the screen, and views that are new in it are told
    // their size.
    completeRoot: (_root: number, set: Shape[]) => {
      screen = set;
      screen.forEach(tellSizes);
    },
    measure: (_: Shape, answer: (...sizes: number[]) => void) => answer(0, 0, 360, 800, 0, 0),
    measureInWindow: (_: Shape, answer: (...sizes: number[]) => void) => answer(0, 0, 360, 800),
    unstable_DefaultEventPriority: 16,
    // Equals the default priority above, so React treats every event alike.
    unstable_getCurrentEventPriority: () => 16,
  });
  return { renderer, texts: () => screen.flatMap(textsIn), pictures: () => screen.flatMap(picturesIn) };
}

/**
 * A scheduled task. A run may return a function that continues it; undefined means that it is
 * finished or cancelled.
 */
interface Work {
  run?: (isLate: boolean) => Work["run"];
}

/** Replaces React's scheduler. Runs one task after the other, and lets other events run between two tasks. */
const scheduler = {
  unstable_ImmediatePriority: 1,
  unstable_UserBlockingPriority: 2,
  unstable_NormalPriority: 3,
  unstable_LowPriority: 4,
  unstable_IdlePriority: 5,
  unstable_now: () => performance.now(),
  unstable_getCurrentPriorityLevel: () => 3,
  unstable_requestPaint: () => undefined,
  // React is never asked to pause, so it can finish a render in one go.
  unstable_shouldYield: () => false,
  // Ignores the priority, so tasks start in the order in which they were scheduled. A continuation
  // goes to the back of the queue.
  unstable_scheduleCallback: (_priority: number, run: Work["run"]) => {
    const work: Work = { run };
    const goOn = () => {
      work.run = work.run?.(false);
      if (work.run) setImmediate(goOn);
    };
    setImmediate(goOn);
    return work;
  },
  // The queued call still happens, but finds nothing to run.
  unstable_cancelCallback: (work: Work) => {
    work.run = undefined;
  },
};

/**
 * After an update of the app's code, `expo-updates` maps the app's built-in pictures to addresses like these. Image
 * views can't open such addresses, so `check-start.ts` checks that the app doesn't use them.
 */
const localAssets = new Proxy(
  {},
  { has: () => true, get: (_, hash) => `file:///android_res/drawable/${String(hash)}.png` },
);

interface AppRegistry {
  runApplication(name: string, parameters: object): void;
  startHeadlessTask(id: number, name: string, data: object): void;
}

/**
 * Builds a fake phone and runs the app's code in it at once. Nothing is rendered until `open` is
 * called, and results then appear over later turns of the event loop, so callers must wait before
 * they read `texts` or `pictures`.
 */
export function startPhone(code: string, lead: (address: string) => string) {
  const faults: string[] = [];
  const { renderer, texts, pictures } = createRenderer();
  // Modules that the app offers to the native side, stored as functions that return them on
  // request.
  const callable: Record<string, () => unknown> = {};
  const find = createRegistry({
    ...modules,
    ExceptionsManager: { reportException: ({ message }: { message: string }) => void faults.push(message) },
  });
  const permission = async () => ({ status: "granted", granted: true, canAskAgain: true });
  const findExpo = createRegistry(
    { ExpoNotificationPermissionsModule: { getPermissionsAsync: permission } },
    {
      ExpoFetchModule: createNetwork(lead),
      ExpoUpdates: { addListener: () => undefined, isEnabled: true, localAssets },
      ExponentConstants: { manifest: "{}" },
      NativeModulesProxy: {},
    },
  );
  const store = createModule({ createMMKV: createStore });
  // Questions are answered with false here, not with a promise. Other calls return an object
  // marked as a serializable reference.
  const animations = new Proxy(
    {},
    { get: (_, name) => () => !isQuestion(String(name)) && { __serializableRef: true } },
  );
  // Turns a lookup function into an object, for code that reads modules as properties.
  const byName = (get: typeof find) =>
    new Proxy({}, { get: (_, name) => (typeof name === "string" ? get(name) : undefined) });

  const phone = {
    ...{ setTimeout, clearTimeout, setInterval, clearInterval, setImmediate, queueMicrotask },
    ...{ performance, TextEncoder, nativeLoggingHook: () => undefined },
    console: createModule(),
    // Draws about 60 times a second. The handle is a timer, so `clearTimeout` can cancel it.
    requestAnimationFrame: (draw: () => void) => setTimeout(draw, 16),
    cancelAnimationFrame: clearTimeout,
    HermesInternal: createModule(),
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, get: () => unknown) => {
      callable[name] = get;
    },
    nativeFabricUIManager: renderer,
    nativeRuntimeScheduler: scheduler,
    nativeModuleProxy: byName(find),
    __turboModuleProxy: find,
    NitroModulesProxy: createModule({
      version: require("nitro-core/package.json").version,
      // The factory is shared, but each `createMMKV` call returns a new, empty store.
      createHybridObject: (name: string) => (name === "MMKVFactory" ? store : createModule()),
      box: (value: unknown) => ({ unbox: () => value }),
      isHybridObject: () => false,
    }),
    __RUNTIME_KIND: 1,
    __workletsModuleProxy: animations,
    __reanimatedModuleProxy: animations,
    expo: {
      ...{ EventEmitter: Shared, NativeModule: Shared, SharedObject: Shared, SharedRef: Shared },
      modules: byName(findExpo),
      uuidv4: randomUUID,
      getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    },
  };
  // The phone becomes the global object of a separate context. Besides the language's built-ins,
  // the code sees just these names, so Node's `require` and `process` are undefined there.
  runInContext(code, createContext(Object.assign(phone, { global: phone })));
  // Looked up at each call, because the app registers this module while its code runs.
  const app = () => callable.AppRegistry() as AppRegistry;
  return {
    /** Errors that the app has reported. */
    faults,
    texts,
    /** The addresses of all pictures on the screen. */
    pictures,
    open: () => app().runApplication("main", { rootTag: 1, initialProps: {}, fabric: true }),
    /** Runs a headless task, for which Android starts the app without any screen. */
    runTask: (name: string, data: object) => app().startHeadlessTask(1, name, data),
  };
}

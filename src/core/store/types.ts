// Every store bundle adds its names to these five interfaces. Store bundles and screens can then use each
// other's selectors and action creators by name, without an import, and a misspelt name fails the type check.
declare global {
  /** The state of each store bundle, by its name. */
  interface StoreStates {
    appTime: number;
    /**
     * Increases whenever somebody signs in or out. Responses to requests that were sent under an older number
     * are dropped.
     */
    learnerSession: number;
  }
  /** The return type of each selector. */
  interface StoreSelectors {
    selectAppTime: number;
  }
  /** The signature of each action creator. */
  interface StoreActions {}
  /** The data of each action, by its type. */
  interface StoreMessages {
    /** Dispatched when further store bundles have joined. */
    BUNDLES_JOINED: Bare;
    /** Dispatched after a period without actions, for example so that stale data is fetched again. */
    APP_IDLE: Bare;
  }
  /** Services that store bundles provide to all action creators. */
  interface StoreServices {}
}

export type ActionType = keyof StoreMessages;

/** An action with its type and data. `Action<typeof CHANGED>` is the action of one type. */
export type Action<Type extends ActionType = ActionType> = {
  [One in Type]: {
    type: One;
    /** True in the action for a failed request if the server couldn't be reached or is broken. */
    isUnanswered?: boolean;
    /** True for a response that replaces a cached one. */
    isNewer?: boolean;
  } & StoreMessages[One];
}[Type];

/** The data of an action that consists only of its type. */
export type Bare = Record<never, never>;

/** Reducers by action type. */
export type Changes<State, Result = State, Type extends ActionType = ActionType> = {
  readonly [One in Type]?: (state: State, action: Action<One>) => Result;
};

export type SelectorName = keyof StoreSelectors;
export type ActionName = keyof StoreActions;

export type Selector<Value> = (state: StoreStates) => Value;

/**
 * A selector that combines other selectors, which are given by name or as functions. Names are resolved when the store
 * is composed.
 */
export interface ComposedSelector<Value> {
  inputs: readonly (SelectorName | Selector<unknown>)[];
  combine: (...values: never[]) => Value;
}

export type AppStore = {
  getState: () => StoreStates;
  dispatch: Dispatch;
  /**
   * Dispatches the action for a response. Requests that the action triggers are sent before the views render, and
   * responses that arrive together lead to one render. The promise resolves when the views have been notified.
   */
  receive: (action: Action) => Promise<void> | undefined;
  /** Notifies the listener of state changes. Changes made by `receive` are batched. */
  subscribe: (listener: () => void) => () => void;
  /** Adds store bundles that the first screen doesn't need. Those that have already joined are ignored. */
  join: (bundles: readonly Bundle[]) => void;
} & { [Name in SelectorName]: () => StoreSelectors[Name] } & StoreActions;

export type Thunk<Result> = (context: ActionContext) => Result;

export interface Dispatch {
  <Result>(thunk: Thunk<Result>): Result;
  (action: Action): Action;
}

export type ActionContext = StoreServices & {
  dispatch: Dispatch;
  getState: () => StoreStates;
  store: AppStore;
};

/** The return value of a reactor: the name and the arguments of the action creator to call. */
export type Reaction = {
  [Name in ActionName]: StoreActions[Name] extends (...args: infer Args) => unknown
    ? { actionCreator: Name; args?: Args }
    : never;
}[ActionName];

export interface PersistItem {
  key: string;
  value?: unknown;
}

export type Middleware = (
  store: AppStore,
) => (next: (action: Action) => unknown) => (action: Action) => unknown;

// biome-ignore lint/suspicious/noExplicitAny: only the bundle itself knows the type of its state
type Any = any;

/**
 * Which state and storage keys belong to the learner: "all" means the whole state and all storage keys that
 * start with the store bundle's name and a colon. Otherwise, only the listed members and keys belong to the
 * learner. `key*` stands for all keys that start with `key`.
 */
export type LearnerState = "all" | { members: readonly string[]; stored: readonly string[] };

interface BundleCore {
  name: string;
  getReducer?: () => (state: Any, action: Action) => Any;
  /** The learner's part of the state. It is reset when the learner's session ends or another learner signs in. */
  learnerState?: LearnerState;
  /** Returns the current learner's id. Only the store bundle with the sign-in state has this function. */
  getLearner?: (state: Any) => unknown;
  init?: (store: AppStore) => void;
  getExtraArgs?: (store: AppStore) => Partial<StoreServices>;
  getMiddleware?: (composition: { rawBundles: readonly Bundle[] }) => Middleware;
  persistActions?: readonly ActionType[];
  persistVersion?: number;
  persistFunc?: (name: string, state: Any, action: Action) => PersistItem[] | Promise<PersistItem[]>;
}

type SelectorMembers = {
  [Name in SelectorName]?: Selector<StoreSelectors[Name]> | ComposedSelector<StoreSelectors[Name]>;
};

type ActionMembers = {
  [Name in ActionName]?: StoreActions[Name] extends (...args: infer Args) => infer Result
    ? (...args: Args) => Thunk<Result>
    : never;
};

interface ReactorMembers {
  [reactor: `react${string}`]: Selector<Reaction | undefined> | ComposedSelector<Reaction | undefined>;
}

export type Bundle = BundleCore & SelectorMembers & ActionMembers & ReactorMembers;

/** Resolves to undefined if the server has accepted the request, otherwise to the message for the learner. */
export type Sent = Promise<{ message: string } | undefined>;

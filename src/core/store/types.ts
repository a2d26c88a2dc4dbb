// Every bundle adds its own names to these five records, so that bundles and screens can name each other's
// selectors and action creators without importing each other, and a misspelt name fails the type check.
declare global {
  /** Bundle key to the state it keeps. */
  interface StoreStates {
    appTime: number;
    /** Counts the learners who came and went; what was begun for one of them ends with their number. */
    learnerSession: number;
  }
  /** Selector name to the value it gives. */
  interface StoreSelectors {
    selectAppTime: number;
  }
  /** Action creator name to its call. */
  interface StoreActions {}
  /** Action type to what its action brings. */
  interface StoreMessages {
    /** There are more bundles now. */
    BUNDLES_JOINED: Bare;
    /** No action has been dispatched for a while. Reactors that wait for the clock run again. */
    APP_IDLE: Bare;
  }
  /** What bundles lend to every action creator. */
  interface StoreServices {}
}

export type ActionType = keyof StoreMessages;

/** What happened, with all that belongs to it; `Action<typeof CHANGED>` is that of one type. */
export type Action<Type extends ActionType = ActionType> = {
  [One in Type]: {
    type: One;
    /** A request failed for want of an answer. */
    isUnanswered?: boolean;
  } & StoreMessages[One];
}[Type];

/** What the store is told by the type alone. */
export type Bare = Record<never, never>;

/** What actions make of a state, by their types. */
export type Changes<State, Result = State, Type extends ActionType = ActionType> = {
  readonly [One in Type]?: (state: State, action: Action<One>) => Result;
};

export type SelectorName = keyof StoreSelectors;
export type ActionName = keyof StoreActions;

export type Selector<Value> = (state: StoreStates) => Value;

/** A selector over others, named or given; it is bound to them when the store is composed. */
export interface ComposedSelector<Value> {
  inputs: readonly (SelectorName | Selector<unknown>)[];
  combine: (...values: never[]) => Value;
}

export type AppStore = {
  getState: () => StoreStates;
  dispatch: Dispatch;
  /**
   * Takes what the platform answered. What else is to be asked for is on its way before anything is drawn, and views are
   * drawn once for all answers that came together. The promise settles when they know.
   */
  receive: (action: Action) => Promise<void> | undefined;
  /** Tells of changes, and of those that `receive` made a moment later. */
  subscribe: (listener: () => void) => () => void;
  /** Adds bundles that are not needed for the first screen. Those that are there already change nothing. */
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

/** What a reactor answers to have an action creator called. */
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

// biome-ignore lint/suspicious/noExplicitAny: a bundle's state is its own affair
type Any = any;

/** "all" with everything stored under `name:`, or the members and storage keys (`key*` for all that begin so). */
export type LearnerState = "all" | { members: readonly string[]; stored: readonly string[] };

interface BundleCore {
  name: string;
  getReducer?: () => (state: Any, action: Action) => Any;
  /** Which part of the state is the learner's. It starts afresh when they leave or somebody else signs in. */
  learnerState?: LearnerState;
  /** For the one bundle that knows who uses the app: reads it from that bundle's state. */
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

/** How sending ends: in nothing once the server has it, else in what the learner should know. */
export type Sent = Promise<{ message: string } | undefined>;

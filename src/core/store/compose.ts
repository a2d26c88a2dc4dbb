import {
  applyMiddleware,
  legacy_createStore as createStore,
  type Middleware as ReduxMiddleware,
} from "redux";
import { createDrawing } from "./drawing";
import { createReactions, type ReactionOptions } from "./reactions";
import { BUNDLES_JOINED, rootReducer } from "./rootReducer";
import { type Bound, bindSelectors } from "./selectors";
import type {
  Action,
  ActionContext,
  ActionType,
  AppStore,
  Bundle,
  ComposedSelector,
  Selector,
  SelectorName,
  Thunk,
} from "./types";

type Member = Selector<unknown> | ComposedSelector<unknown>;
type Creator = (...args: unknown[]) => Thunk<unknown>;

interface StoreOptions extends ReactionOptions {
  /**
   * Selectors that the first store bundles use, but that later store bundles define. Until the later ones
   * have joined, the selectors return undefined.
   */
  awaited?: readonly SelectorName[];
  /** Types of actions that are recorded until all store bundles have joined, and replayed for late ones. */
  retold?: readonly ActionType[];
  /**
   * Runs a callback when all responses that have already arrived are processed. Without this option, views
   * are notified after each response.
   */
  afterAnswers?: (run: () => void) => void;
}

/** Creates the first state of a late store bundle by replaying the actions that it missed. */
const withPast = ({ getReducer, ...bundle }: Bundle, missed: readonly Action[]): Bundle =>
  getReducer
    ? {
        ...bundle,
        getReducer: () => {
          const reduce = getReducer();
          return (state, action) =>
            state === undefined ? [...missed, action].reduce(reduce, state) : reduce(state, action);
        },
      }
    : bundle;

/** Creates the store. Throws if a name is defined twice, or if a selector refers to an unknown selector. */
export function composeStore(first: readonly Bundle[], options: StoreOptions = {}): AppStore {
  const bundles = [...first];
  const store = {} as AppStore;
  const context = {} as ActionContext;
  const reactors: [string, Bound][] = [];
  const missed: Action[] = [];
  let isComplete = false;
  let areAwaited = false;
  let selectors: ReadonlyMap<string, Bound>;

  const thunks: ReduxMiddleware = () => (next) => (action) => {
    if (typeof action === "function") return action(context);
    if (!isComplete && options.retold?.includes((action as Action).type)) missed.push(action as Action);
    return next(action);
  };
  const middlewares = bundles.flatMap((bundle) => bundle.getMiddleware?.({ rawBundles: bundles }) ?? []);
  const enhancer = applyMiddleware(
    thunks,
    ...middlewares.map((middleware): ReduxMiddleware => {
      // The store object is still empty here. Its members are set before the first action is dispatched.
      const attached = middleware(store);
      return () => (next) =>
        attached(next as (action: Action) => unknown) as ReturnType<ReturnType<ReduxMiddleware>>;
    }),
  );
  const base = createStore(rootReducer(bundles), enhancer);
  const { getState, dispatch } = base;

  const bindMembers = () => {
    const sources = members<Member>(bundles, "select");
    const lacking = options.awaited?.filter((name) => !sources.has(name)) ?? [];
    for (const name of lacking) sources.set(name, () => undefined);
    areAwaited = lacking.length > 0;
    const { bound, bind } = bindSelectors(sources);
    selectors = bound;
    // Views keep references to the store's selector functions. Each function is therefore created only once, and looks
    // up the current selector at each call.
    for (const name of bound.keys())
      Object.assign(store, {
        [name]: store[name as SelectorName] ?? (() => selectors.get(name)?.(getState() as never)),
      });
    for (const [name, create] of members<Creator>(bundles, "do"))
      Object.assign(store, { [name]: (...args: unknown[]) => dispatch(create(...args) as never) });
    reactors.length = 0;
    for (const [name, source] of members<Member>(bundles, "react")) reactors.push([name, bind(name, source)]);
  };
  const begin = (added: readonly Bundle[]) => {
    for (const bundle of added) Object.assign(context, bundle.getExtraArgs?.(store));
    return () => {
      for (const bundle of added) bundle.init?.(store);
    };
  };
  const join = (more: readonly Bundle[]) => {
    const past = [...missed];
    const added = more
      .filter(({ name }) => !bundles.some((bundle) => bundle.name === name))
      .map((bundle) => withPast(bundle, past));
    if (!added.length) return;
    const late = added.find(({ getMiddleware }) => getMiddleware);
    if (late) throw new Error(`${late.name} has a middleware, which has to be there from the start`);
    bundles.push(...added);
    bindMembers();
    base.replaceReducer(rootReducer(bundles));
    // The new store bundles have now replayed the actions that they missed. Without this line, they would
    // replay them again whenever their state is reset.
    past.length = 0;
    isComplete = !areAwaited;
    if (isComplete) missed.length = 0;
    const init = begin(added);
    dispatch({ type: BUNDLES_JOINED });
    init();
  };

  const { subscribe, drawTogether } = createDrawing(base, options.afterAnswers);
  const receive = (action: Action) =>
    drawTogether(() => {
      dispatch(action);
      reactNow();
    });

  Object.assign(store, { getState, dispatch, receive, subscribe, join });
  bindMembers();
  Object.assign(context, { dispatch, getState, store });
  const init = begin(bundles);
  const { onChange, reactNow } = createReactions(store, reactors, options);
  base.subscribe(onChange);
  init();
  return store;
}

function members<Kind>(bundles: readonly Bundle[], prefix: string): Map<string, Kind> {
  const found = new Map<string, Kind>();
  for (const bundle of bundles) {
    for (const [name, member] of Object.entries(bundle)) {
      if (!name.startsWith(prefix)) continue;
      if (found.has(name)) throw new Error(`Two bundles have a member ${name}, the second is ${bundle.name}`);
      found.set(name, member as Kind);
    }
  }
  return found;
}

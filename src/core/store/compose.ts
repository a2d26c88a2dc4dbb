import {
  applyMiddleware,
  legacy_createStore as createStore,
  type Middleware as ReduxMiddleware,
} from "redux";
import { createReactions, type ReactionOptions } from "./reactions";
import { rootReducer } from "./rootReducer";
import { bindSelectors } from "./selectors";
import type { Action, ActionContext, AppStore, Bundle, ComposedSelector, Selector, Thunk } from "./types";

type Member = Selector<unknown> | ComposedSelector<unknown>;
type Creator = (...args: unknown[]) => Thunk<unknown>;

/** Makes the one store of all bundles. Doubled and unknown names are mistakes that must not reach a learner. */
export function composeStore(bundles: readonly Bundle[], options: ReactionOptions = {}): AppStore {
  const selectors = members<Member>(bundles, "select");
  const creators = members<Creator>(bundles, "do");
  const reactors = members<Member>(bundles, "react");
  const { bound, bind } = bindSelectors(selectors);

  const store = {} as AppStore;
  const context = {} as ActionContext;
  const thunks: ReduxMiddleware = () => (next) => (action) =>
    typeof action === "function" ? action(context) : next(action);
  const middlewares = bundles.flatMap((bundle) => bundle.getMiddleware?.({ rawBundles: bundles }) ?? []);
  const enhancer = applyMiddleware(
    thunks,
    ...middlewares.map((middleware): ReduxMiddleware => {
      // A middleware sees the whole store, which is complete by the time that an action can arrive.
      const attached = middleware(store);
      return () => (next) =>
        attached(next as (action: Action) => unknown) as ReturnType<ReturnType<ReduxMiddleware>>;
    }),
  );
  const base = createStore(rootReducer(bundles), enhancer);

  Object.assign(store, { getState: base.getState, dispatch: base.dispatch, subscribe: base.subscribe });
  for (const [name, select] of bound)
    Object.assign(store, { [name]: () => select(base.getState() as unknown as StoreStates) });
  for (const [name, create] of creators) {
    Object.assign(store, { [name]: (...args: unknown[]) => base.dispatch(create(...args) as never) });
  }
  Object.assign(context, { dispatch: base.dispatch, getState: base.getState, store });
  for (const bundle of bundles) Object.assign(context, bundle.getExtraArgs?.(store));

  createReactions(
    store,
    [...reactors].map(([name, source]) => [name, bind(name, source)]),
    options,
  );
  for (const bundle of bundles) bundle.init?.(store);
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

import type { Action, Bundle } from "./types";

/** Dispatched when further store bundles have joined, so that middlewares can include them. */
export const BUNDLES_JOINED = "BUNDLES_JOINED";

type States = Record<string, unknown>;
type Part = Bundle & { getReducer: NonNullable<Bundle["getReducer"]> };

const hasState = (bundle: Bundle): bundle is Part => Boolean(bundle.getReducer);

/**
 * Creates a function that reads the current learner's id from the state of the store bundle that defines
 * `getLearner`. The function returns undefined if nobody is signed in.
 */
function learnerReader(bundles: readonly Bundle[]) {
  const knowing = bundles.find((bundle) => bundle.getLearner);
  return (state: States): unknown => knowing?.getLearner?.(state[knowing.name]) || undefined;
}

/** Resets the part of a store bundle's state that belongs to the learner. */
function withoutLearner({ learnerState }: Bundle, state: unknown, atRest: unknown): unknown {
  if (!learnerState) return state;
  if (learnerState === "all") return atRest;
  const fresh = learnerState.members.map((member) => [member, (atRest as States)[member]]);
  return { ...(state as States), ...Object.fromEntries(fresh) };
}

/**
 * Combines the reducers of all store bundles. Resets all per-learner state in the same dispatch that changes
 * the learner, so that no view can render one learner's data under another's name.
 */
export function rootReducer(bundles: readonly Bundle[]) {
  const parts = bundles.filter(hasState).map((bundle) => ({ bundle, reduce: bundle.getReducer() }));
  const names = parts.map(({ bundle }) => bundle.name);
  const double = names.find((name, index) => names.indexOf(name) !== index);
  if (double) throw new Error(`Two bundles keep their state under ${double}`);

  const learnerOf = learnerReader(bundles);
  const reduceAll = (state: States, action: Action): States =>
    Object.fromEntries(parts.map(({ bundle: { name }, reduce }) => [name, reduce(state[name], action)]));
  const endSession = (state: States): States =>
    Object.fromEntries(
      parts.map(({ bundle, reduce }) => [
        bundle.name,
        withoutLearner(
          bundle,
          state[bundle.name],
          bundle.learnerState && reduce(undefined, { type: BUNDLES_JOINED }),
        ),
      ]),
    );

  return (state: States | undefined, action: Action): States => {
    if (!state) return { ...reduceAll({}, action), learnerSession: 0 };
    const next = reduceAll(state, action);
    if (names.every((name) => next[name] === state[name])) return state;
    if (learnerOf(next) === learnerOf(state)) return { ...next, learnerSession: state.learnerSession };
    // The action is reduced again after the reset, so that the data it brings for the new learner is kept.
    return { ...reduceAll(endSession(state), action), learnerSession: Number(state.learnerSession) + 1 };
  };
}

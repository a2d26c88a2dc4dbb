import type { Action, Bundle } from "./types";

/** Tells the middlewares that there are more bundles now. */
export const BUNDLES_JOINED = "BUNDLES_JOINED";

type States = Record<string, unknown>;
type Part = Bundle & { getReducer: NonNullable<Bundle["getReducer"]> };

const hasState = (bundle: Bundle): bundle is Part => Boolean(bundle.getReducer);

/** Says who uses the app, in the words of the bundle that knows; undefined for nobody. */
function learnerReader(bundles: readonly Bundle[]) {
  const knowing = bundles.find((bundle) => bundle.getLearner);
  return (state: States): unknown => knowing?.getLearner?.(state[knowing.name]) || undefined;
}

/** What is left of a bundle's state when its learner has gone. */
function withoutLearner({ learnerState }: Bundle, state: unknown, atRest: unknown): unknown {
  if (!learnerState) return state;
  if (learnerState === "all") return atRest;
  const fresh = learnerState.members.map((member) => [member, (atRest as States)[member]]);
  return { ...(state as States), ...Object.fromEntries(fresh) };
}

/**
 * The states of all bundles in one. With the action that brings another learner or leaves nobody, what belonged to the
 * one before is gone: no view ever sees it beside the next one's name.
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
    // The bundles take the action anew: what a sign-in brings for the next learner has to stay.
    return { ...reduceAll(endSession(state), action), learnerSession: Number(state.learnerSession) + 1 };
  };
}

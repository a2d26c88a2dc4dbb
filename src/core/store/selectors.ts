/*
 * Turns selectors that refer to each other by name into plain functions of the store's state.
 * `createSelector` only records the inputs and the combining function. `bindSelectors` later looks
 * up the names and gives composed selectors two caches, one keyed by the state object and one by
 * the input values.
 */
import type { ComposedSelector, Selector, SelectorName } from "./types";

type Input = SelectorName | Selector<unknown>;
type ValueOf<I> = I extends SelectorName
  ? StoreSelectors[I]
  : I extends Selector<infer Value>
    ? Value
    : never;
type ValuesOf<Inputs extends readonly Input[]> = { [Index in keyof Inputs]: ValueOf<Inputs[Index]> };

/** Creates a memoized selector. Its last argument computes the value and runs again only when an input changes. */
export function createSelector<const Inputs extends readonly Input[], Value>(
  ...args: [...inputs: Inputs, combine: (...values: ValuesOf<Inputs>) => Value]
): ComposedSelector<Value> {
  return {
    inputs: args.slice(0, -1) as unknown as Inputs,
    combine: args[args.length - 1] as ComposedSelector<Value>["combine"],
  };
}

type Source = Selector<unknown> | ComposedSelector<unknown>;
export type Bound = Selector<unknown>;

/** Resolves the names by which selectors refer to each other. Each selector runs at most once per state. */
export function bindSelectors(sources: Map<string, Source>) {
  const bound = new Map<string, Bound>();

  const byName = (name: string, path: string[]): Bound => {
    const known = bound.get(name);
    if (known) return known;
    const source = sources.get(name);
    if (!source) throw new Error(`No bundle has the selector ${name}, which ${path.at(-1)} reads`);
    // A name enters `bound` only after its inputs are bound, so a circle would miss the cache
    // above and recurse without end. If a reads b and b reads a, the path is [a, b] when a comes
    // up again, and the message lists a, b, a.
    if (path.includes(name))
      throw new Error(`Selectors read each other in a circle: ${[...path, name].join(", ")}`);
    const selector = bind(source, [...path, name]);
    bound.set(name, selector);
    return selector;
  };

  const bind = (source: Source, path: string[]): Bound =>
    typeof source === "function"
      ? oncePerState(source)
      : oncePerState(
          combined(
            source.inputs.map((input) => (typeof input === "function" ? input : byName(input, path))),
            source.combine,
          ),
        );

  // Binding all sources up front makes a missing name or a circle throw here, not at the first
  // read.
  for (const name of sources.keys()) byName(name, []);
  return { bound, bind: (name: string, source: Source) => bind(source, [name]) };
}

function combined(inputs: Bound[], combine: ComposedSelector<unknown>["combine"]): Bound {
  let lastValues: unknown[] | undefined;
  let last: unknown;
  return (state) => {
    const values = inputs.map((input) => input(state));
    // Values are compared by identity, so an input that builds a new array or object on each run
    // makes `combine` run again.
    if (!lastValues || values.some((value, index) => !Object.is(value, lastValues?.[index]))) {
      last = combine(...(values as never[]));
      lastValues = values;
    }
    return last;
  };
}

function oncePerState(selector: Bound): Bound {
  let lastState: StoreStates | undefined;
  let last: unknown;
  return (state) => {
    // A state that was mutated in place would still return the old value, so changes must arrive
    // as a new state object.
    if (state !== lastState) {
      last = selector(state);
      lastState = state;
    }
    return last;
  };
}

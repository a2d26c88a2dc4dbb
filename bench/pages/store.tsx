/*
 * Measures whether a dispatch gets slower as a store holds more bundles. The app's full store and
 * a small one both contain the `cells` bundle, and 300 mounted views each read one of its numbers
 * through their own selector. A dispatch raises one number, so one view should draw again. Both
 * stores share the counter `drawn`, which works because `ratio` awaits each measurement before it
 * starts the next.
 */
import { memo } from "react";
import { flushSync } from "react-dom";
import { Text } from "react-native";
import { firstBundles } from "@/app/store/bundles";
import { laterBundles } from "@/app/store/laterBundles";
import {
  type AppStore,
  appTimeBundle,
  type Bundle,
  composeStore,
  StoreProvider,
  useStore,
} from "@/core/store";
import { ratio } from "./measure";
import { mount } from "./mount";

declare global {
  interface StoreMessages {
    "bench/add": { index: number };
  }
}

const VIEWS = 300;
const DISPATCHES = 200;
const indexes = Array.from({ length: VIEWS }, (_, index) => index);
type Cells = { benchCells: number[] };

/** A store bundle with one value for each view, so that each dispatch changes a single view. */
const cells = {
  name: "benchCells",
  // `with` returns a changed copy of the array, so the store sees a new state. For other actions
  // the reducer returns the same array, and nothing counts as changed.
  getReducer:
    () =>
    (state: number[] = indexes, action: { type: string; index: number }) =>
      action.type === "bench/add" ? state.with(action.index, state[action.index] + 1) : state,
  ...Object.fromEntries(
    indexes.map((index) => [`selectCell${index}`, (state: object) => (state as Cells).benchCells[index]]),
  ),
} as Bundle;

/**
 * Fillers bring the small store to 10 bundles. Their reducers return the state they get, so they
 * add calls but no changes.
 */
const few = [
  appTimeBundle,
  cells,
  ...Array.from({ length: 8 }, (_, index) => ({
    name: `few${index}`,
    getReducer:
      () =>
      (state: object = {}) =>
        state,
  })),
];

let drawn = 0;
const Cell = memo(({ index }: { index: number }) => {
  const name = `selectCell${index}`;
  // The value comes back under the selector's name without `select`: `selectCell7` gives `cell7`.
  // The cast is needed because these names are built at run time and the types don't know them.
  const values = useStore(name as "selectAppTime") as Record<string, unknown>;
  drawn++;
  return <Text>{String(values[`cell${index}`])}</Text>;
});

function open(bundles: Bundle[]) {
  const store = composeStore(bundles);
  const unmount = mount(
    <StoreProvider store={store}>
      {indexes.map((index) => (
        <Cell key={index} index={index} />
      ))}
    </StoreProvider>,
  );
  return { store, unmount };
}

const timed = (store: AppStore) => async () => {
  // Resetting the counter leaves out the draws of the first mount and of earlier rounds.
  drawn = 0;
  const start = performance.now();
  // `flushSync` makes React draw within the measured time and keeps it from merging several
  // dispatches into one draw. The 200 dispatches of a round reach views 0 to 199, each once.
  for (let count = 0; count < DISPATCHES; count++)
    flushSync(() => store.dispatch({ type: "bench/add", index: count % VIEWS }));
  const time = performance.now() - start;
  // Fewer draws would mean that updates got lost, and more that unrelated views were drawn too.
  // Either way the time would not be comparable.
  if (drawn !== DISPATCHES) throw new Error(`${DISPATCHES} values changed, but ${drawn} views were drawn`);
  return time;
};

/**
 * Compares the time of a dispatch in the app's full store with that in a store with 10 reducers. 300 views
 * subscribe to each store.
 */
export async function dispatchInApp() {
  const app = open([...[...firstBundles({}), ...laterBundles()], cells]);
  const small = open(few);
  const result = await ratio(timed(app.store), timed(small.store), 16);
  app.unmount();
  small.unmount();
  return result;
}

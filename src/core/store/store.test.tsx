/*
 * Checks the composed store from the outside: selectors and action creators called by name,
 * reactors, batched responses, rendering, and bundles that join late. Most tests build on
 * `counter`, a small bundle with two independent numbers, so that a change to one can prove that
 * readers of the other are left alone. The tests about reactors use fake timers and the batching
 * test collects the postponed work itself, which lets each of them decide when the store proceeds.
 */
import { act, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import {
  appTimeBundle,
  type Bare,
  type Bundle,
  composeStore,
  connect,
  createSelector,
  StoreProvider,
  useStore,
} from "./index";
import type { Reaction } from "./types";

/**
 * These declarations merge with the global store interfaces, so that `store.doTestAdd` and the
 * test actions pass the type check. They add nothing at run time; the bundles below must supply
 * the members.
 */
declare global {
  interface StoreStates {
    testCounter: { count: number; other: number };
  }
  interface StoreSelectors {
    selectTestCount: number;
    selectTestDouble: number;
    selectTestOther: number;
  }
  interface StoreActions {
    doTestAdd(by: number): number;
    doTestOther(): void;
  }
  interface StoreMessages {
    "test/add": { by: number };
    "test/other": Bare;
    "test/go": { to: string };
    "test/leave": Bare;
  }
}

/**
 * `extra` is spread last, so a test can add reactors or replace a member of the same name.
 */
const counter = (extra: Partial<Bundle> = {}): Bundle =>
  ({
    name: "testCounter",
    getReducer:
      () =>
      (state = { count: 0, other: 0 }, action) => {
        if (action.type === "test/add") return { ...state, count: state.count + action.by };
        return action.type === "test/other" ? { ...state, other: state.other + 1 } : state;
      },
    selectTestDouble: createSelector("selectTestCount", (count) => count * 2),
    selectTestCount: (state) => state.testCounter.count,
    selectTestOther: (state) => state.testCounter.other,
    doTestAdd:
      (by) =>
      ({ dispatch, store }) => {
        dispatch({ type: "test/add", by });
        // The state has already changed when `dispatch` returns, so this reads the new count.
        return store.selectTestCount();
      },
    doTestOther:
      () =>
      ({ dispatch }) => {
        dispatch({ type: "test/other" });
      },
    ...extra,
  }) as Bundle;

test("selectors find each other by name, and action creators return their result", () => {
  const store = composeStore([appTimeBundle, counter()]);
  expect(store.doTestAdd(3)).toBe(3);
  expect(store.selectTestDouble()).toBe(6);
});

// Each pattern is the name that the error must mention, so a failure for some other reason doesn't
// pass.
test.each([
  ["a duplicate name", [counter(), { name: "b", selectTestCount: () => 1 }], /selectTestCount/],
  ["a duplicate state key", [counter(), { name: "testCounter", getReducer: () => () => 1 }], /testCounter/],
  [
    "an unknown input",
    [{ name: "b", selectTestDouble: createSelector("selectTestCount", (n) => n) }],
    /selectTestCount/,
  ],
] as [string, Bundle[], RegExp][])("composing the store throws for %s", (_case, bundles, message) => {
  expect(() => composeStore(bundles)).toThrow(message);
});

test("reactors run until nothing is left to do, and one that throws does not stop the others", () => {
  // The fake timers come before the store is composed, so that timers started from then on obey
  // `advanceTimersByTime`.
  jest.useFakeTimers();
  const onError = jest.fn();
  const store = composeStore(
    [
      appTimeBundle,
      counter({
        reactBroken: () => {
          throw new Error("broken");
        },
        reactBelowThree: createSelector("selectTestCount", (count) =>
          count < 3 ? ({ actionCreator: "doTestAdd", args: [1] } as const) : undefined,
        ),
      }),
    ],
    { onError },
  );
  // The reactor adds 1 at the counts 0, 1 and 2. At 3 it returns undefined, which ends the chain.
  jest.advanceTimersByTime(100);
  expect(store.selectTestCount()).toBe(3);
  expect(onError).toHaveBeenCalled();
  const before = store.selectAppTime();
  // The test dispatches nothing in this period. `appTime` is set only when an action is reduced,
  // so a later time shows that the store dispatched one by itself.
  jest.advanceTimersByTime(10_100);
  expect(store.selectAppTime()).toBeGreaterThan(before);
  jest.useRealTimers();
});

test("a view renders again only when one of its values changes", () => {
  const store = composeStore([appTimeBundle, counter()]);
  const drawn = jest.fn();
  // The view gets the selector's value without the `select` prefix, as `testDouble`, while the
  // action creator keeps its full name.
  const View = connect(
    "selectTestDouble",
    "doTestAdd",
    ({ testDouble }: { testDouble: number; doTestAdd: unknown }) => {
      drawn();
      return <Text>{`double ${testDouble}`}</Text>;
    },
  );
  const Hooked = () => <Text>{`other ${useStore("selectTestOther").testOther}`}</Text>;
  render(
    <StoreProvider store={store}>
      <View />
      <Hooked />
    </StoreProvider>,
  );
  // Only `other` changes here. `Hooked` must show it, while the count of `drawn` stays at the 1
  // from the first render.
  act(() => store.doTestOther());
  expect(drawn).toHaveBeenCalledTimes(1);
  expect(screen.getByText("other 1")).toBeTruthy();
  // `void` drops the number that `doTestAdd` returns, so the callback gives `act` no result.
  act(() => void store.doTestAdd(2));
  expect(screen.getByText("double 4")).toBeTruthy();
});

test("responses that arrive together cause one render, after the requests that follow from them, and callers continue after it", async () => {
  const later: (() => void)[] = [];
  const seen: number[] = [];
  const satisfy = createSelector("selectTestCount", (count): Reaction | undefined =>
    count % 2 ? { actionCreator: "doTestAdd", args: [10] } : undefined,
  );
  // Postponed notifications are collected in `later` instead of being run, so the test can look at
  // the state before the listeners hear of it.
  const store = composeStore([counter({ reactTest: satisfy })], { afterAnswers: (run) => later.push(run) });
  store.subscribe(() => seen.push(store.selectTestCount()));
  const waited = Promise.all([
    store.receive({ type: "test/add", by: 2 }),
    store.receive({ type: "test/add", by: 1 }),
  ]).then(() => seen.push(-1));
  // The responses bring the count to 2 and then 3. As 3 is odd, the reactor adds 10, which makes
  // 13. All of this happens before the subscriber is called, so `seen` is still empty.
  expect([store.selectTestCount(), seen]).toEqual([13, []]);
  for (const run of later) run();
  expect(seen).toEqual([13]);
  // The callers' -1 must come after the 13, because their promises resolve only once the listeners
  // have been notified.
  await waited;
  // A change outside `receive` isn't batched, so the listener sees 14 at once.
  store.doTestAdd(1);
  expect(seen).toEqual([13, -1, 14]);
});

test("bundles that join later get the actions that they missed, until their state is reset", () => {
  const visits: Bundle = {
    name: "visits",
    learnerState: "all",
    getReducer:
      () =>
      (state = "nowhere", action) =>
        action.type === "test/go" ? action.to : state,
  };
  const session: Bundle = {
    name: "session",
    getReducer:
      () =>
      (state = 1, { type }) =>
        type === "test/leave" ? 0 : state,
    // The state is the learner's id itself. "test/leave" sets it to 0, which the root reducer
    // treats as nobody being signed in.
    getLearner: (learner: number) => learner,
  };
  // Only action types listed in `retold` are passed on to bundles that join later. Both visits
  // happen before `visits` exists, and the last one decides its state.
  const store = composeStore([session], { retold: ["test/go"] });
  for (const to of ["home", "lesson"]) store.dispatch({ type: "test/go", to });
  store.join([visits]);
  const place = () => (store.getState() as unknown as { visits: string }).visits;
  expect(place()).toBe("lesson");
  // The learner changes from 1 to none, so the root reducer resets `visits`, whose whole state
  // belongs to the learner, to its initial "nowhere".
  store.dispatch({ type: "test/leave" });
  expect(place()).toBe("nowhere");
});

test("selectors of bundles that join later work in views and reactors that existed before", () => {
  jest.useFakeTimers();
  const reader: Bundle = {
    name: "reader",
    selectTestDouble: createSelector("selectTestCount", (count) => (count ?? 10) * 2),
    reactBelowThree: createSelector("selectTestCount", (count) =>
      count < 3 ? ({ actionCreator: "doTestAdd", args: [1] } as const) : undefined,
    ),
  };
  // `awaited` allows an input that no bundle has yet. Until then its value is undefined: the view
  // falls back to 10 and shows 20, and the reactor stays idle because undefined < 3 is false.
  const store = composeStore([appTimeBundle, reader], { awaited: ["selectTestCount"] });
  const Hooked = () => <Text>{`double ${useStore("selectTestDouble").testDouble}`}</Text>;
  render(
    <StoreProvider store={store}>
      <Hooked />
    </StoreProvider>,
  );
  expect(screen.getByText("double 20")).toBeTruthy();
  // `reader` already has `selectTestDouble`, and two bundles with the same selector name would
  // throw.
  const { selectTestDouble, ...later } = counter();
  act(() => {
    store.join([later]);
    // Joining the same bundle again must have no effect.
    store.join([later]);
    jest.advanceTimersByTime(100);
  });
  // After the join the reactor counts from 0 to 3, and the mounted view follows with 3 * 2.
  expect(screen.getByText("double 6")).toBeTruthy();
  jest.useRealTimers();
});

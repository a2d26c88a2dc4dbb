/*
 * Composes real stores from the bundle lists and checks two rules for them: selectors keep
 * returning the identical value while nothing changes, and the early bundles already supply every
 * name that widgets and search use.
 */
import { searchNames } from "@/catalog/search/SearchUtils";
import { widgetNames } from "@/catalog/widgets/values";
import { composeStore } from "@/core/store";
import { awaitedSelectors, firstBundles } from "./bundles";
import { earlyBundles } from "./earlyBundles";
import { laterBundles } from "./laterBundles";

jest.mock("@/platform/network", () => {
  const state = { type: "none", isConnected: false };
  return { network: { getState: async () => state, subscribe: () => () => undefined } };
});

test("selectors return the same value until their inputs change", () => {
  jest.useFakeTimers();
  const store = composeStore([...firstBundles({}), ...laterBundles()], { mayReact: () => false });
  const selectors = Object.entries(store).filter(([name]) => name.startsWith("select"));
  const read = () => selectors.map(([, select]) => (select as () => unknown)());

  const before = read();
  // Moves the clock so that `APP_IDLE` brings a new app time, the one change that is expected.
  jest.advanceTimersByTime(1);
  store.dispatch({ type: "APP_IDLE" });
  // `Object.is` also reports a selector that builds an equal but new array or object on each call.
  const changed = read().flatMap((value, at) => (Object.is(value, before[at]) ? [] : selectors[at][0]));
  expect(changed).toEqual(["selectAppTime"]);
});

test("all selectors and actions of the widgets and the search exist before the later bundles join", () => {
  const store = composeStore(firstBundles({}), { awaited: awaitedSelectors, mayReact: () => false });
  store.join(earlyBundles());
  const lacking = [...widgetNames, ...searchNames].filter((name) => !(name in store));
  expect(lacking).toEqual([]);
});

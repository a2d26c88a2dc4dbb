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

test("every selector gives the same value until something changes that it reads", () => {
  jest.useFakeTimers();
  const store = composeStore([...firstBundles({}), ...laterBundles()], { mayReact: () => false });
  const selectors = Object.entries(store).filter(([name]) => name.startsWith("select"));
  const read = () => selectors.map(([, select]) => (select as () => unknown)());

  const before = read();
  jest.advanceTimersByTime(1);
  store.dispatch({ type: "APP_IDLE" });
  const changed = read().flatMap((value, at) => (Object.is(value, before[at]) ? [] : selectors[at][0]));
  expect(changed).toEqual(["selectAppTime"]);
});

test("the widgets and the search find all that they read before the other pages are there", () => {
  const store = composeStore(firstBundles({}), { awaited: awaitedSelectors, mayReact: () => false });
  store.join(earlyBundles());
  const lacking = [...widgetNames, ...searchNames].filter((name) => !(name in store));
  expect(lacking).toEqual([]);
});

/*
 * Drives pages wrapped by `navigator` and `navigationGate` through screen changes and checks which
 * text stays visible. `open` mounts a page on a fresh store; a test then dispatches visits with
 * `report` and passes new props with `draw`, so that the visible text tells whether the page was
 * re-rendered. Tests that control the transition have to replace `runAfter` before `open`, because
 * the gate calls it in its mount effect.
 */
import { act, render } from "@testing-library/react-native";
import { type ComponentType, type ReactNode, Suspense, startTransition, use, useLayoutEffect } from "react";
import { Text } from "react-native";
import { notifications, type RouteName } from "@/core/constants";
import { composeStore, StoreProvider, useStore } from "@/core/store";
import { interactions } from "@/platform/interactions";
import { navigationBundle } from "../navigationBundle";
import type { PageRoute } from "./inFront";
import { navigationGate } from "./navigationGate";
import { navigator } from "./wrappers";

const { NAVIGATION_CHANGED } = notifications;
const Page: ComponentType<{ text: string; route: PageRoute }> = ({ text }) => <Text>{text}</Text>;
/**
 * Without an argument the id is undefined, so the visit counts as current and only the screen name
 * can hold the page back.
 */
const visit = (navigationId?: number): PageRoute => ({ name: "store", params: { navigationId } });

beforeEach(() => jest.spyOn(console, "log").mockImplementation());
afterEach(() => jest.restoreAllMocks());

/**
 * One shared promise, because `use` needs the same promise in each render attempt. It never
 * settles, so `Late` stays suspended.
 */
const never = new Promise(() => undefined);

/** Renders a page. `before` is the store's current screen until the test calls `report`. */
async function open(Guarded: typeof Page, route: PageRoute, before?: RouteName, beside?: ReactNode) {
  const store = composeStore([navigationBundle()]);
  const report = (screen: RouteName, navigationId: number) =>
    act(async () => {
      store.dispatch({
        type: NAVIGATION_CHANGED,
        currentScreen: screen,
        prevScreen: null,
        navigationId,
        params: {},
      });
    });
  // Dispatched before rendering, because the gate decides in its first render whether it starts
  // ready. Without a current screen, the page would count as the app's first one.
  if (before)
    store.dispatch({
      type: NAVIGATION_CHANGED,
      currentScreen: before,
      prevScreen: null,
      navigationId: 0,
      params: {},
    });
  const Late = ({ isLate }: { isLate: boolean }) => (isLate ? use(never) : null) as null;
  const page = (text: string, isLate = false) => (
    <StoreProvider store={store}>
      <Suspense>
        <Guarded text={text} route={route} />
        {beside}
        <Late isLate={isLate} />
      </Suspense>
    </StoreProvider>
  );
  const view = await render(page("first"));
  const shown = () => ["first", "second", "third"].find((text) => view.queryByText(text));
  return {
    report,
    shown,
    draw: (text: string) => act(async () => view.rerender(page(text))),
    /** React renders the page, suspends because of a component beside it, and discards the result. */
    drawInVain: (text: string) =>
      act(async () => startTransition(() => void view.rerender(page(text, true)))),
  };
}

test("a page waits until the store reports its visit, and isn't re-rendered during a later visit", async () => {
  const app = await open(navigator(Page), visit(2));
  expect(app.shown()).toBeUndefined();
  await app.report("store", 2);
  expect(app.shown()).toBe("first");
  // The second text arrives while visit 3 is in front, so it shows only once visit 2 is reported
  // again.
  await app.report("home", 3);
  await app.draw("second");
  expect(app.shown()).toBe("first");
  await app.report("store", 2);
  expect(app.shown()).toBe("second");
});

test("a page without a navigation id is always rendered", async () => {
  const app = await open(navigator(Page), { name: "store" });
  expect(app.shown()).toBe("first");
});

test("the app's first page is rendered without waiting for a transition", async () => {
  const app = await open(navigationGate(Page), visit());
  expect(app.shown()).toBe("first");
});

test("a page is rendered after its transition, and re-rendered only while it is in front", async () => {
  let settle: () => void = () => undefined;
  // Keeps the task instead of running it, so that calling `settle` marks the end of the
  // transition. The gate's effect returns the result, so it has to be a cleanup function.
  jest.spyOn(interactions, "runAfter").mockImplementation((task) => {
    settle = task;
    return () => undefined;
  });
  const app = await open(navigationGate(Page, "store"), visit(), "home");
  await app.report("store", 1);
  expect(app.shown()).toBeUndefined();
  await act(async () => settle());
  expect(app.shown()).toBe("first");
  await app.report("home", 2);
  await app.draw("second");
  expect(app.shown()).toBe("first");
  await app.report("store", 3);
  expect(app.shown()).toBe("second");
});

test("a page that comes to the front is re-rendered after the tap was handled", async () => {
  const events: string[] = [];
  const Bar = () => {
    const { navigationCurrentScreen: screen } = useStore("selectNavigationCurrentScreen");
    useLayoutEffect(() => void events.push(`${screen} is answered`), [screen]);
    return null;
  };
  const Heavy: typeof Page = ({ text }) => {
    events.push("page is drawn");
    return <Text>{text}</Text>;
  };
  jest.spyOn(interactions, "runAfter").mockImplementation((task) => {
    task();
    return () => undefined;
  });
  const app = await open(navigationGate(Heavy, "store"), visit(), "home", <Bar />);
  // Drops the entry that `Bar` made for the home screen while mounting.
  events.length = 0;
  // The first render after the report still has the deferred value false, so the page is held
  // while `Bar` commits. The deferred render then releases the page.
  await app.report("store", 1);
  expect(events).toEqual(["store is answered", "page is drawn"]);
});

test.each([
  ["gate", navigationGate(Page)],
  ["navigator", navigator(Page)],
])("%s: a page in the background keeps its last committed content", async (_, Guarded) => {
  jest.spyOn(interactions, "runAfter").mockImplementation((task) => {
    task();
    return () => undefined;
  });
  const app = await open(Guarded, visit(1));
  await app.report("store", 1);
  // The second text is rendered but not committed. A wrapper that stored content during rendering
  // could show it afterwards. The third text is held back because home is in front.
  await app.drawInVain("second");
  await app.report("home", 2);
  await app.draw("third");
  expect(app.shown()).toBe("first");
});

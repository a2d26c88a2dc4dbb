/*
 * Checks the functions that describe a route change, and the component that tracks inactivity. The
 * tables pass plain navigation states and reports to pure functions. The last test renders the
 * component with fake timers, where `bundle` plays the store and `heard` collects the callbacks in
 * order.
 */
import { act, fireEvent, render } from "@testing-library/react-native";
import { Text } from "react-native";
import { type AppPhase, appState } from "@/platform/app-state";
import { MobileInActivityTrackerWrapperComponent } from "./MobileInActivityTrackerWrapperComponent";
import { getAllParams, isRepeat, type RouteTree } from "./routeReports";

const tabs: RouteTree = {
  index: 1,
  routes: [
    { name: "store", params: { a: 1 } },
    { name: "home", params: { a: 2 } },
  ],
};

beforeEach(() => jest.spyOn(console, "log").mockImplementation());

// In the first row "home" is not at the top level, so the search continues in the state of the
// active route. In the second, two routes share a name and the last one wins, which gives id 2.
test.each<[string, RouteTree | undefined, string, object]>([
  [
    "a tab",
    { index: 0, routes: [{ name: "dashboardRoot", params: { b: 1 }, state: tabs }] },
    "home",
    { a: 2 },
  ],
  [
    "the upper of two visits",
    { index: 1, routes: [1, 2].map((id) => ({ name: "courseDetails", params: { id } })) },
    "courseDetails",
    { id: 2 },
  ],
  ["a route without any", { routes: [{ name: "settings" }] }, "settings", {}],
  ["no state yet", undefined, "store", {}],
])("returns the parameters of the visible screen: %s", (_, state, target, params) => {
  expect(getAllParams(state, target)).toEqual(params);
});

type Tab = "home" | "store";
// From home to home is no real move, so only the parameters decide. Without parameters the number
// of names differs, 0 against 1, so it is no repeat. From home to store is a new move, whatever
// its parameters are.
test.each<[Tab, Tab, { navigationId?: number }, boolean]>([
  ["home", "home", { navigationId: 1 }, true],
  ["home", "home", { navigationId: 2 }, false],
  ["home", "home", {}, false],
  ["store", "home", { navigationId: 1 }, true],
  ["home", "store", { navigationId: 1 }, false],
])(
  "after store to home, a change from %s to %s with %j is a repeat: %s",
  (previousRouteName, currentRouteName, params, is) => {
    const last = {
      previousRouteName: "store",
      currentRouteName: "home",
      params: { navigationId: 1 },
    } as const;
    expect(isRepeat(last, { previousRouteName, currentRouteName, params })).toBe(is);
  },
);

test("the store is told when the learner becomes inactive or active, and regularly while they are active", async () => {
  jest.useFakeTimers();
  const bundle = { isUserActive: true, lastUserActivityCapturedTS: Date.now() };
  const heard: string[] = [];
  // Receives the component's listener, so that the test can change the app's phase itself.
  let turn: (phase: AppPhase) => void = () => undefined;
  jest.spyOn(appState, "subscribe").mockImplementation((listener) => {
    turn = listener;
    return () => heard.push("unsubscribed");
  });
  const view = await render(
    <MobileInActivityTrackerWrapperComponent
      getUserActivityBundleData={() => bundle}
      doUpdateUserInactivity={(isActive) => {
        // The component compares with this value before it reports. If it stayed true after
        // "went", the next touch would not be heard as "came".
        bundle.isUserActive = isActive;
        heard.push(isActive ? "came" : "went");
      }}
      doNotifyUserActiveState={() => {
        // Moves the timestamp forward as the store would, so that the next report waits for a full
        // period again.
        bundle.lastUserActivityCapturedTS = Date.now();
        heard.push("there");
      }}
    >
      <Text>page</Text>
    </MobileInActivityTrackerWrapperComponent>,
  );
  const touch = () => fireEvent(view.getByText("page"), "startShouldSetResponderCapture");
  // Empties the list and drops the regular reports, whose number doesn't matter here.
  const since = () => heard.splice(0).filter((word) => word !== "there");

  await act(async () => jest.advanceTimersByTime(10_000));
  expect(heard.splice(0)).toEqual(["there"]);
  await touch();
  await act(async () => jest.advanceTimersByTime(299_999));
  expect(since()).toEqual([]);
  // Together with the step before, 599,999 ms pass since the touch. The idle timer fires once in
  // this time and is not set again until the next touch.
  await act(async () => jest.advanceTimersByTime(300_000));
  expect(since()).toEqual(["went"]);
  await touch();
  await act(async () => turn("background"));
  await act(async () => turn("active"));
  expect(since()).toEqual(["came", "went", "came"]);
  await view.unmount();
  // If a timer had survived the unmount, this wait would add further words to the list.
  jest.advanceTimersByTime(900_000);
  expect(heard).toEqual(["unsubscribed"]);
  jest.useRealTimers();
});

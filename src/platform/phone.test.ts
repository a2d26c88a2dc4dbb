/*
 * Tests several device abilities on the phone's side: that each folder beside this file can be
 * loaded, that stores are separate, and how app states and window sizes are reported. The tests
 * are independent of each other.
 */
import { readdirSync } from "node:fs";
import { renderHook } from "@testing-library/react-native";
import { createElement, type ReactNode } from "react";
import { AppState } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { appState } from "./app-state";
import { useWindowSize } from "./device";
import { openStore } from "./storage";

test("every device ability can be imported without its native module", () => {
  const abilities = readdirSync(__dirname, { withFileTypes: true }).filter((entry) => entry.isDirectory());
  // Without a minimum, an empty list would pass, because the loop below would check nothing.
  expect(abilities.length).toBeGreaterThan(20);
  // `require` runs the module's top-level code, so an ability that fails while loading fails here.
  for (const { name } of abilities) expect(Object.keys(require(`./${name}`))).not.toHaveLength(0);
});

test("a store has the same data wherever it is opened, and shares no data with other stores", () => {
  openStore("school-1").set("a", "1");
  openStore("school-2").set("a", "2");
  // Clearing the second store must leave "a" in the first one, which the next line reads through a
  // newly opened store.
  openStore("school-2").clearAll();
  expect(openStore("school-1").getString("a")).toBe("1");
  openStore("school-1").delete("a");
  expect(openStore("school-1").getAllKeys()).toEqual([]);
  expect(openStore("school-1").getString("a")).toBeUndefined();
});

test("an unknown app state counts as background", () => {
  const phases: string[] = [];
  // Must be set up before `subscribe`, because the listener is taken from the recorded call and
  // then called directly with each status.
  const listen = jest.spyOn(AppState, "addEventListener");
  appState.subscribe((phase) => phases.push(phase));
  const report = listen.mock.lastCall?.[1] as (status: string) => void;
  ["active", "unknown", "inactive"].forEach(report);
  expect(phases).toEqual(["active", "background", "inactive"]);
});

test.each([
  [{ top: 28, left: 0, right: 0, bottom: 24 }, 360],
  [{ top: 0, left: 28, right: 0, bottom: 0 }, 412],
])("the window size excludes the system bars %j", (insets, height) => {
  // Both cases use the same frame of 892 by 412. The first loses 28 at the top and 24 at the
  // bottom, which leaves a height of 360. In the second, the inset of 28 on the left changes
  // neither number.
  const initialMetrics = { frame: { x: 0, y: 0, width: 892, height: 412 }, insets };
  const wrapper = ({ children }: { children: ReactNode }) =>
    createElement(SafeAreaProvider, { initialMetrics }, children);
  expect(renderHook(useWindowSize, { wrapper }).result.current).toEqual({ width: 892, height });
});

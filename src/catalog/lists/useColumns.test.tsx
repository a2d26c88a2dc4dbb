/*
 * Renders the hook at several window widths and compares the shared page width and each list's
 * number of columns with the expected values. The template in the provider decides which lists
 * count as rows.
 */
import { act, renderHook } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { Dimensions } from "react-native";
import { TavorProvider } from "@/ui-mobile/theme";
import type { ShownEntry } from "./shownEntries";
import { useColumns } from "./useColumns";

const entity = { course: { component: "mediaCard" }, enrolledCourse: { component: "wideCard" } };
const inSchool = ({ children }: { children: ReactNode }) => (
  <TavorProvider tavorCtx={{ mobileTemplateConfig: { entity } }}>{children}</TavorProvider>
);
const list = (name: string, config: ShownEntry["config"] = {}): ShownEntry => ({
  key: name,
  entity: name,
  config,
  ids: [1],
  count: 1,
});

// Each expected array starts with the page width, followed by one number per list. At 1280,
// floor((1280 - 16) / 328) gives 3 big cards across the full width. A configured single column
// counts as rows, so the page becomes narrow.
test.each([
  ["big cards", [list("course")], { 390: ["none", 1], 800: ["none", 2], 1280: ["none", 3] }],
  [
    "a configured number of columns",
    [list("course", { numColumns: 1 })],
    { 390: ["text", 1], 1280: ["text", 1] },
  ],
  ["rows", [list("enrolledCourse")], { 390: ["text", 1], 1280: ["text", 1] }],
  // All lists of a screen have the same page width, so that their left edges are aligned.
  [
    "rows and big cards",
    [list("enrolledCourse"), list("course")],
    { 390: ["text", 1, 1], 1280: ["text", 1, 2] },
  ],
])("columns of a screen with %s", (_, entries, expected) => {
  for (const [width, columns] of Object.entries(expected)) {
    const size = { width: Number(width), height: 800, scale: 1, fontScale: 1 };
    // Hooks rendered for earlier widths can still be mounted and react to the new size, hence
    // `act`.
    act(() => Dimensions.set({ window: size, screen: size }));
    const { result } = renderHook(() => useColumns(entries), { wrapper: inSchool });
    const [column, laidOut] = result.current;
    expect([column, ...laidOut.map(({ config }) => config.numColumns)]).toEqual(columns);
  }
});

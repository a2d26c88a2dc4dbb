import { useContext, useEffect, useLayoutEffect, useRef } from "react";
import { useWindowDimensions, type View } from "react-native";
import { syllabusHeights } from "@/core/enums";
import { locate, ViewportContext } from "@/ui-mobile/viewport";

const { SECTION_HEIGHT, LESSON_HEIGHT } = syllabusHeights;
/**
 * When the page scrolls to the test for which it was opened, this height stays visible above the test, so that the
 * learner also sees the section or the previous tests.
 */
const ABOVE_WANTED = SECTION_HEIGHT + 2 * LESSON_HEIGHT;

interface PlacedRow {
  key: string;
  height: number;
}

/**
 * Calculates the offset of each row from the known heights, so that the page can scroll to a row that hasn't been
 * rendered yet. The page scrolls once to the row with `wantedKey`. When the learner opens a section, the tests of the
 * previously open section disappear. If they were above the pressed section, the page scrolls up by their height, so
 * that the pressed section stays in its place on the screen.
 */
export function useRowPlaces(rows: readonly PlacedRow[], wantedKey: string, pressedKey: string) {
  const viewport = useContext(ViewportContext);
  // In landscape, the page shows less of the list above the test to which it scrolls.
  const above = Math.min(ABOVE_WANTED, useWindowDimensions().height / 3);
  const list = useRef<View>(null);
  const shown = useRef("");
  let end = 0;
  const offsets = rows.map(({ height }) => {
    end += height;
    return end - height;
  });
  const offsetOf = (key: string): number | undefined => offsets[rows.findIndex((row) => row.key === key)];
  const wanted = offsetOf(wantedKey);

  useEffect(() => {
    if (!viewport || wanted === undefined || shown.current === wantedKey) return;
    shown.current = wantedKey;
    locate(viewport, list.current, (top) => viewport.scrollTo(Math.max(0, top + wanted - above)));
  }, [viewport, wanted, wantedKey, above]);

  const before = useRef({ offsetOf, pressedKey });
  useLayoutEffect(() => {
    const [was, is] = [before.current.offsetOf(pressedKey), offsetOf(pressedKey)];
    const isNew = before.current.pressedKey !== pressedKey;
    before.current = { offsetOf, pressedKey };
    if (isNew && was !== undefined && is !== undefined && is !== was)
      viewport?.scrollTo(Math.max(0, viewport.offset + is - was));
  });

  return {
    list,
    getItemLayout: (_: unknown, index: number) => ({
      length: rows[index]?.height ?? 0,
      offset: offsets[index] ?? end,
      index,
    }),
  };
}

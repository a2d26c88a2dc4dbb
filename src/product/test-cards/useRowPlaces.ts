import { useContext, useEffect, useLayoutEffect, useRef } from "react";
import { useWindowDimensions, type View } from "react-native";
import { syllabusHeights } from "@/core/enums";
import { locate, ViewportContext } from "@/ui-mobile/viewport";

const { SECTION_HEIGHT, LESSON_HEIGHT } = syllabusHeights;
/**
 * Height that stays visible above the wanted test after scrolling, so that its section or the previous tests can
 * be seen.
 */
const ABOVE_WANTED = SECTION_HEIGHT + 2 * LESSON_HEIGHT;

interface PlacedRow {
  key: string;
  height: number;
}

/**
 * Calculates the offset of each row from the known heights, so that the page can scroll to a row that hasn't been
 * rendered yet. The page scrolls to the wanted row once. When rows above the pressed row disappear, the page
 * scrolls along, so that the pressed row stays in its place.
 */
export function useRowPlaces(rows: readonly PlacedRow[], wantedKey: string, pressedKey: string) {
  const viewport = useContext(ViewportContext);
  // In landscape, less height is kept visible above the wanted test.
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

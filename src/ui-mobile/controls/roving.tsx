import {
  Children,
  createContext,
  type ReactNode,
  type Ref,
  useContext,
  useEffect,
  useMemo,
  useRef,
} from "react";
import type { View } from "react-native";
import { onKeys } from "@/ui-mobile/press";

type Focusable = Pick<View, "focus">;

/** Keeps the focusable rows of a menu or list by index, so that the arrow keys can move between them. */
export interface Rows {
  set(index: number, row: Focusable | null): void;
  /** Called when a row gets the focus. */
  entered(index: number): void;
}

interface Row {
  index: number;
  rows: Rows;
  isSelected?: boolean;
  onSelect?: (index: number) => void;
}

const RowContext = createContext<Row | undefined>(undefined);

export const RowProvider = ({ row, children }: { row: Row; children: ReactNode }) => (
  <RowContext value={row}>{children}</RowContext>
);

export interface RowListProps {
  rows: Rows;
  selectedIndex?: number;
  onSelect?: (index: number) => void;
  children?: ReactNode;
}

/** Provides each child with its index. Children that are null or false don't count. */
export const RowList = ({ rows, selectedIndex, onSelect, children }: RowListProps) =>
  Children.map(Children.toArray(children), (child, index) => (
    <RowProvider row={{ index, rows, isSelected: index === selectedIndex, onSelect }}>{child}</RowProvider>
  ));

/** Connects a row to the list around it. Its `Pressable` must get the `focusProps`. */
export function useRow() {
  const row = useContext(RowContext);
  const focusProps = {
    ref: ((view: View | null) => row?.rows.set(row.index, view)) as Ref<View>,
    onFocus: () => row?.rows.entered(row.index),
  };
  return { row, focusProps };
}

const steps: Record<string, number> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 };

/**
 * The index of the row to focus after a key press. After the last row comes the first. Undefined for keys that don't
 * move the focus.
 */
function nextRow(key: string, current: number, count: number): number | undefined {
  if (count === 0) return undefined;
  if (key === "Home") return 0;
  if (key === "End") return count - 1;
  const step = steps[key];
  if (!step) return undefined;
  return current < 0 && step < 0 ? count - 1 : (current + step + count) % count;
}

/** The next row whose title starts with the typed letter. */
function rowByLetter(key: string, current: number, titles: readonly string[]): number | undefined {
  if (key.length !== 1 || key === " ") return undefined;
  const after = titles.map((_, offset) => (current + 1 + offset) % titles.length);
  return after.find((index) => titles[index].toLowerCase().startsWith(key.toLowerCase()));
}

/**
 * Moves the keyboard's focus into a list that has just opened. This waits for a microtask, because the layer around the
 * list must first store the focused element, to restore the focus when it closes.
 */
export function useFocusOnOpen(focus: () => void): void {
  const latest = useRef(focus);
  useEffect(() => {
    queueMicrotask(latest.current);
  }, []);
}

/** Lets the arrow keys, Home, End and the first letter of a title move the focus through `count` rows. */
export function useRovingFocus(count: number, titles: readonly string[] = []) {
  const views = useRef(new Map<number, Focusable>());
  const current = useRef(-1);
  const rows = useMemo<Rows>(
    () => ({
      set: (index, row) => {
        if (row) views.current.set(index, row);
        else views.current.delete(index);
      },
      entered: (index) => {
        current.current = index;
      },
    }),
    [],
  );
  const focus = (index: number) => views.current.get(index)?.focus();
  const keys = onKeys((key) => {
    const next = nextRow(key, current.current, count) ?? rowByLetter(key, current.current, titles);
    if (next !== undefined) focus(next);
    return next !== undefined;
  });
  return { rows, focus, keys };
}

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

/** The rows of a menu or list by position; the arrow keys move between them. */
export interface Rows {
  set(index: number, row: Focusable | null): void;
  /** The row that has the focus. */
  entered(index: number): void;
}

interface Row {
  index: number;
  rows: Rows;
  isSelected?: boolean;
  onSelect?: (index: number) => void;
}

const RowContext = createContext<Row | undefined>(undefined);

/** Tells a row its position and what to do when it is chosen. */
export const RowProvider = ({ row, children }: { row: Row; children: ReactNode }) => (
  <RowContext value={row}>{children}</RowContext>
);

export interface RowListProps {
  rows: Rows;
  selectedIndex?: number;
  onSelect?: (index: number) => void;
  children?: ReactNode;
}

/** Rows that know their positions; what is not drawn has none. */
export const RowList = ({ rows, selectedIndex, onSelect, children }: RowListProps) =>
  Children.map(Children.toArray(children), (child, index) => (
    <RowProvider row={{ index, rows, isSelected: index === selectedIndex, onSelect }}>{child}</RowProvider>
  ));

/** What a row needs to take part: spread `focusProps` on its pressable. */
export function useRow() {
  const row = useContext(RowContext);
  const focusProps = {
    ref: ((view: View | null) => row?.rows.set(row.index, view)) as Ref<View>,
    onFocus: () => row?.rows.entered(row.index),
  };
  return { row, focusProps };
}

const steps: Record<string, number> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 };

/** The next position after a key press, round the ends; undefined for keys that do not move. */
function nextRow(key: string, current: number, count: number): number | undefined {
  if (count === 0) return undefined;
  if (key === "Home") return 0;
  if (key === "End") return count - 1;
  const step = steps[key];
  if (!step) return undefined;
  return current < 0 && step < 0 ? count - 1 : (current + step + count) % count;
}

/** The next row whose words begin with the typed letter. */
function rowByLetter(key: string, current: number, titles: readonly string[]): number | undefined {
  if (key.length !== 1 || key === " ") return undefined;
  const after = titles.map((_, offset) => (current + 1 + offset) % titles.length);
  return after.find((index) => titles[index].toLowerCase().startsWith(key.toLowerCase()));
}

/**
 * Starts the keyboard in what has just opened. It waits until the layer around has noted where the focus was, so
 * that closing gives it back.
 */
export function useFocusOnOpen(focus: () => void): void {
  const latest = useRef(focus);
  useEffect(() => {
    queueMicrotask(latest.current);
  }, []);
}

/** Focus that moves through `count` rows with the keyboard. */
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

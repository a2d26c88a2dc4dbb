import type { RefObject } from "react";
import type { View } from "react-native";

/** Puts a row of a recycling list before the rows with a higher index, for the Tab key and for screen readers. */
export type UseRowOrder = (row: RefObject<View | null>, index: number) => void;

import type { RefObject } from "react";
import type { View } from "react-native";

/**
 * Called by each row of a recycling list, so that the Tab key and screen readers reach the rows in the order
 * of their indexes.
 */
export type UseRowOrder = (row: RefObject<View | null>, index: number) => void;

import type { UseRowOrder } from "./contract";

/** Phones order views by their position on the screen. */
export const useRowOrder: UseRowOrder = () => undefined;

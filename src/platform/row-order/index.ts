import type { UseRowOrder } from "./contract";

/** Phones go through the views by their position on the screen, so the order of the rows in the list doesn't matter. */
export const useRowOrder: UseRowOrder = () => undefined;

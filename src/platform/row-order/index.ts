import type { UseRowOrder } from "./contract";

/** On phones, screen readers and the keyboard focus already follow the positions of the rows on the screen. */
export const useRowOrder: UseRowOrder = () => undefined;

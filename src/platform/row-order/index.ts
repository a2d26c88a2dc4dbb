import type { UseRowOrder } from "./contract";

/** On phones, screen readers and the keyboard focus already follow the rows' positions on the screen. */
export const useRowOrder: UseRowOrder = () => undefined;

import type { UseScreenReader } from "./contract";

/** Browsers keep it to themselves. */
export const useScreenReader: UseScreenReader = () => false;

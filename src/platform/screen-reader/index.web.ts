import type { UseScreenReader } from "./contract";

/** Browsers don't tell pages whether a screen reader is on. */
export const useScreenReader: UseScreenReader = () => false;

import type { UseScreenReader } from "./contract";

/** Browsers do not tell pages whether a screen reader runs. */
export const useScreenReader: UseScreenReader = () => false;

import type { FontStack } from "./contract";

// Phones stand in with the system's font by themselves, and take one name only.
export const fontStack: FontStack = (family) => family;

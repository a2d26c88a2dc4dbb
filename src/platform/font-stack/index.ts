import type { FontStack } from "./contract";

// Phones fall back to the system font by themselves, and accept only one font name.
export const fontStack: FontStack = (family) => family;

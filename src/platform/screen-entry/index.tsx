import type { ScreenEntry as Contract } from "./contract";

/** The phone's own stack moves its screens. */
export const ScreenEntry: Contract = ({ children }) => children;

import type { Reach as Contract } from "./contract";

/** The phone's drawer and tabs hide what is out of sight by themselves. */
export const Reach: Contract = ({ children }) => children;

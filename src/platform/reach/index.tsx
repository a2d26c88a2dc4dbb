import type { Reach as Contract } from "./contract";

/** On phones, the drawer and the tabs already hide closed content from the keyboard and screen readers. */
export const Reach: Contract = ({ children }) => children;

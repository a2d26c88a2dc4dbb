import type { Reach as Contract } from "./contract";

/** On phones, the drawer and the tabs already make hidden content unreachable. */
export const Reach: Contract = ({ children }) => children;

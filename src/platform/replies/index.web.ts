import type { IsCutOff } from "./contract";

/** Reading such an answer fails by itself. */
export const isCutOff: IsCutOff = () => false;

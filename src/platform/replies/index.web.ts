import type { IsCutOff } from "./contract";

/** In browsers, reading an incomplete response fails by itself. */
export const isCutOff: IsCutOff = () => false;

import type { IsCutOff } from "./contract";

/** Browsers already throw an error when the app reads an incomplete response, so no check is needed. */
export const isCutOff: IsCutOff = () => false;

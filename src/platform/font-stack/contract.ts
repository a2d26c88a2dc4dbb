/** Returns the font family, with a fallback for browsers until its font file has loaded. */
export type FontStack = (family: string) => string;

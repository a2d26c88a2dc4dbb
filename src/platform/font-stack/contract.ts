/** The font family to ask for, with what stands in for it until its file is there. */
export type FontStack = (family: string) => string;

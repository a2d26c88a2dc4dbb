/**
 * Returns the value for a `fontFamily` style. In browsers, the value also contains system fonts, which are used until
 * the font file has loaded.
 */
export type FontStack = (family: string) => string;

/**
 * Tells whether the text of a successful answer is only its beginning, because the connection broke off. `isUnreadable`:
 * JSON was expected, and the text is none.
 */
export type IsCutOff = (text: string, headers: Headers, isUnreadable?: boolean) => boolean;

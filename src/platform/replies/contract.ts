/**
 * Tells whether the text of a successful response is incomplete because the connection was lost. `isUnreadable` means
 * that JSON was expected, but the text isn't valid JSON.
 */
export type IsCutOff = (text: string, headers: Headers, isUnreadable?: boolean) => boolean;

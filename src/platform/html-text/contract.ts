/**
 * The text of a piece of HTML, with its entities decoded. Line breaks part lines; paragraphs and other blocks don't.
 * Comments, scripts and styles are no text.
 */
export type ReadHtmlText = (html: string) => string;

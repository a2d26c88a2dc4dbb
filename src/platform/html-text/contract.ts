/**
 * Returns the text of an HTML string with decoded entities. `<br>` becomes a line break, but paragraphs and other
 * blocks don't. Comments, scripts and styles are left out.
 */
export type ReadHtmlText = (html: string) => string;

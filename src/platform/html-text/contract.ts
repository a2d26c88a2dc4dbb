/**
 * Returns the text of an HTML string and decodes its character entities, such as `&amp;`. `<br>` becomes a line break,
 * but no line breaks are added between paragraphs. Comments, scripts and styles are left out.
 */
export type ReadHtmlText = (html: string) => string;

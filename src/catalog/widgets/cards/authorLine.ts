/** The name of the last author, and the number of other authors. */
export function authorLine(authors: readonly { authorName: string }[] = []): string {
  const last = authors.at(-1);
  const others = authors.length - 1;
  return last ? `${last.authorName} ${others ? `+ ${others}` : ""}` : "";
}

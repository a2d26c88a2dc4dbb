/** The last of a course's authors, and how many others there are. */
export function authorLine(authors: readonly { authorName: string }[] = []): string {
  const last = authors.at(-1);
  const others = authors.length - 1;
  return last ? `${last.authorName} ${others ? `+ ${others}` : ""}` : "";
}

const LONGEST_WORD = 36;

const isFirstHalf = (code: number) => code >= 0xd800 && code < 0xdc00;

/** Gives a title that begins with one very long word a place to break at. */
export function introduceSpaceIfNotPresent(title = ""): string {
  if (title.slice(0, LONGEST_WORD + 1).includes(" ")) return title;
  // An emoji has two halves, which must stay together.
  const end = isFirstHalf(title.charCodeAt(LONGEST_WORD - 1)) ? LONGEST_WORD + 1 : LONGEST_WORD;
  return `${title.slice(0, end)} ${title.slice(end)}`;
}

const LONGEST_WORD = 36;

const isFirstHalf = (code: number) => code >= 0xd800 && code < 0xdc00;

/** Adds a space to a title that begins with a very long word, so that the title can wrap there. */
export function introduceSpaceIfNotPresent(title = ""): string {
  if (title.slice(0, LONGEST_WORD + 1).includes(" ")) return title;
  // An emoji consists of two code units, which must not be separated.
  const end = isFirstHalf(title.charCodeAt(LONGEST_WORD - 1)) ? LONGEST_WORD + 1 : LONGEST_WORD;
  return `${title.slice(0, end)} ${title.slice(end)}`;
}

/**
 * Appends a page to a list. Entries that are already in the list are skipped, because new entries on the server shift
 * old ones to the next page.
 */
export const appendNew = <Id extends string | number>(held: readonly Id[], further: readonly Id[]): Id[] => [
  ...new Set([...held, ...further]),
];

/**
 * Returns the number of the last loaded page after an entry was removed from the list. The removal shifts the first
 * entry of the next page to the current page, so the current page no longer counts as loaded and is fetched again.
 */
export const pageAfterRemoval = (current: number, total: number): number =>
  current < total ? Math.max(0, current - 1) : current;

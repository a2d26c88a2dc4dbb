/** A list with one more page. Entries that moved on to that page since the last one came are there already. */
export const appendNew = <Id extends string | number>(held: readonly Id[], further: readonly Id[]): Id[] => [
  ...new Set([...held, ...further]),
];

/**
 * The page after which a list goes on once an entry was taken off it. What stood at the head of the next page has moved
 * up to the last one by then, which is therefore asked for once more.
 */
export const pageAfterRemoval = (current: number, total: number): number =>
  current < total ? Math.max(0, current - 1) : current;

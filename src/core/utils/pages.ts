/** A list with one more page. Entries that moved on to that page since the last one came are there already. */
export const appendNew = <Id extends string | number>(held: readonly Id[], further: readonly Id[]): Id[] => [
  ...new Set([...held, ...further]),
];

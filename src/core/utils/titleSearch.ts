export interface TitleSearchSettings {
  /**
   * The largest accepted difference between a word and its match: 0 only accepts exact matches, 1 accepts everything.
   */
  threshold: number;
  /** A match that starts this many letters into a word counts as completely different. */
  distance: number;
  /** Minimum number of consecutive letters that have to match. */
  shortestMatch: number;
}

const USUAL: TitleSearchSettings = { threshold: 0.4, distance: 10, shortestMatch: 3 };
const LONGEST_TERM = 32;

const wordsOf = (text: string): string[] => text.split(/[\s\p{P}]+/u).filter(Boolean);

/**
 * A word of the search term, with all its substrings of the minimum length. A title can only match if it contains one
 * of these substrings.
 */
interface Sought {
  word: string;
  runs: string[];
  /** Caches how much `word` differs from each word that it has been compared with. */
  known: Map<string, number>;
}

const toSought =
  (length: number) =>
  (word: string): Sought => ({
    word,
    known: new Map(),
    runs: Array.from({ length: Math.max(0, word.length - length + 1) }, (_, start) =>
      word.slice(start, start + length),
    ),
  });

const hasRunOf = (text: string, { runs }: Sought) => runs.some((run) => text.includes(run));

/**
 * Returns how much `sought` differs from the most similar part of `text`: the share of wrong, missing and
 * additional letters, plus a penalty for a match that starts late in the text. This is an edit distance,
 * computed row by row.
 */
function offBy(sought: string, text: string, distance: number): number {
  const step = 1 / sought.length;
  let row = Array.from({ length: text.length + 1 }, (_, start) => start / distance);
  for (const letter of sought) {
    const next = [row[0] + step];
    for (let end = 1; end < row.length; end++) {
      const here = row[end - 1] + (text[end - 1] === letter ? 0 : step);
      next.push(Math.min(here, row[end] + step, next[end - 1] + step));
    }
    row = next;
  }
  return Math.min(...row);
}

function offByOf({ word, known }: Sought, other: string, distance: number): number {
  const off = known.get(other) ?? offBy(word, other, distance);
  known.set(other, off);
  return off;
}

/** Rates a title: up to one point for each word that is found, less for inexact matches. 0 if nothing matches. */
function rateTitle(title: string, sought: Sought[], { threshold, distance }: TitleSearchSettings) {
  // `hasRunOf` is fast and excludes most titles, so that the slower comparison is rarely needed.
  const parts = sought.filter((part) => hasRunOf(title, part));
  const words = parts.length ? wordsOf(title) : [];
  let points = 0;
  for (const part of parts) {
    const alike = words.filter((word) => hasRunOf(word, part));
    const least = Math.min(...alike.map((word) => offByOf(part, word, distance)));
    if (least <= threshold) points += 1 - least;
  }
  return points;
}

/**
 * Returns the items whose titles contain a word of the term, which may be misspelt or incomplete. Titles that start
 * with the whole term come first, then those with more and better matches. Words of the term with fewer than
 * `shortestMatch` letters find nothing.
 */
export function searchTitles<Item>(
  items: readonly Item[],
  term: string,
  titleOf: (item: Item) => string | null | undefined,
  settings: TitleSearchSettings = USUAL,
): Item[] {
  const wanted = term.trim().toLowerCase().slice(0, LONGEST_TERM);
  const sought = wordsOf(wanted).map(toSought(settings.shortestMatch));
  const rate = (item: Item) => {
    const title = titleOf(item)?.toLowerCase() ?? "";
    const points = rateTitle(title, sought, settings);
    return { item, points: points && title.startsWith(wanted) ? points + 1 : points };
  };
  return items
    .map(rate)
    .filter(({ points }) => points > 0)
    .sort((one, other) => other.points - one.points)
    .map(({ item }) => item);
}

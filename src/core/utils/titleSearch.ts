export interface TitleSearchSettings {
  /** How far a match may be off: 0 takes exact ones alone, 1 anything. */
  threshold: number;
  /** A match that begins so many letters into a word is as far off as one without a right letter. */
  distance: number;
  /** So many letters in a row must be right. */
  shortestMatch: number;
}

const USUAL: TitleSearchSettings = { threshold: 0.4, distance: 10, shortestMatch: 3 };
const LONGEST_TERM = 32;

const wordsOf = (text: string): string[] => text.split(/[\s\p{P}]+/u).filter(Boolean);

/** A word of the term, with all its runs of letters of which a title must hold one. */
interface Sought {
  word: string;
  runs: string[];
  /** How far words are off that other titles held already. */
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
 * How far the best place in the text is off: the share of letters that are wrong, missing or too many, and how
 * late the place begins. Both add up along the way, so one pass over the letters finds the least.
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

/** How well a title answers: a point for each word that is found, less what it is off. 0 when none is. */
function rateTitle(title: string, sought: Sought[], { threshold, distance }: TitleSearchSettings) {
  // Most titles have nothing of the term, and need no closer look.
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
 * The items whose titles hold a word of the term, which may be misspelt or incomplete. Best first: a title that begins
 * with the whole term, then those with more of its words, found more exactly.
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

/** A small generator of numbers from 0 to below 1; the same seed gives the same numbers everywhere. */
function generator(seed: number): () => number {
  let state = seed | 0;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

/**
 * The entries in an order that the list and the seed alone decide: an attempt at a test shows its questions in one
 * order on every device. A seed that is no number counts as 0.
 */
export function shuffleBySeed<Entry>(list: readonly Entry[], seed?: number | null): Entry[] {
  const next = generator(seed || 0);
  const shuffled = [...list];
  for (let last = shuffled.length - 1; last > 0; last--) {
    const chosen = Math.floor(next() * (last + 1));
    [shuffled[last], shuffled[chosen]] = [shuffled[chosen], shuffled[last]];
  }
  return shuffled;
}

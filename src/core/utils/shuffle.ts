/**
 * Creates a pseudorandom number generator from 0 (inclusive) to 1 (exclusive). The same seed results in the same
 * numbers on every device.
 */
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
 * Shuffles a list. The order depends only on the list and the seed, so that an attempt at a test shows its questions in
 * the same order on every device. A missing or invalid seed counts as 0.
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

const holds = (interval: string, count: number): boolean => {
  const [low, high] = interval.split("-");
  if (high === undefined) return count === Number(low);
  return count >= Number(low) && (high === "inf" || count <= Number(high));
};

/**
 * Returns the alternative whose interval contains the count, from a text such as `(0){none};(2-7){a
 * few};(8-inf){many}`.
 */
export function pickInterval(text: string, count: number): string | undefined {
  for (const alternative of text.split(";")) {
    const [, interval, choice] = alternative.match(/\(([^)]*)\)\s*{(.*)}/s) ?? [];
    if (interval !== undefined && holds(interval, count)) return choice;
  }
  return undefined;
}

const holds = (interval: string, count: number): boolean => {
  const [low, high] = interval.split("-");
  if (high === undefined) return count === Number(low);
  return count >= Number(low) && (high === "inf" || count <= Number(high));
};

/**
 * Returns the alternative whose interval contains the count. In the text `(0){none};(1-7){few};(8-inf){many}`, the
 * count 5 selects "few".
 */
export function pickInterval(text: string, count: number): string | undefined {
  for (const alternative of text.split(";")) {
    const [, interval, choice] = alternative.match(/\(([^)]*)\)\s*{(.*)}/s) ?? [];
    if (interval !== undefined && holds(interval, count)) return choice;
  }
  return undefined;
}

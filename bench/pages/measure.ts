export const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];

/** Runs two tasks alternately and compares their median times. That way, other load on the machine affects both. */
export async function ratio(subject: () => Promise<number>, base: () => Promise<number>, rounds: number) {
  const times = { subject: [] as number[], base: [] as number[] };
  for (let round = 0; round < rounds; round++) {
    times.base.push(await base());
    times.subject.push(await subject());
  }
  // Ignores the first rounds, in which the code is still being compiled.
  const settled = (values: number[]) => median(values.slice(Math.floor(rounds / 4)));
  return {
    ratio: settled(times.subject) / settled(times.base),
    subject: settled(times.subject),
    base: settled(times.base),
  };
}

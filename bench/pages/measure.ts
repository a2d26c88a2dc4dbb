export const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];

/** Runs two tasks in turn, so that a busy moment of the machine strikes both, and compares their medians. */
export async function ratio(subject: () => Promise<number>, base: () => Promise<number>, rounds: number) {
  const times = { subject: [] as number[], base: [] as number[] };
  for (let round = 0; round < rounds; round++) {
    times.base.push(await base());
    times.subject.push(await subject());
  }
  // The first rounds warm the code up.
  const settled = (values: number[]) => median(values.slice(Math.floor(rounds / 4)));
  return {
    ratio: settled(times.subject) / settled(times.base),
    subject: settled(times.subject),
    base: settled(times.base),
  };
}

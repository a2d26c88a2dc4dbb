import { shuffleBySeed, toDate } from "@/core/utils";

// The order of the questions is derived from the attempt, so it is the same in the test, its solutions and its
// report, on every device.

interface Attempt {
  id?: number;
  startTime?: string;
  start_time?: string;
}

export function seedOf(attempt: Attempt | null | undefined, quizId = 0): number {
  const { id = 0, startTime, start_time } = attempt ?? {};
  return id + quizId + (Math.round(toDate(startTime ?? start_time ?? "").getTime() / 1000) || 0);
}

/** Shuffles the questions of a section. Questions of the same group stay together. */
export function shuffleGroups(
  ids: readonly number[],
  groupOf: (id: number) => number,
  seed: number,
): number[] {
  const groups = new Map<number, number[]>();
  for (const id of ids) groups.set(groupOf(id), [...(groups.get(groupOf(id)) ?? []), id]);
  return shuffleBySeed([...groups.keys()], seed).flatMap((group) =>
    shuffleBySeed(groups.get(group) ?? [], seed),
  );
}

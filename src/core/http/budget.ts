const WINDOW = 60_000;
const API_LIMIT = 200;
const OTHER_LIMIT = 1000;
/** What nobody waits for may use up this much; the rest of a minute is the learner's. */
const BACKGROUND_LIMIT = API_LIMIT / 2;

export interface Budget {
  window: number;
  api: number;
  other: number;
}
export const emptyBudget: Budget = { window: 0, api: 0, other: 0 };

const windowAt = (now: number) => Math.round(now / WINDOW);

/** Counts a request. The first of a window, which turns over at half past each minute, is free. */
export function spend(budget: Budget, isApi: boolean, now: number): Budget {
  const window = windowAt(now);
  if (window !== budget.window) return { window, api: 0, other: 0 };
  return isApi ? { ...budget, api: budget.api + 1 } : { ...budget, other: budget.other + 1 };
}

/** One exhausted limit closes all hosts until the window turns over. */
export const isSpent = ({ api, other }: Budget): boolean => api >= API_LIMIT || other >= OTHER_LIMIT;

/** Milliseconds until there is room again for what can wait. */
export const untilRoom = ({ window, api }: Budget, now: number): number =>
  api >= BACKGROUND_LIMIT && windowAt(now) === window ? (window + 0.5) * WINDOW - now : 0;

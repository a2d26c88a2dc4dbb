const WINDOW = 60_000;
const API_LIMIT = 200;
const OTHER_LIMIT = 1000;
/**
 * Requests are counted per minute. After this number of API requests in a minute, background requests have to wait for
 * the next minute. The rest of `API_LIMIT` is reserved for the pages that the learner opens.
 */
const BACKGROUND_LIMIT = API_LIMIT / 2;

export interface Budget {
  window: number;
  api: number;
  other: number;
}
export const emptyBudget: Budget = { window: 0, api: 0, other: 0 };

const windowAt = (now: number) => Math.round(now / WINDOW);

/**
 * Counts a request towards the limits of the current window. A window lasts from second 30 of one minute to second 30
 * of the next. The first request in a window isn't counted.
 */
export function spend(budget: Budget, isApi: boolean, now: number): Budget {
  const window = windowAt(now);
  if (window !== budget.window) return { window, api: 0, other: 0 };
  return isApi ? { ...budget, api: budget.api + 1 } : { ...budget, other: budget.other + 1 };
}

/** Whether one of the limits is reached. Requests to all hosts are then refused until the next window starts. */
export const isSpent = ({ api, other }: Budget): boolean => api >= API_LIMIT || other >= OTHER_LIMIT;

/** Milliseconds until background requests may be sent again. */
export const untilRoom = ({ window, api }: Budget, now: number): number =>
  api >= BACKGROUND_LIMIT && windowAt(now) === window ? (window + 0.5) * WINDOW - now : 0;

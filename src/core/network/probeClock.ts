import { network_actions } from "@/core/constants";

const OFTEN = 15_000;
const SELDOM = 900_000;
const GOOD_ENOUGH = 3;
/** Tolerance in milliseconds, because timers may fire slightly too early. */
const TIMER_ERROR = 10;

/** When the connection was last tested, and how many tests in a row were successful. */
export interface ProbeClock {
  lastStart: number;
  goodResults: number;
}

export const startProbeClock = (now: number): ProbeClock => ({ lastStart: now, goodResults: 0 });

const dueAt = ({ lastStart, goodResults }: ProbeClock): number =>
  lastStart + (goodResults < GOOD_ENOUGH ? OFTEN : SELDOM);

export const isProbeDue = (clock: ProbeClock, now: number): boolean => now >= dueAt(clock);

/**
 * Calls `wake` when the next connection test is due. The store's clock can't trigger the test, because the clock only
 * advances when an action is dispatched.
 */
export function createProbeAlarm(wake: () => void): (clock: ProbeClock) => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let setFor = 0;
  return (clock) => {
    if (dueAt(clock) === setFor) return;
    setFor = dueAt(clock);
    clearTimeout(timer);
    timer = setTimeout(wake, setFor - Date.now() + TIMER_ERROR);
    // In tests and scripts, this timer must not keep the process alive.
    (timer as { unref?: () => void }).unref?.();
  };
}

export function advanceProbeClock(clock: ProbeClock, actionType: string, now: number): ProbeClock {
  switch (actionType) {
    case network_actions.CHECKING_SPEED:
      return { ...clock, lastStart: now };
    case network_actions.GOOD_SPEED:
      return { ...clock, goodResults: clock.goodResults + 1 };
    case network_actions.POOR_SPEED:
    case network_actions.ONLINE:
    case network_actions.OFFLINE:
      return { ...clock, goodResults: 0 };
    default:
      return clock;
  }
}

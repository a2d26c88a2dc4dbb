import { network_actions } from "@/core/constants";

const OFTEN = 15_000;
const SELDOM = 900_000;
const GOOD_ENOUGH = 3;

/** When the connection was last probed, and how many probes in a row went well. */
export interface ProbeClock {
  lastStart: number;
  goodResults: number;
}

export const startProbeClock = (now: number): ProbeClock => ({ lastStart: now, goodResults: 0 });

export const isProbeDue = ({ lastStart, goodResults }: ProbeClock, now: number): boolean =>
  now - lastStart >= (goodResults < GOOD_ENOUGH ? OFTEN : SELDOM);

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

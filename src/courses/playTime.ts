import { PlayTimeRestrictionStates } from "@/ui-mobile/enums";

/** From here on the learner is warned. */
const WARNING_SECONDS = 300;

/** How far a course's play time has gone. */
export function getPlayTimeState(remainingSeconds: number, isEnabled = true): PlayTimeRestrictionStates {
  if (!isEnabled) return PlayTimeRestrictionStates.INVALID;
  if (remainingSeconds <= 0) return PlayTimeRestrictionStates.TIME_LIMIT_REACHED;
  return remainingSeconds <= WARNING_SECONDS
    ? PlayTimeRestrictionStates.TIME_LIMIT_WARNING
    : PlayTimeRestrictionStates.TIME_LIMIT_NOT_REACHED;
}

/*
 * Maps a test's status and its start and end to one of four text keys, which the caller's function
 * translates. Only a scheduled test is compared with the clock.
 */
import { MockTestStatus } from "@/core/enums";
import { type TimeValue, timeAtSchool, toDate } from "@/core/utils";

type StatusText = "expired" | "comingSoon" | "live" | "scheduled";
type Time = TimeValue | null | undefined;

/** A scheduled test without a start or an end counts as live. */
function statusText(status: MockTestStatus, start: Time, end: Time): StatusText {
  if (status === MockTestStatus.EXPIRED) return "expired";
  if (status === MockTestStatus.COMINGSOON) return "comingSoon";
  if (status !== MockTestStatus.SCHEDULED || !start || !end) return "live";
  const now = timeAtSchool();
  if (now > toDate(end).getTime()) return "expired";
  // With a test from 10:00 to 12:00, 9:00 gives "scheduled" and 11:00 gives "live". 13:00 has
  // already returned "expired" above.
  return now > toDate(start).getTime() && now < toDate(end).getTime() ? "live" : "scheduled";
}

export const renderTestStatus = (
  status: MockTestStatus,
  start: Time,
  end: Time,
  translate: (key: StatusText) => string,
): string => translate(statusText(status, start, end));

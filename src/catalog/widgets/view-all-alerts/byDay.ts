import { formatDate, timeAtSchool, toDate } from "@/core/utils";
import type { EventData } from "../../models/alerts";

const dayOf = (time: string | number) => formatDate(time, "MMMM D, YYYY").toUpperCase();

function titleOf(startTime: string, now: number): string {
  const tomorrow = toDate(now);
  tomorrow.setDate(tomorrow.getDate() + 1);
  const day = dayOf(startTime);
  if (day === dayOf(now)) return "TODAY";
  return day === dayOf(tomorrow.getTime()) ? "TOMORROW" : day;
}

/** Groups alerts by day. The days are in the order in which they first occur in `alerts`. */
export function byDay(alerts: readonly EventData[], now = timeAtSchool()): [day: string, EventData[]][] {
  const days = new Map<string, EventData[]>();
  for (const alert of alerts) {
    const day = titleOf(alert.startTime, now);
    days.set(day, [...(days.get(day) ?? []), alert]);
  }
  return [...days];
}

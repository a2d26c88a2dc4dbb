import { isRecord } from "@/core/utils";
import type { AlertData, EventData } from "../models/alerts";

export interface AlertsAnswer {
  upcoming_events: {
    id: number;
    start_time: string;
    end_time: string;
    src_type?: unknown;
    /** A record as a JSON text. */
    alert_data?: unknown;
  }[];
}

/** One alert that can't be read says nothing; the others stay. */
function readAlert(text: unknown): AlertData {
  try {
    const data = typeof text === "string" ? JSON.parse(text) : undefined;
    return isRecord(data) ? data : {};
  } catch {
    return {};
  }
}

/** Alerts in the server's order. An answer without a list is no answer, and throws. */
export const setAlertsData = ({ upcoming_events: events }: AlertsAnswer): EventData[] =>
  events.map((event) => ({
    id: event.id,
    startTime: event.start_time,
    endTime: event.end_time,
    srcType: event.src_type,
    alertData: readAlert(event.alert_data),
  }));

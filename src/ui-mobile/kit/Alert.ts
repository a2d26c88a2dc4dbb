import { alerts } from "@/platform/alerts";

/** Shows an alert in a dialog of the phone's system. Browsers have no such dialog, so the app renders its own there. */
export const Alert = { alert: alerts.alert } as const;

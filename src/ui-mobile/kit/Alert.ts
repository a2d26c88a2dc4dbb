import { alerts } from "@/platform/alerts";

/** Shows an alert in a system dialog. In browsers, which have no such dialog, the app renders its own. */
export const Alert = { alert: alerts.alert } as const;

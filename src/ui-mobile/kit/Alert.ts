import { alerts } from "@/platform/alerts";

/**
 * Shows an alert in a dialog of the phone's system. In browsers, which have no such dialog, the app renders the alert
 * itself.
 */
export const Alert = { alert: alerts.alert } as const;

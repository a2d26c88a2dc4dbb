import { alerts } from "@/platform/alerts";

/**
 * Shows a system alert on phones. In browsers, where React Native's `Alert` has no effect, the app renders
 * the alert itself.
 */
export const Alert = { alert: alerts.alert } as const;

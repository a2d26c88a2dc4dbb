import { alerts } from "@/platform/alerts";

/** The system's dialog for questions and notices; where the system has none, the app draws its own. */
export const Alert = { alert: alerts.alert } as const;

export type { AlertButton, AlertOptions } from "@/platform/alerts";
export { Alert } from "./Alert";
export { useBackHandler } from "./useBackHandler";

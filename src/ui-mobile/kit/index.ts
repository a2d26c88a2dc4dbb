export type { AlertButton, AlertOptions } from "@/platform/alerts";
export { Alert } from "./Alert";
export { GestureRecognizer, type GestureRecognizerProps } from "./GestureRecognizer";
export { useBackHandler } from "./useBackHandler";

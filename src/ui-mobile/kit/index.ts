export { Alert } from "./Alert";
export { GestureRecognizer } from "./GestureRecognizer";
export { useBackHandler } from "./useBackHandler";

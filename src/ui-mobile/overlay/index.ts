import { alerts } from "@/platform/alerts";

export type { AlertButton } from "@/platform/alerts";
export { PageInFront, Tooltip as ToolTip } from "@/ui-mobile/controls";
export { Modal } from "./Modal";
export { type Message, positions } from "./messageStore";
export { OverlayHost } from "./OverlayHost";
export { openContact } from "./openContact";
export { Snackbar, snackbar } from "./Snackbar";
export { hideToast, showToast, Toast, type ToastOptions, toast } from "./Toast";
export { useSnackbar, useToast } from "./useMessages";

/** Shows a question or a notice in a dialog. Can be called from any code, not only from components. */
export const alert = alerts.alert;

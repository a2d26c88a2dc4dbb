import { alerts } from "@/platform/alerts";

export type { AlertButton, AlertOptions } from "@/platform/alerts";
export { Tooltip as ToolTip, type TooltipProps as ToolTipProps } from "@/ui-mobile/controls";
export { Modal, type ModalProps } from "./Modal";
export { durations, type Message, positions } from "./messageStore";
export { OverlayHost } from "./OverlayHost";
export { openContact } from "./openContact";
export { Snackbar, type SnackbarButton, type SnackbarOptions, snackbar } from "./Snackbar";
export { hideToast, showToast, Toast, type ToastOptions, toast } from "./Toast";
export { useSnackbar, useToast } from "./useMessages";

/** Asks or tells the learner something; works from any code. */
export const alert = alerts.alert;

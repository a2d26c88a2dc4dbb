/*
 * Gives components the show and hide functions as a pair, without any state or subscription.
 */
import { Snackbar } from "./Snackbar";
import { Toast } from "./Toast";

export const useSnackbar = (): [show: typeof Snackbar.show, hide: () => void] => [
  Snackbar.show,
  Snackbar.hide,
];

export const useToast = (): [show: typeof Toast.showToast, hide: () => void] => [
  Toast.showToast,
  Toast.hideToast,
];

import { getCustomerConfig } from "@/core/config-state";
import { device } from "@/platform/device";

type Listener = () => void;

interface ToastOptions {
  duration: number;
  /** Distance from the top or, if negative, from the bottom. By default, toasts are shown at the bottom. */
  position?: number;
  shadow: boolean;
  animation: boolean;
  hideOnPress: boolean;
  delay: number;
  onShow?: Listener;
  onShown?: Listener;
  onHide?: Listener;
  onHidden?: Listener;
}

interface ToastPresenter<Shown> {
  show(message: string, options: ToastOptions): Shown;
  hide(shown: Shown): void;
}

const DURATION = 3000;
const TOP = 20;

let present = (message: string, _options: ToastOptions): Listener => {
  console.log("No toast can be shown yet:", message);
  return () => undefined;
};
let hideLast: Listener = () => undefined;

/** Registers the component that renders toasts. The component belongs to the UI, which this module must not import. */
export function setToastPresenter<Shown>({ show, hide }: ToastPresenter<Shown>): void {
  present = (message, options) => {
    const shown = show(message, options);
    return () => hide(shown);
  };
}

export const hideToast = (): void => hideLast();

/** Shows a toast and removes the previous toast, if it is still shown. By default, toasts are shown at the bottom. */
export function showToast(
  message: string,
  onShow?: Listener,
  onShown?: Listener,
  onHide?: Listener,
  onHidden?: Listener,
  position?: number,
): void {
  hideToast();
  const listeners = { onShow, onShown, onHide, onHidden };
  const look = { shadow: false, animation: false, hideOnPress: true, delay: 0 };
  hideLast = present(message, { duration: DURATION, position, ...look, ...listeners });
}

/**
 * Shows a toast. Code that also runs in web builds may pass further options, such as `position`. This app
 * ignores them.
 */
export const Toast = ({ message = "" }: { message?: string; [other: string]: unknown }): void => {
  showToast(message);
};

/** Asks the learner to rotate an iPad in split-screen mode, because the app can't rotate the screen in this mode. */
export function ipadSplitScreenOrientationToast(orientation = "portrait"): void {
  if (!device.isIpad || !getCustomerConfig().IOS_SPLIT_SCREEN_ENABLED) return;
  const wanted = orientation === "landscape" ? "portrait" : "landscape";
  showToast(`Rotate the device for ${wanted} mode`, undefined, undefined, undefined, undefined, TOP);
}

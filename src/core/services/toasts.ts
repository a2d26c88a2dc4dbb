import { getCustomerConfig } from "@/core/config-state";
import { device } from "@/platform/device";

type Listener = () => void;

interface ToastOptions {
  duration: number;
  /** Distance from the top, negative from the bottom, which is also its place when none is given. */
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

/** The layer that draws toasts stands above this one and registers itself at the start. */
export function setToastPresenter<Shown>({ show, hide }: ToastPresenter<Shown>): void {
  present = (message, options) => {
    const shown = show(message, options);
    return () => hide(shown);
  };
}

export const hideToast = (): void => hideLast();

/** Shows one toast in place of the one on screen, at the bottom unless told otherwise. */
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

/** The call that screens use which also run on the web; the phone has one position and one look. */
export const Toast = ({ message = "" }: { message?: string; [other: string]: unknown }): void => {
  showToast(message);
};

/** An iPad that shares its screen between apps does not turn by itself. */
export function ipadSplitScreenOrientationToast(orientation = "portrait"): void {
  if (!device.isIpad || !getCustomerConfig().IOS_SPLIT_SCREEN_ENABLED) return;
  const wanted = orientation === "landscape" ? "portrait" : "landscape";
  showToast(`Rotate the device for ${wanted} mode`, undefined, undefined, undefined, undefined, TOP);
}

import { device } from "@/platform/device";

export function enterFullScreen() {
  device.setImmersive(true);
  device.setStatusBarHidden(true);
}

/** Leaves the status bar as it is: the screen that comes next decides about it. */
export function exitFullScreen() {
  device.setImmersive(false);
}

/** The 16:9 height for a width; for the window's width when none is given. */
export function getRatioHeight(width?: number | string | null): number {
  const given = Number(width);
  return ((given > 0 ? given : device.getWindowSize().width) * 9) / 16;
}

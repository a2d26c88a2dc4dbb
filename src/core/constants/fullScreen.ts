import { device } from "@/platform/device";

export function enterFullScreen() {
  device.setImmersive(true);
  device.setStatusBarHidden(true);
}

/** Leaves full-screen mode, but doesn't show the status bar again. */
export function exitFullScreen() {
  device.setImmersive(false);
}

/** Returns the height for an aspect ratio of 16:9. Without a width, the window's width is used. */
export function getRatioHeight(width?: number | string | null): number {
  const given = Number(width);
  return ((given > 0 ? given : device.getWindowSize().width) * 9) / 16;
}

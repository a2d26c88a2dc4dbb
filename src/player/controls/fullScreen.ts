import { enterFullScreen, exitFullScreen } from "@/core/constants";
import { device } from "@/platform/device";
import { orientation } from "@/platform/orientation";

export const isWide = () => {
  const { width, height } = device.getWindowSize();
  return width > height;
};

/** A tap may have brought the system's bars back over a film that fills the screen. */
export function stayFullScreen(): void {
  if (isWide()) enterFullScreen();
}

/** Turns the phone, as far as it can be turned, and gives the slide the whole screen or takes it back. */
export async function showFullScreen(isWanted: boolean): Promise<void> {
  await orientation.lock(isWanted ? "landscape" : "portrait");
  if (isWanted) enterFullScreen();
  else exitFullScreen();
}

/** Upright again, and with the system's bars. */
export function leaveFullScreen(): void {
  exitFullScreen();
  void orientation.lock("portrait");
}

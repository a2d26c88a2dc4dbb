import { enterFullScreen, exitFullScreen } from "@/core/constants";
import { orientation } from "@/platform/orientation";

/** Whether the slide in front has the window to itself. */
export const isAlone = () => orientation.get() === "landscape";

/** A tap may have brought the system's bars back over a film that fills the screen. */
export function stayFullScreen(): void {
  if (isAlone()) enterFullScreen();
}

/** Upright again, and with the system's bars. */
export function leaveFullScreen(): void {
  exitFullScreen();
  void orientation.lock("portrait");
}

/** Turns the phone, as far as it can be turned, and gives the slide the whole screen or takes it back. */
export async function turnFullScreen(): Promise<void> {
  if (isAlone()) return leaveFullScreen();
  await orientation.lock("landscape");
  enterFullScreen();
}

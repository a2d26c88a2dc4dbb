import { enterFullScreen, exitFullScreen } from "@/core/constants";
import { orientation } from "@/platform/orientation";

/** True in landscape, where the current slide fills the whole window. */
export const isAlone = () => orientation.get() === "landscape";

/** Hides the system bars again after a tap has shown them over a full-screen video. */
export function stayFullScreen(): void {
  if (isAlone()) enterFullScreen();
}

/** Returns to portrait and shows the system bars. */
export function leaveFullScreen(): void {
  exitFullScreen();
  void orientation.lock("portrait");
}

/** Toggles full screen. In full screen, the app is shown in landscape if the device allows this. */
export async function turnFullScreen(): Promise<void> {
  if (isAlone()) return leaveFullScreen();
  await orientation.lock("landscape");
  enterFullScreen();
}

import { useEffect, useRef } from "react";
import { appState } from "../app-state";
import type { VideoProps } from "./contract";

/**
 * The phone tells when its headphones were pulled out, and when a call or another app wants to be heard. The player
 * itself goes on through most of that, or stops without a word.
 */
export function useInterruptions({ isPlaying, playsInBackground, onInterruption }: VideoProps) {
  const isHeld = useRef(false);
  useEffect(() => {
    if (isPlaying) isHeld.current = false;
  }, [isPlaying]);
  return {
    onAudioBecomingNoisy: () => {
      if (isPlaying) onInterruption?.(false);
    },
    onAudioFocusChanged: ({ hasAudioFocus }: { hasAudioFocus: boolean }) => {
      if (!hasAudioFocus && isPlaying) {
        isHeld.current = true;
        onInterruption?.(false);
      }
      // It comes back after a call, never after another app's music. A film that nobody sees stays where it is.
      if (!hasAudioFocus || !isHeld.current) return;
      isHeld.current = false;
      if (playsInBackground || appState.getPhase() === "active") onInterruption?.(true);
    },
  };
}

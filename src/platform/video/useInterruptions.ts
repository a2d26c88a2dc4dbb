import { useEffect, useRef, useState } from "react";
import { appState } from "../app-state";
import type { VideoProps } from "./contract";

const NEXT_TRY_MS = 2000;

/**
 * The phone tells when its headphones were pulled out, and when a call or another app wants to be heard. The player
 * itself goes on through most of that, or stops without a word.
 */
export function useInterruptions(
  { isPlaying, playsInBackground, onInterruption }: VideoProps,
  play: () => void,
) {
  const isHeld = useRef(false);
  const mayBeHeard = () => playsInBackground || appState.getPhase() === "active";
  useEffect(() => {
    if (isPlaying) isHeld.current = false;
  }, [isPlaying]);

  // During a call the system refuses the sound to a film that begins, and the library asks only once.
  const [isRunning, setRunning] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the functions read what doesn't change
  useEffect(() => {
    if (!isPlaying || isRunning) return;
    const timer = setInterval(() => mayBeHeard() && play(), NEXT_TRY_MS);
    return () => clearInterval(timer);
  }, [isPlaying, isRunning]);
  return {
    onPlaybackStateChanged: (state: { isPlaying: boolean }) => setRunning(state.isPlaying),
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
      if (mayBeHeard()) onInterruption?.(true);
    },
  };
}

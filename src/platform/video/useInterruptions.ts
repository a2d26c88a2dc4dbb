import { useEffect, useRef, useState } from "react";
import { appState } from "../app-state";
import type { VideoProps } from "./contract";

const NEXT_TRY_MS = 2000;

/**
 * Pauses playback when the headphones are unplugged, and when a call or another app takes the audio focus. The player
 * itself would continue in most of these cases, or stop without an event.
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

  // A video that starts during a call doesn't get the audio focus from the system, and the library requests the focus
  // only once. So `play` is called repeatedly until the video is running.
  const [isRunning, setRunning] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the functions only read refs and constant props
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
      // The audio focus returns after a call, but not after another app's music. If the app is in the background by
      // then, only a player that may play in the background continues.
      if (!hasAudioFocus || !isHeld.current) return;
      isHeld.current = false;
      if (mayBeHeard()) onInterruption?.(true);
    },
  };
}

import { exposeControls } from "../simulated-device";
import type { NowPlaying, PlayCommand, Playing } from "./contract";

export type { PlayCommand, Playing } from "./contract";

const actions: Record<PlayCommand, MediaSessionAction> = {
  play: "play",
  pause: "pause",
  next: "nexttrack",
  previous: "previoustrack",
};
const listeners = new Set<(command: PlayCommand) => void>();
const tell = (command: PlayCommand) => {
  for (const listener of [...listeners]) listener(command);
};
const controls = exposeControls("nowPlaying", { shown: null as Playing | null, send: tell });

const session = () => ("mediaSession" in navigator ? navigator.mediaSession : undefined);

export const nowPlaying: NowPlaying = {
  show: (playing) => {
    controls.shown = playing;
    const media = session();
    if (!media) return;
    const { title, artist, artwork, isPlaying, duration, position, rate } = playing;
    media.metadata = new MediaMetadata({ title, artist, artwork: artwork ? [{ src: artwork }] : [] });
    media.playbackState = isPlaying ? "playing" : "paused";
    if (duration > 0)
      media.setPositionState({ duration, position: Math.min(position, duration), playbackRate: rate });
  },
  hide: () => {
    controls.shown = null;
    const media = session();
    if (!media) return;
    media.metadata = null;
    media.playbackState = "none";
  },
  subscribe: (listener) => {
    listeners.add(listener);
    for (const [command, action] of Object.entries(actions))
      session()?.setActionHandler(action, () => tell(command as PlayCommand));
    return () => {
      listeners.delete(listener);
      if (listeners.size) return;
      for (const action of Object.values(actions)) session()?.setActionHandler(action, null);
    };
  },
};

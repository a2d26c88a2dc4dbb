import { Command, MediaControl, PlaybackState } from "expo-media-control";
import type { NowPlaying, PlayCommand } from "./contract";

export type { PlayCommand, Playing } from "./contract";

const ignore = () => undefined;

// Made when first asked for: the kit looks for its native part as soon as it is loaded.
const getCommands = (): Partial<Record<Command, PlayCommand>> => ({
  [Command.PLAY]: "play",
  [Command.PAUSE]: "pause",
  [Command.NEXT_TRACK]: "next",
  [Command.PREVIOUS_TRACK]: "previous",
});

export const nowPlaying: NowPlaying = {
  show: ({ title, artist, artwork, isPlaying, duration, position, rate }) => {
    const tell = async () => {
      const capabilities = Object.keys(getCommands()) as Command[];
      if (!(await MediaControl.isEnabled())) await MediaControl.enableMediaControls({ capabilities });
      await MediaControl.updateMetadata({
        title,
        artist,
        duration,
        artwork: artwork ? { uri: artwork } : undefined,
      });
      await MediaControl.updatePlaybackState(
        isPlaying ? PlaybackState.PLAYING : PlaybackState.PAUSED,
        position,
        rate,
      );
    };
    tell().catch(ignore);
  },
  hide: () => void MediaControl.disableMediaControls().catch(ignore),
  subscribe: (listener) =>
    MediaControl.addListener(({ command }) => {
      const known = getCommands()[command];
      if (known) listener(known);
    }),
};

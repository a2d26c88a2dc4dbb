import type { Command } from "expo-media-control";
import { appState } from "../app-state";
import type { NowPlaying, PlayCommand } from "./contract";

export type { PlayCommand, Playing } from "./contract";

const ignore = () => undefined;

let last: Promise<unknown> = Promise.resolve();
/** A lesson takes the place of the one before: what that one asked for is done first. */
const inTurn = (task: () => Promise<unknown>) => {
  last = last.then(task).catch(ignore);
};

/** Loaded when something plays: the kit looks for its native part at once. */
async function loadKit() {
  const { Command, MediaControl, PlaybackState } = await import("expo-media-control");
  const commands: Partial<Record<Command, PlayCommand>> = {
    [Command.PLAY]: "play",
    [Command.PAUSE]: "pause",
    [Command.NEXT_TRACK]: "next",
    [Command.PREVIOUS_TRACK]: "previous",
  };
  return { commands, controls: MediaControl, PlaybackState };
}

/**
 * What is hidden in the background could not be shown again there, and the sound would end with it. So it stays for the
 * next sound, at most until the learner is back.
 */
let isShown = false;
const end = () =>
  inTurn(async () => {
    if (!isShown) await (await loadKit()).controls.disableMediaControls();
  });

export const nowPlaying: NowPlaying = {
  show: ({ title, artist, artwork, isPlaying, duration, position, rate }) => {
    isShown = true;
    const tell = async () => {
      const { commands, controls, PlaybackState } = await loadKit();
      const capabilities = Object.keys(commands) as Command[];
      if (!(await controls.isEnabled())) await controls.enableMediaControls({ capabilities });
      await controls.updateMetadata({
        title,
        artist,
        duration,
        artwork: artwork ? { uri: artwork } : undefined,
      });
      await controls.updatePlaybackState(
        isPlaying ? PlaybackState.PLAYING : PlaybackState.PAUSED,
        position,
        rate,
      );
    };
    inTurn(tell);
  },
  hide: () => {
    isShown = false;
    if (appState.getPhase() === "active") return end();
    const stop = appState.subscribe((phase) => {
      if (phase !== "active") return;
      stop();
      end();
    });
  },
  subscribe: (listener) => {
    const listening = loadKit().then(({ commands, controls }) =>
      controls.addListener(({ command }) => {
        const known = commands[command];
        if (known) listener(known);
      }),
    );
    listening.catch(ignore);
    return () => void listening.then((stop) => stop()).catch(ignore);
  },
};

import type { Command } from "expo-media-control";
import type { NowPlaying, PlayCommand, Playing } from "./contract";
import { fetchPicture } from "./picture";

export type { PlayCommand, Playing } from "./contract";

const ignore = () => undefined;

let last: Promise<unknown> = Promise.resolve();
/**
 * Runs the tasks one after the other, so that the tasks for one lesson have ended before those for the next lesson.
 */
const inTurn = (task: () => Promise<unknown>) => {
  last = last.then(task).catch(ignore);
};

/** The library is only imported when something is played, because the import loads its native module. */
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

/** If another sound is expected, it can take over the controls within this time. */
const GAP_MS = 2000;
/**
 * Android ends the app if a foreground service is stopped before it has started. So if the controls have only just been
 * shown, they are hidden after this delay.
 */
const BEGINNING_MS = 1000;
/** The library's promise resolves before its service has stopped, which takes up to this long. */
const ENDING_MS = 600;
/** Id of the notification with the media controls, in the format that `expo-notifications` expects. */
const NOTICE = "expo-notifications://foreign_notifications?id=1001";
const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

let shown: Playing | undefined;
/**
 * Time when the controls were last enabled, or undefined if there is nothing to disable. Starts at 0, so that
 * `end` also removes a notification that the previous run of the app has left.
 */
let begunAt: number | undefined = 0;
/** `uri` is the downloaded file. It is empty until the download has ended. */
let picture = { address: "", uri: "" };
/** Number of listeners. The controls have no buttons if nobody listens to them. */
let listeners = 0;

const end = async () => {
  if (shown || begunAt === undefined) return;
  await (await loadKit()).controls.disableMediaControls();
  begunAt = undefined;
  await wait(ENDING_MS);
  // If the controls' notification was created while the learner was leaving the app, it is still there.
  await (await import("expo-notifications")).dismissNotificationAsync(NOTICE);
};

async function begin() {
  const { commands, controls } = await loadKit();
  if (await controls.isEnabled()) return;
  begunAt = Date.now();
  await controls.enableMediaControls({ capabilities: listeners ? (Object.keys(commands) as Command[]) : [] });
}

async function describe() {
  if (!shown) return;
  const { title, artist, artwork, duration } = shown;
  const uri = artwork === picture.address ? picture.uri : "";
  await (await loadKit()).controls.updateMetadata({
    title,
    artist,
    duration,
    artwork: uri ? { uri } : undefined,
  });
}

/** Downloads the artwork. The controls already show the title during the download. */
function bringPicture(address: string) {
  picture = { address, uri: "" };
  fetchPicture(address).then((uri) => {
    if (picture.address !== address) return;
    picture = { address, uri };
    inTurn(describe);
  }, ignore);
}

export const nowPlaying: NowPlaying = {
  show: (playing) => {
    const { artwork, isPlaying, position, rate } = playing;
    shown = playing;
    inTurn(async () => {
      // If `hide` or a newer `show` was called while this task was waiting, the task is outdated.
      if (shown !== playing) return;
      await begin();
      await describe();
      const { controls, PlaybackState } = await loadKit();
      const state = isPlaying ? PlaybackState.PLAYING : PlaybackState.PAUSED;
      await controls.updatePlaybackState(state, position, rate);
    });
    if (artwork && artwork !== picture.address) bringPicture(artwork);
  },
  hide: (isNextExpected) => {
    shown = undefined;
    const endIn = (ms: number) => void setTimeout(() => inTurn(end), ms);
    // In the background, this timer doesn't run, and the controls stay. This is intended: if they were
    // hidden, Android wouldn't let the app show them again, and the next sound would stop.
    if (isNextExpected) endIn(GAP_MS);
    else if (Date.now() - (begunAt ?? 0) < BEGINNING_MS) endIn(BEGINNING_MS);
    // No delay here: timers don't run after the app was swiped away, and the controls would never disappear.
    else inTurn(end);
  },
  subscribe: (listener) => {
    listeners++;
    const listening = loadKit().then(({ commands, controls }) =>
      controls.addListener(({ command }) => {
        const known = commands[command];
        if (known) listener(known);
      }),
    );
    listening.catch(ignore);
    return () => {
      listeners--;
      listening.then((stop) => stop()).catch(ignore);
    };
  },
};

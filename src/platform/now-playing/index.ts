import type { Command } from "expo-media-control";
import type { NowPlaying, PlayCommand, Playing } from "./contract";
import { fetchPicture } from "./picture";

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

/** As long may the next sound take to come. What is hidden and shown again at once, the library loses. */
const GAP_MS = 2000;
/** The system ends an app that stops such a service before it has begun. */
const BEGINNING_MS = 1000;
/** The library answers before its service has ended. */
const ENDING_MS = 600;
/** Its notice, as the notifications' library names those of others. */
const NOTICE = "expo-notifications://foreign_notifications?id=1001";
const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

let shown: Playing | undefined;
/** When there was last something to end. The run before may have left its notice, if the system ended it. */
let begunAt: number | undefined = 0;
/** On the phone once it is fetched. */
let picture = { address: "", uri: "" };
/** Buttons that nobody hears are not there. */
let listeners = 0;

const end = async () => {
  if (shown || begunAt === undefined) return;
  await (await loadKit()).controls.disableMediaControls();
  begunAt = undefined;
  await wait(ENDING_MS);
  // A notice that began as the app was left belongs to no service, and would stay.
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

/** The words don't wait for it. */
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
      // Hidden again, or told anew, while it waited for its turn.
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
    // What is hidden in the background could not be shown again there, and the sound would end with it. No timer runs
    // there: the notice stays for the next sound, at most until the learner is back.
    if (isNextExpected) endIn(GAP_MS);
    else if (Date.now() - (begunAt ?? 0) < BEGINNING_MS) endIn(BEGINNING_MS);
    // An app that was swiped away lives on with its service, until that ends.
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

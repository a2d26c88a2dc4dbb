/*
 * Keeps the latest copy of each chat room in `controls.rooms` and reports it to the followers of
 * its path. If there is a server, a refresh fetches the room when someone follows it, after a
 * message is sent, or when the page is online again. Without a server, these copies are the rooms
 * themselves. Messages that are still being sent are kept apart, and `tell` appends them to each
 * report until `send` ends.
 */
import { buildValues } from "../build";
import { exposeControls } from "../simulated-device";
import type { Chat, ChatRecord, RoomMessage } from "./contract";

export type { Chat, ChatMessage, ChatRecord, ChatRoom, RoomMessage } from "./contract";

interface Follower {
  path: string;
  report: (record: ChatRecord) => void;
  onLost?: () => void;
}

const TIMEOUT_MS = 20_000;
const server = buildValues.LIVE_CHAT_URL;
const nothing: ChatRecord = { room: null, messages: [] };
/**
 * Followers are compared by identity, so a path can have several.
 */
const followers = new Set<Follower>();
/** Messages written in this browser tab that aren't stored in their room yet. The keys are room paths. */
const written = new Map<string, RoomMessage[]>();
let signInToken = "";

// `refresh` is called when the server reports that a room has changed.
const controls = exposeControls("chat", {
  rooms: {},
  refusal: null,
  change: (path, record) => {
    // The record must be stored first, because `tell` reads it from `rooms`.
    controls.rooms[path] = record;
    tell(path);
  },
  refresh,
});

const followersOf = (path: string) => [...followers].filter((follower) => follower.path === path);

function tell(path: string): void {
  const { room, messages } = controls.rooms[path] ?? nothing;
  // A message can reach the room while its `send` is still running. The stored copy wins: with "a"
  // in the room and "a" and "b" in `written`, the report contains "a" and "b" once each.
  const there = new Set(messages.map(({ id }) => id));
  const more = (written.get(path) ?? []).filter(({ id }) => !there.has(id));
  for (const { report } of followersOf(path)) report({ room, messages: [...messages, ...more] });
}

/** Sends a request to the chat server. Resolves to undefined if there is no chat server. */
async function ask(path: string, body?: object): Promise<unknown> {
  // This comes before the check for a server, so that requests can also be refused when the rooms
  // are in memory.
  if (controls.refusal) throw new Error(controls.refusal);
  if (!server) return undefined;
  // Without a body, `order` is undefined and adds nothing below, so the request is a GET.
  const order = body && { method: "POST", body: JSON.stringify(body) };
  const signal = AbortSignal.timeout(TIMEOUT_MS);
  const answer = await fetch(`${server}/${path}?token=${signInToken}`, { ...order, signal });
  if (!answer.ok) throw new Error(`The chat answered ${answer.status}`);
  return answer.json();
}

async function refresh(path: string): Promise<void> {
  try {
    const record = (await ask(path)) as ChatRecord | undefined;
    // Without a server, the known room is reported again. This gives a new follower its first
    // report.
    controls.change(path, record ?? controls.rooms[path] ?? nothing);
  } catch (error) {
    console.log("A chat room can't be followed", String(error));
    for (const follower of followersOf(path)) {
      // The follower is removed first, so it gets no report after `onLost`. To continue, it has to
      // follow the room again.
      followers.delete(follower);
      follower.onLost?.();
    }
  }
}

function follow(follower: Follower): () => void {
  followers.add(follower);
  void refresh(follower.path);
  return () => void followers.delete(follower);
}

function write(path: string, message: RoomMessage): () => void {
  written.set(path, [...(written.get(path) ?? []), { ...message, isOnItsWay: true }]);
  tell(path);
  return () => {
    written.set(
      path,
      (written.get(path) ?? []).filter(({ id }) => id !== message.id),
    );
    tell(path);
  };
}

// The page received no events while it was offline, so it fetches all followed rooms again.
addEventListener("online", () => {
  // The set makes sure that a path with several followers is fetched once.
  for (const path of new Set([...followers].map((follower) => follower.path))) void refresh(path);
});

export const chat: Chat = {
  signIn: async (token) => {
    // If the request fails, this throws and the former token stays in use.
    await ask("sign-in", { token });
    signInToken = token;
  },
  signOut: async () => {
    signInToken = "";
  },
  followRoom: (chatId, roomId, onRoom, onLost) =>
    follow({ path: `${chatId}/${roomId}`, report: ({ room }) => onRoom(room), onLost }),
  followMessages: (chatId, roomId, onMessages, onLost) =>
    follow({ path: `${chatId}/${roomId}`, report: ({ messages }) => onMessages(messages), onLost }),
  send: async (chatId, roomId, id, message) => {
    const path = `${chatId}/${roomId}`;
    const sent = { ...message, id };
    const forget = write(path, sent);
    try {
      // The inner `await` delays `finally` until the refresh is done. Otherwise the message would
      // disappear from the list until its stored copy arrives.
      if (await ask(path, sent)) return await refresh(path);
      const { room, messages } = controls.rooms[path] ?? nothing;
      controls.change(path, { room, messages: [...messages, sent] });
    } finally {
      // This also runs after a failure, and takes the rejected message off the list.
      forget();
    }
  },
};

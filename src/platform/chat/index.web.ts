import { buildValues } from "../build";
import { openFeed } from "../feed";
import type { Chat, ChatRecord } from "./contract";

export type { Chat, ChatMessage, ChatRecord, ChatRoom } from "./contract";

const server = buildValues.LIVE_CHAT_URL;
const nothing: ChatRecord = { room: null, messages: [] };
const followers = new Set<(path: string) => void>();
let signInToken = "";

// The page keeps the rooms. Where a server plays the service, it says through the device's feed which one changed.
const feed = openFeed("chat", {
  rooms: {},
  refusal: null,
  change: (path, record) => {
    feed.rooms[path] = record;
    for (const follower of [...followers]) follower(path);
  },
  refresh,
});

/** Nothing without a server. */
async function ask(path: string, body?: object): Promise<unknown> {
  if (feed.refusal) throw new Error(feed.refusal);
  if (!server) return undefined;
  const order = body && { method: "POST", body: JSON.stringify(body) };
  const answer = await fetch(`${server}/${path}?token=${signInToken}`, order);
  if (!answer.ok) throw new Error(`The chat answered ${answer.status}`);
  return answer.json();
}

async function refresh(path: string): Promise<void> {
  try {
    const record = (await ask(path)) as ChatRecord | undefined;
    feed.change(path, record ?? feed.rooms[path] ?? nothing);
  } catch (error) {
    console.log("A chat room can't be followed", String(error));
  }
}

function follow(path: string, report: (record: ChatRecord) => void): () => void {
  const follower = (changed: string) => {
    if (changed === path) report(feed.rooms[path]);
  };
  followers.add(follower);
  void refresh(path);
  return () => void followers.delete(follower);
}

export const chat: Chat = {
  signIn: async (token) => {
    await ask("sign-in", { token });
    signInToken = token;
  },
  signOut: async () => {
    signInToken = "";
  },
  followRoom: (chatId, roomId, onRoom) => follow(`${chatId}/${roomId}`, ({ room }) => onRoom(room)),
  followMessages: (chatId, roomId, onMessages) =>
    follow(`${chatId}/${roomId}`, ({ messages }) => onMessages(messages)),
  send: async (chatId, roomId, message) => {
    const path = `${chatId}/${roomId}`;
    if (await ask(path, message)) return;
    const { room, messages } = feed.rooms[path] ?? nothing;
    feed.change(path, { room, messages: [...messages, message] });
  },
};

import { randomUUID } from "node:crypto";
import { json, refuse } from "../kernel/reply";
import { type Call, forLearners, open } from "../kernel/routes";
import { roomsOf } from "./classes";
import { createConversation } from "./conversation";

interface ChatRoom {
  /** Contains `liveClassStatus` and `liveChatStatus`. Null if the class has no chat room yet. */
  room: Record<string, unknown> | null;
  messages: Record<string, unknown>[];
}

/**
 * Chat rooms by path, such as "20260301/7_1234" (day of the class, school and lesson), and the tokens that give
 * access to the messages.
 */
export const createChat = (startedAt: number) => ({
  rooms: new Map<string, ChatRoom>(
    roomsOf(startedAt).map(([path, room]) => [path, { room, messages: createConversation(startedAt) }]),
  ),
  tokens: new Set<string>(),
});

const isSignedIn = ({ school, query }: Call) => school.chat.tokens.has(query.get("token") ?? "");
const pathOf = ({ params }: Call) => `${params.day}/${params.room}`;

function read(call: Call) {
  const { room, messages } = call.school.chat.rooms.get(pathOf(call)) ?? { room: null, messages: [] };
  const inOrder = messages.toSorted((one, other) => Number(one.timestamp) - Number(other.timestamp));
  return json({ room, messages: isSignedIn(call) ? inOrder : [] });
}

function write(call: Call) {
  const { rooms } = call.school.chat;
  if (!isSignedIn(call)) return refuse(403, "Sign in to the chat first.");
  const { room, messages } = rooms.get(pathOf(call)) ?? { room: null, messages: [] };
  // The app sends a message again if it got no response. The id prevents duplicates.
  const others = messages.filter(({ id }) => id === undefined || id !== call.body.id);
  rooms.set(pathOf(call), { room, messages: [...others, { id: randomUUID(), ...call.body }] });
  return json({ message: "Sent" });
}

export const chatRoutes = [
  forLearners("GET", "/learner/v9/live_lessons", ({ school, learner, query }) => {
    const token = `chat-${learner.id}-${query.get("lesson_id")}`;
    school.chat.tokens.add(token);
    return json({ live_chat_token: token });
  }),
  open("chat", "POST", "/sign-in", ({ school, body }) =>
    school.chat.tokens.has(String(body.token))
      ? json({ signedIn: true })
      : refuse(403, "This token opens no chat."),
  ),
  open("chat", "GET", "/:day/:room", read),
  open("chat", "POST", "/:day/:room", write),
];

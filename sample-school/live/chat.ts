import { randomUUID } from "node:crypto";
import { json, refuse } from "../kernel/reply";
import { type Call, forLearners, open } from "../kernel/routes";
import { roomsOf } from "./classes";
import { createConversation } from "./conversation";

interface ChatRoom {
  /** `liveClassStatus` and `liveChatStatus`; null while the class has no room. */
  room: Record<string, unknown> | null;
  messages: Record<string, unknown>[];
}

/** Rooms by "day of the class/school_lesson", such as "20260301/7_1234", and the tokens that open their messages. */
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
  // Sent again, as after an answer that got lost, a message stands there once.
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

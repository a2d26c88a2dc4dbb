import { firebaseMessageType } from "@/core/enums";
import type { ChatMessage, RoomMessage } from "@/platform/chat";

/** A message with every member that a row draws. */
export interface ShownMessage extends ChatMessage {
  id: string;
  isOnItsWay: boolean;
}

const { MESSAGE, JOIN, LEFT } = firebaseMessageType;
const comings: number[] = [JOIN, LEFT];

const textOf = (value: unknown) => (typeof value === "string" ? value : "");

/** Other apps and versions write into the room as well: what isn't as it should be counts as missing. */
const read = (message: RoomMessage): ShownMessage => ({
  id: message.id,
  isOnItsWay: Boolean(message.isOnItsWay),
  userId: typeof message.userId === "number" ? message.userId : textOf(message.userId),
  userName: textOf(message.userName),
  profilePhoto: textOf(message.profilePhoto),
  timestamp: Number(message.timestamp),
  message: textOf(message.message),
  type: Number(message.type ?? MESSAGE),
});

/** The newest first. Schools may keep quiet about who comes and goes. */
export const readMessages = (messages: RoomMessage[], hidesPresence: boolean): ShownMessage[] =>
  messages
    .map(read)
    .filter(({ type }) => !(hidesPresence && comings.includes(type)))
    .reverse();

import { firebaseMessageType } from "@/core/enums";
import type { ChatMessage, RoomMessage } from "@/platform/chat";

/** A chat message in which every field has a value. */
export interface ShownMessage extends ChatMessage {
  id: string;
  isOnItsWay: boolean;
}

const { MESSAGE, JOIN, LEFT } = firebaseMessageType;
const comings: number[] = [JOIN, LEFT];

const textOf = (value: unknown) => (typeof value === "string" ? value : "");

/**
 * Other apps, and other versions of this app, also write to the room. Fields with an invalid value are therefore
 * treated as missing.
 */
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

/** Returns the messages, newest first. Schools can hide the messages about joining and leaving. */
export const readMessages = (messages: RoomMessage[], hidesPresence: boolean): ShownMessage[] =>
  messages
    .map(read)
    .filter(({ type }) => !(hidesPresence && comings.includes(type)))
    .reverse();

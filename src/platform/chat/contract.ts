/** Data about a live class. The school's server stores this data in the chat room of the class. */
export type ChatRoom = Readonly<Record<string, unknown>>;

export interface ChatMessage {
  userId: number | string;
  userName: string;
  profilePhoto: string;
  /** In milliseconds, from the sender's clock. */
  timestamp: number;
  message: string;
  type: number;
}

/**
 * A message as it is stored in the room. Other apps and other versions of this app also write to the room, so any field
 * may be missing.
 */
export interface RoomMessage extends Readonly<Record<string, unknown>> {
  id: string;
  /** True for a message that was written on this device and isn't stored in the room yet. */
  isOnItsWay?: boolean;
}

/** A room with its messages, from oldest to newest. */
export interface ChatRecord {
  room: ChatRoom | null;
  messages: RoomMessage[];
}

type End = () => void;

/**
 * The chat rooms of live classes. Anyone can read the data of a room, but its messages are only available after
 * `signIn`.
 */
export interface Chat {
  signIn(token: string): Promise<void>;
  /** Signs the learner out of the chat. Without this call, the learner stays signed in even after the app restarts. */
  signOut(): Promise<void>;
  /**
   * Calls `onRoom` with the current room and after each change, or with null if there is no room. If the connection to
   * the room fails, `onLost` is called, and `onRoom` is no longer called.
   */
  followRoom(
    chatId: string,
    roomId: string,
    onRoom: (room: ChatRoom | null) => void,
    onLost?: () => void,
  ): End;
  /**
   * Calls `onMessages` with all messages, from oldest to newest, now and after each change. If the connection to the
   * room fails, `onLost` is called, and `onMessages` is no longer called.
   */
  followMessages(
    chatId: string,
    roomId: string,
    onMessages: (messages: RoomMessage[]) => void,
    onLost?: () => void,
  ): End;
  /**
   * Resolves once the message is stored in the room. If a phone is offline, the message is sent when the connection
   * returns. Sending a message twice with the same id creates no duplicate.
   */
  send(chatId: string, roomId: string, id: string, message: ChatMessage): Promise<void>;
}

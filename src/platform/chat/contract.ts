/** What the platform says of a live class in its room. */
export type ChatRoom = Readonly<Record<string, unknown>>;

export interface ChatMessage {
  userId: number | string;
  userName: string;
  profilePhoto: string;
  /** Milliseconds, by the sender's clock. */
  timestamp: number;
  message: string;
  type: number;
}

/** A message as its room reports it; what other apps wrote may lack anything. */
export interface RoomMessage extends Readonly<Record<string, unknown>> {
  id: string;
  /** Written here, and not yet in the room. */
  isOnItsWay?: boolean;
}

/** A room with its messages, the oldest first. */
export interface ChatRecord {
  room: ChatRoom | null;
  messages: RoomMessage[];
}

type End = () => void;

/** The rooms of live classes. Everybody may see how a class stands; its messages take a sign-in here first. */
export interface Chat {
  signIn(token: string): Promise<void>;
  /** The system keeps the sign-in over restarts, until this. */
  signOut(): Promise<void>;
  /** Reports the room now and at each change; null while there is none. After `onLost` nothing more comes. */
  followRoom(
    chatId: string,
    roomId: string,
    onRoom: (room: ChatRoom | null) => void,
    onLost?: () => void,
  ): End;
  /** Reports all messages now and at each change, the oldest first. After `onLost` nothing more comes. */
  followMessages(
    chatId: string,
    roomId: string,
    onMessages: (messages: RoomMessage[]) => void,
    onLost?: () => void,
  ): End;
  /**
   * Settles once the message is in the room; without a network that waits for one. A message that is sent again under
   * the same id does not appear twice.
   */
  send(chatId: string, roomId: string, id: string, message: ChatMessage): Promise<void>;
}

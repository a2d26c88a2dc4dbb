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

/** A room with its messages, the oldest first. */
export interface ChatRecord {
  room: ChatRoom | null;
  messages: ChatMessage[];
}

type End = () => void;

/** The rooms of live classes. They open only to somebody who has signed in here, so sign in before following one. */
export interface Chat {
  signIn(token: string): Promise<void>;
  /** The system keeps the sign-in over restarts, until this. */
  signOut(): Promise<void>;
  /** Reports the room now and at each change; null while there is none. */
  followRoom(chatId: string, roomId: string, onRoom: (room: ChatRoom | null) => void): End;
  /** Reports all messages now and at each change, the oldest first. */
  followMessages(chatId: string, roomId: string, onMessages: (messages: ChatMessage[]) => void): End;
  /** Settles once the message is in the room. */
  send(chatId: string, roomId: string, message: ChatMessage): Promise<void>;
}

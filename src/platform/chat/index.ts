/*
 * Connects the chat to Firestore and to Firebase's sign-in. A room is a document such as
 * `LiveChats/20260301/Rooms/7_1`, and its messages are a collection below it. Both kinds of
 * listeners are started through `follow`, which treats an exception at the start like a later
 * error from the server.
 */
import type { Chat } from "./contract";

export type { Chat, ChatMessage, ChatRecord, ChatRoom, RoomMessage } from "./contract";

// Firebase is only loaded when a live class is first opened.
const loadStore = (): typeof import("@react-native-firebase/firestore") =>
  require("@react-native-firebase/firestore");
const loadAuth = (): typeof import("@react-native-firebase/auth") => require("@react-native-firebase/auth");

const pathOf = (chatId: string, roomId: string) => ["LiveChats", chatId, "Rooms", roomId] as const;

/**
 * Calls `onLost` if the subscription fails: immediately in a build without Firebase's settings, or later if
 * the server rejects it.
 */
function follow(subscribe: (onError: (error: unknown) => void) => () => void, onLost?: () => void) {
  const lose = (error: unknown) => {
    console.log("A chat room can't be followed", String(error));
    onLost?.();
  };
  try {
    return subscribe(lose);
  } catch (error) {
    lose(error);
    // Nothing was subscribed, but the caller still gets a function to call at the end.
    return () => undefined;
  }
}

export const chat: Chat = {
  signIn: async (token) => {
    const { getAuth, signInWithCustomToken } = loadAuth();
    await signInWithCustomToken(getAuth(), token);
  },
  signOut: async () => {
    const { getAuth, signOut } = loadAuth();
    // Firebase rejects a sign-out if nobody is signed in.
    if (getAuth().currentUser) await signOut(getAuth());
  },
  followRoom: (chatId, roomId, onRoom, onLost) =>
    follow((onError) => {
      const { doc, getFirestore, onSnapshot } = loadStore();
      const room = doc(getFirestore(), ...pathOf(chatId, roomId));
      // `data()` returns undefined for a document that doesn't exist.
      return onSnapshot(room, (document) => onRoom(document.data() ?? null), onError);
    }, onLost),
  followMessages: (chatId, roomId, onMessages, onLost) =>
    follow((onError) => {
      const { collection, getFirestore, onSnapshot, orderBy, query } = loadStore();
      const messages = collection(getFirestore(), ...pathOf(chatId, roomId), "Messages");
      // Without the metadata changes, there would be no report when the server confirms a message,
      // and `isOnItsWay` would stay true. The document's id comes after its data, so that a stored
      // `id` field can't replace it.
      return onSnapshot(
        query(messages, orderBy("timestamp", "asc")),
        { includeMetadataChanges: true },
        ({ docs }) =>
          onMessages(
            docs.map((document) => ({
              ...document.data(),
              id: document.id,
              isOnItsWay: document.metadata.hasPendingWrites,
            })),
          ),
        onError,
      );
    }, onLost),
  send: async (chatId, roomId, id, message) => {
    const { doc, getFirestore, setDoc } = loadStore();
    // The id names the document, so a repeated message overwrites the first one.
    await setDoc(doc(getFirestore(), ...pathOf(chatId, roomId), "Messages", id), message);
  },
};

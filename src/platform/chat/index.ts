import type { Chat, ChatMessage } from "./contract";

export type { Chat, ChatMessage, ChatRecord, ChatRoom } from "./contract";

// Loaded when a live class is first opened.
const loadStore = (): typeof import("@react-native-firebase/firestore") =>
  require("@react-native-firebase/firestore");
const loadAuth = (): typeof import("@react-native-firebase/auth") => require("@react-native-firebase/auth");

const pathOf = (chatId: string, roomId: string) => ["LiveChats", chatId, "Rooms", roomId] as const;

const logEnd = (error: unknown) => console.log("A chat room can't be followed", String(error));

/** What came last stays on the screen, also where a build lacks the service's settings. */
function follow(subscribe: () => () => void): () => void {
  try {
    return subscribe();
  } catch (error) {
    logEnd(error);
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
    if (getAuth().currentUser) await signOut(getAuth());
  },
  followRoom: (chatId, roomId, onRoom) =>
    follow(() => {
      const { doc, getFirestore, onSnapshot } = loadStore();
      const room = doc(getFirestore(), ...pathOf(chatId, roomId));
      return onSnapshot(room, (document) => onRoom(document.data() ?? null), logEnd);
    }),
  followMessages: (chatId, roomId, onMessages) =>
    follow(() => {
      const { collection, getFirestore, onSnapshot, orderBy, query } = loadStore();
      const messages = collection(getFirestore(), ...pathOf(chatId, roomId), "Messages");
      return onSnapshot(
        query(messages, orderBy("timestamp", "asc")),
        ({ docs }) => onMessages(docs.map((document) => document.data() as ChatMessage)),
        logEnd,
      );
    }),
  send: async (chatId, roomId, message) => {
    const { addDoc, collection, getFirestore } = loadStore();
    await addDoc(collection(getFirestore(), ...pathOf(chatId, roomId), "Messages"), message);
  },
};

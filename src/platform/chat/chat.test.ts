/*
 * Tests the Firestore side of the chat with a mock that stores each listener under its path. The
 * test then plays the server: it calls the stored callbacks with snapshots or errors, and compares
 * what the chat passes on.
 */
import { type ChatRoom, chat, type RoomMessage } from ".";

type Report = (snapshot: object) => void;
type Lose = (error: Error) => void;
/** The Firestore listeners by path. Their events have the format of `ReactNativeFirebaseFirestoreSerialize.java`. */
const mockFollowed: Record<string, { report: Report; lose: Lose }> = {};
/**
 * If `isMissing` is true, `getFirestore` throws, as in a build without Firebase's settings.
 */
const mockKit = { isMissing: false };
jest.mock("@react-native-firebase/firestore", () => {
  const pathOf = (_store: object, ...names: string[]) => ({ path: names.join("/") });
  return {
    getFirestore: () => {
      if (mockKit.isMissing) throw new Error("No Firebase App '[DEFAULT]' has been created");
      return {};
    },
    doc: pathOf,
    collection: pathOf,
    orderBy: () => ({}),
    query: (source: object) => source,
    onSnapshot: ({ path }: { path: string }, ...rest: unknown[]) => {
      // The callbacks are the last two arguments. Only the messages' listener has options in front
      // of them.
      const [report, lose] = rest.slice(-2) as [Report, Lose];
      mockFollowed[path] = { report, lose };
      return () => delete mockFollowed[path];
    },
  };
});

const ROOM = "LiveChats/20260301/Rooms/7_1";

test("changes of a room and its messages are reported until the listener fails", () => {
  const rooms: (ChatRoom | null)[] = [];
  const messages: RoomMessage[][] = [];
  const onLost = jest.fn();
  jest.spyOn(console, "log").mockImplementation();
  chat.followRoom("20260301", "7_1", (room) => rooms.push(room), onLost);
  const end = chat.followMessages("20260301", "7_1", (list) => messages.push(list), onLost);
  mockFollowed[ROOM].report({ data: () => undefined });
  mockFollowed[ROOM].report({ data: () => ({ liveClassStatus: "Started" }) });
  expect(rooms).toEqual([null, { liveClassStatus: "Started" }]);

  const entry = (id: string, hasPendingWrites: boolean) => ({
    id,
    metadata: { fromCache: false, hasPendingWrites },
    // The stored `id` differs from the document's id, which must win.
    data: () => ({ id: "what its writer says", message: "Hi" }),
  });
  mockFollowed[`${ROOM}/Messages`].report({ docs: [entry("a", false), entry("b", true)] });
  expect(messages).toEqual([
    [
      { id: "a", message: "Hi", isOnItsWay: false },
      { id: "b", message: "Hi", isOnItsWay: true },
    ],
  ]);
  mockFollowed[ROOM].lose(new Error("permission-denied"));
  expect(onLost).toHaveBeenCalledTimes(1);
  end();
  // Removing a listener deletes its entry, so only the room's listener is left.
  expect(Object.keys(mockFollowed)).toEqual([ROOM]);

  mockKit.isMissing = true;
  // The mock throws during this call, so `onLost` is called before it returns.
  chat.followRoom("20260301", "7_2", () => undefined, onLost);
  expect(onLost).toHaveBeenCalledTimes(2);
});

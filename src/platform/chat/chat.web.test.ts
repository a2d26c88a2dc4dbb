/*
 * Tests the web chat with rooms in memory: which listeners get reports, and how a message appears
 * before and after it is stored. Rooms are changed through the simulated device. Following a room
 * starts an asynchronous refresh, so the tests wait for the first report.
 */
import { type ChatMessage, chat, type RoomMessage } from ".";

// No chat server is configured, so the module keeps the rooms in memory.
jest.mock("../build", () => ({ buildValues: {} }));

const message: ChatMessage = {
  userId: 5,
  userName: "Maya",
  profilePhoto: "",
  timestamp: 9,
  message: "Hi",
  type: 2,
};
/**
 * A timer runs after the pending promise callbacks, so the refresh is finished by then.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

test("a room reports its data and each change until the listener is removed", async () => {
  const rooms: unknown[] = [];
  const ends = [
    chat.followRoom("20260301", "7_1", (room) => rooms.push(room)),
    chat.followMessages("20260301", "7_1", () => undefined),
  ];
  await settle();
  const feed = globalThis.__device?.chat;
  feed?.change?.("20260301/7_1", { room: { liveClassStatus: "Started" }, messages: [] });
  expect([rooms[0], rooms.at(-1)]).toEqual([null, { liveClassStatus: "Started" }]);
  for (const end of ends) end();
  const reports = rooms.length;
  feed?.change?.("20260301/7_1", { room: null, messages: [] });
  expect(rooms).toHaveLength(reports);
});

test("a message is shown immediately, and removed if the room rejects it", async () => {
  const reports: RoomMessage[][] = [];
  const end = chat.followMessages("20260301", "7_2", (list) => reports.push(list));
  await settle();
  const sending = chat.send("20260301", "7_2", "a", message);
  // `send` reports the message before it waits for anything, so the list already contains it.
  expect(reports.at(-1)).toEqual([{ ...message, id: "a", isOnItsWay: true }]);
  await sending;
  expect(reports.at(-1)).toEqual([{ ...message, id: "a" }]);

  // From now on, each request fails with this text.
  Object.assign(globalThis.__device?.chat ?? {}, { refusal: "permission-denied" });
  await expect(chat.send("20260301", "7_2", "b", message)).rejects.toThrow("permission-denied");
  // Only message "a" is left, because "b" was taken back.
  expect(reports.at(-1)).toHaveLength(1);
  end();
});

import { type ChatMessage, chat } from ".";

// Without a server the page itself keeps the rooms.
jest.mock("../build", () => ({ buildValues: {} }));

const message: ChatMessage = {
  userId: 5,
  userName: "Maya",
  profilePhoto: "",
  timestamp: 9,
  message: "Hi",
  type: 2,
};
const settle = () => new Promise((resolve) => setTimeout(resolve));

test("a followed room reports what it holds and each change, until nobody follows it", async () => {
  const rooms: unknown[] = [];
  const messages: unknown[] = [];
  const ends = [
    chat.followRoom("20260301", "7_1", (room) => rooms.push(room)),
    chat.followMessages("20260301", "7_1", (list) => messages.push(list)),
  ];
  await settle();
  const feed = globalThis.__device?.chat;
  feed?.change?.("20260301/7_1", { room: { liveClassStatus: "Started" }, messages: [] });
  await chat.send("20260301", "7_1", message);
  await chat.send("20260301", "7_2", message);
  expect([rooms[0], rooms.at(-1), messages.at(-1)]).toEqual([
    null,
    { liveClassStatus: "Started" },
    [message],
  ]);

  Object.assign(feed ?? {}, { refusal: "permission-denied" });
  await expect(chat.send("20260301", "7_1", message)).rejects.toThrow("permission-denied");
  for (const end of ends) end();
  const reports = rooms.length;
  feed?.change?.("20260301/7_1", { room: null, messages: [] });
  expect(rooms).toHaveLength(reports);
});

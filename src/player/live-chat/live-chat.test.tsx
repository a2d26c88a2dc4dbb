/*
 * Tests the chat from the learner's side, with the real hooks and components but a mocked chat
 * service and token request. Each test renders `Page`, presses "Join" and then plays the service
 * by calling `tell` with a state of the room or `report` with its messages. What is checked is the
 * visible text and the calls that reached the two mocks.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { type SchoolConfiguration, setSchoolConfigData } from "@/core/config";
import { executeCall } from "@/core/http";
import { composeStore, StoreProvider } from "@/core/store";
import { loadPageTexts } from "@/i18n";
import { type ChatRoom, chat, type RoomMessage } from "@/platform/chat";
import { LiveChatRoom, useLiveRoom } from ".";

// Only `executeCall` is replaced. The rest of the module stays real for the code that imports it.
jest.mock("@/core/http", () => ({ ...jest.requireActual("@/core/http"), executeCall: jest.fn() }));
jest.mock("@/platform/chat");
const ask = executeCall as jest.Mock;
const service = chat as jest.Mocked<typeof chat>;
beforeAll(loadPageTexts);

/**
 * User 101 is the learner, so a message with this `userId` counts as their own.
 */
const learner = composeStore([
  {
    name: "learner",
    selectSharedAuthToken: () => "t",
    selectSharedUserId: () => 101,
    selectSharedUserName: () => "Maya",
    selectSharedUserProfilePhoto: () => null,
  },
]);

/** Callbacks that the app has registered with the mocked chat service. */
let tell: (room: ChatRoom | null) => Promise<void>;
let report: (messages: RoomMessage[]) => Promise<void>;
const end = jest.fn();
beforeEach(() => {
  // This also removes the implementations of the mocks, so all of them have to be set again below.
  jest.resetAllMocks();
  ask.mockResolvedValue({ response: { live_chat_token: "chat-101" } });
  service.signIn.mockResolvedValue();
  service.send.mockResolvedValue();
  service.followRoom.mockImplementation((_day, _name, onRoom) => {
    // `act` lets React finish the updates that the callback causes before the test goes on.
    tell = (room) => act(async () => onRoom(room));
    // Both subscriptions return the same function for ending them, so its calls can be counted
    // together.
    return end;
  });
  service.followMessages.mockImplementation((_day, _name, onMessages) => {
    report = (messages) => act(async () => onMessages(messages));
    return end;
  });
});

/**
 * Hides the chat when `isUpright` is false, but keeps `useLiveRoom` mounted, and with it the
 * drafts.
 */
function Page({ isUpright }: { isUpright: boolean }) {
  // The chat room belongs to the local day on which the class ends. This is 1 March in the tests' time zone.
  const room = useLiveRoom({ lessonId: 88, end: "2026-03-02T04:30:00Z" });
  return (
    <>
      <Text onPress={() => room.callbacks.toogleLivePlayerMode?.(true)}>Join</Text>
      <Text onPress={() => room.callbacks.toogleLivePlayerMode?.(false)}>Close</Text>
      {isUpright && room.isOpen && <LiveChatRoom room={room} />}
    </>
  );
}
const page = (isUpright = true) => (
  <StoreProvider store={learner}>
    <Page isUpright={isUpright} />
  </StoreProvider>
);
const press = (name: string) => act(async () => fireEvent.press(screen.getByText(name)));
/**
 * "Streaming" stands for a class that is already running, so the app signs in as soon as the state
 * arrives.
 */
async function join(status = "Streaming") {
  render(page());
  await press("Join");
  await tell({ liveClassStatus: status });
}
const field = () => screen.getByPlaceholderText("Add comment here");
const type = (text: string) => fireEvent.changeText(field(), text);
const send = () => act(async () => fireEvent.press(screen.getByLabelText("Send comment")));
/**
 * `queryByText` returns null for a missing text instead of throwing, so absence can be tested too.
 */
const isSeen = (text: string | RegExp) => Boolean(screen.queryByText(text));

test("opens the chat while the class is running, and requests a token each time it starts", async () => {
  render(page());
  expect(service.followRoom).not.toHaveBeenCalled();
  await press("Join");
  expect(service.followRoom.mock.calls[0].slice(0, 2)).toEqual(["20260301", expect.stringMatching(/_88$/)]);
  // Each step has the room, the expected words and the total number of token requests so far.
  // "Started" requests a token every time, hence 1 and later 2. "Streaming" and "Interrupted"
  // would do so only if there had been no attempt yet.
  const steps: [ChatRoom | null, string, number][] = [
    [null, "Live Class has not yet started", 0],
    [{ liveClassStatus: "Started" }, "Live chat", 1],
    [{ liveClassStatus: "Streaming" }, "Live chat", 1],
    [{ liveClassStatus: "Interrupted" }, "Live chat", 1],
    [{ liveClassStatus: "Streaming", liveChatStatus: "disabled" }, "Live chat is disabled", 1],
    [{ liveClassStatus: "Started" }, "Live chat", 2],
    [{ liveClassStatus: "Completed" }, "Session Terminated", 2],
  ];
  for (const [room, words, requests] of steps) {
    await tell(room);
    // The words are part of both arrays so that a failure names the step.
    expect([words, isSeen(words), ask.mock.calls.length]).toEqual([words, true, requests]);
  }
  await press("Close");
  // One call ends the subscription to the room. The others end each subscription to messages that
  // was started along the way.
  expect(end).toHaveBeenCalledTimes(1 + service.followMessages.mock.calls.length);
});

test("allows a retry if signing in to the chat fails, and loads messages only afterwards", async () => {
  // Only the first attempt fails. The retry uses the successful sign-in from `beforeEach`.
  service.signIn.mockRejectedValueOnce(new Error("expired"));
  await join();
  expect(service.followMessages).not.toHaveBeenCalled();
  await press("Try Again");
  expect(service.followMessages).toHaveBeenCalledTimes(1);
});

test("shows messages of other people as plain text, even if they are invalid", async () => {
  await join();
  const other = { userId: 7, userName: "Jo", timestamp: Date.now(), type: 2 };
  // Messages "c" and "d" have no expected text. They are there to show that wrong or absent fields
  // don't break the list.
  await report([
    { id: "a", type: 3, userId: 101, userName: "Maya", message: "user joined" },
    { id: "b", ...other, message: "<b>Hi</b> &amp; hello" },
    { id: "c", ...other, message: { html: "<script>" }, userName: null, timestamp: "soon" },
    { id: "d" },
    { id: "e", ...other, message: "Wait", isOnItsWay: true },
  ]);
  for (const text of ["You joined the room", "<b>Hi</b> &amp; hello", "Wait", " • Sending"])
    expect([text, isSeen(text)]).toEqual([text, true]);
});

test("sends a message once, and returns a failed one to the field without replacing a newer draft", async () => {
  // Keeps the first message pending until the test rejects it.
  let refuse = (_reason: Error) => {};
  service.send.mockReturnValueOnce(
    new Promise((_, reject) => {
      refuse = reject;
    }),
  );
  await join();
  type(" How warm? ");
  // Both presses happen before React renders again, so the second one still sees the old draft and
  // must be stopped by its id.
  await act(async () => {
    const button = screen.getByLabelText("Send comment");
    fireEvent.press(button);
    fireEvent.press(button);
  });
  expect(service.send).toHaveBeenCalledTimes(1);
  expect(field().props.value).toBe("");
  type("And rye?");
  // The phone is rotated while the request is pending.
  screen.rerender(page(false));
  // The refusal arrives while the chat is hidden, so the message must be returned without the
  // input field being mounted.
  await act(async () => refuse(new Error("permission-denied")));
  screen.rerender(page());
  // The refused message waits behind the newer draft, but its error is already visible.
  expect([field().props.value, isSeen(/went wrong/)]).toEqual(["And rye?", true]);
  await send();
  expect(field().props.value).toBe(" How warm? ");
  await send();
  const sent = service.send.mock.calls.map(([, , id, { message }]) => [message, id]);
  expect(sent.map(([message]) => message)).toEqual(["How warm?", "And rye?", "How warm?"]);
  // The retry uses the id of the first attempt, so the room can't contain the message twice.
  expect(sent[2][1]).toBe(sent[0][1]);
  expect([field().props.value, isSeen(/went wrong/)]).toEqual(["", false]);

  // The message was sent, but the response is lost.
  service.send.mockRejectedValueOnce(new Error("timeout"));
  type("Thanks");
  await send();
  expect(field().props.value).toBe("Thanks");
  // Calls 0 to 2 were the three messages above, so call 3 is "Thanks", and its argument 2 is the
  // id.
  await report([{ id: service.send.mock.calls[3][2], message: "Thanks", type: 2, userId: 101 }]);
  expect(field().props.value).toBe("");
  // The opposite order: the message reaches the room first, and the refusal comes afterwards. The
  // draft is then removed because the drafts changed, not the messages.
  service.send.mockImplementationOnce(async (_day, _name, id, message) => {
    await report([{ ...message, id }]);
    throw new Error("timeout");
  });
  type("Bye");
  await send();
  expect(field().props.value).toBe("");
});

test("hides messages about joining and leaving, but still sends them", async () => {
  setSchoolConfigData({ schoolData: { hide_chat_user_presence: true } } as SchoolConfiguration);
  await join();
  await report([{ id: "a", type: 4, userId: 7, userName: "Jo", message: "user left" }]);
  expect(isSeen(/left the room/)).toBe(false);
  await press("Close");
  // The setting affects only what is displayed: joining still posts type 3 and closing type 4.
  expect(service.send.mock.calls.map(([, , , { message, type: kind }]) => [message, kind])).toEqual([
    ["user joined", 3],
    ["user left", 4],
  ]);
});

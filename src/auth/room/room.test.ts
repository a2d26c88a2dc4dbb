/*
 * Tests sending, reconnecting and signing out through the functions that the room's index exports,
 * with a fake connection instead of a network. `socketService` is real and shared by the tests, so
 * it is cleared after each one. Fake timers step through the waits, and the chosen times lie just
 * around or well beyond the limits in the code.
 */
import { EventEmitter } from "node:events";
import { resetNavigationState } from "@/navigation";
import { openConnection } from "./connection";
import {
  disconnectSocketEvents,
  getSocketConnectionEvents,
  socketJoinRoom,
  socketSendMessage,
  socketService,
} from "./index";

jest.mock("@/navigation", () => ({ resetNavigationState: jest.fn() }));
// Only `openConnection` is replaced. The real waiting times stay, because the reconnect delay is
// calculated from them.
jest.mock("./connection", () => ({
  ...jest.requireActual("./connection"),
  openConnection: jest.fn(),
}));
jest.mock("@/core/services", () => ({
  Toast: jest.fn(),
  socketService: {
    // Loads the service only when a command is sent. `socketService` itself imports the mocked
    // module, so loading it here at once would be circular.
    handleSocketActions: (call: never) => require("./socketService").socketService.handleSocketActions(call),
  },
}));

/** A fake connection whose server side is controlled by the test. */
class FakeConnection extends EventEmitter {
  /**
   * Takes the place of Socket.IO's manager, on which the reconnect listeners are registered.
   */
  io = new EventEmitter();
  /**
   * False means that Socket.IO won't retry by itself, so the code's own reconnect has to run.
   */
  active = false;
  sent: unknown[] = [];
  answer: [error: unknown, response?: unknown] = [null, "ok"];
  connect = jest.fn();
  disconnect = jest.fn();
  /**
   * Imitates `timeout(ms).emit(...)` and replies at once, so tests needn't wait for a response.
   */
  timeout = () => ({
    emit: (_event: string, command: unknown, reply: (...answer: unknown[]) => void) => {
      this.sent.push(command);
      reply(...this.answer);
    },
  });
}

const open = (authToken = "token") =>
  getSocketConnectionEvents({ authData: { authToken } }) as unknown as FakeConnection;
const zoe = { studentId: 5, studentName: "Zoe" };

beforeEach(() => {
  // The clock starts at 1000, which is why the message sent below has the id 1000.
  jest.useFakeTimers({ now: 1000 });
  // Each call creates a new object, so that the connections of two learners can be told apart.
  jest.mocked(openConnection).mockImplementation(() => new FakeConnection() as never);
  jest.spyOn(console, "log").mockImplementation();
});
afterEach(() => {
  // Without this, the next test would get the previous test's connection.
  socketService.clearSocket();
  jest.restoreAllMocks();
});

test("a command is sent completely and gets its response, or is not sent at all", () => {
  const connection = open();
  const reply = jest.fn();
  const roomData = { roomType: 1, roomId: 9 };
  const messageData = { type: "text", message: "Hi" };
  // Each of these users fails for a different reason: no data, an id of 0 and an empty name.
  for (const userData of [undefined, { ...zoe, studentId: 0 }, { ...zoe, studentName: "" }])
    socketSendMessage({ roomData, userData, messageData, sendMessageResponse: reply });
  socketJoinRoom({ roomData: { ...roomData, roomId: 0 }, userData: zoe, joinRoomResponse: reply });
  expect([connection.sent, reply.mock.calls]).toEqual([[], []]);

  socketSendMessage({ roomData, userData: zoe, messageData, schoolId: 3, sendMessageResponse: reply });
  expect(connection.sent).toEqual([
    {
      command: 3,
      school_id: 3,
      user_data: { user_id: 5, user_name: "Zoe" },
      room_data: { room_type: 1, room_id: 9 },
      command_data: { msg_id: 1000, msg: { type: "text", text: "Hi" } },
    },
  ]);
  // An error without a response: the command is still recorded as sent, but the callback isn't
  // called, so "ok" remains its only call.
  connection.answer = ["timeout"];
  socketJoinRoom({ roomData, userData: zoe, joinRoomResponse: reply });
  expect(connection.sent[1]).toMatchObject({ join_data: {} });
  expect(reply.mock.calls).toEqual([["ok"]]);
});

test("a failed connection is retried after a delay, but not after a rejected token", () => {
  const connection = open();
  // Opening again returns the same connection. If it attached the listeners twice, `connect` would
  // be called twice below.
  open();
  connection.emit("connect_error", new Error("Authentication failed: expired"));
  jest.advanceTimersByTime(10_000);
  expect(connection.connect).not.toHaveBeenCalled();

  connection.emit("connect_error", new Error("refused"));
  // One millisecond less than the shortest wait of 3000.
  jest.advanceTimersByTime(2999);
  expect(connection.connect).not.toHaveBeenCalled();
  // Now 5001 ms have passed, more than the longest wait, so the result doesn't depend on the
  // random delay.
  jest.advanceTimersByTime(2002);
  expect(connection.connect).toHaveBeenCalledTimes(1);

  connection.emit("disconnect", "io server disconnect");
  // The disconnect above has started a wait, which must now end without a further `connect`.
  disconnectSocketEvents();
  jest.advanceTimersByTime(10_000);
  expect(connection.connect).toHaveBeenCalledTimes(1);
});

test("another learner gets a new connection, which the delayed sign-out of the previous one doesn't close", () => {
  const first = open("first");
  socketService.disconnectSoon(disconnectSocketEvents);
  // Signing in within the 2000 ms delay closes the first connection at once and cancels the timer,
  // which would otherwise have closed the second one.
  const second = open("second");
  expect(first.disconnect).toHaveBeenCalled();
  expect(openConnection).toHaveBeenLastCalledWith("second");
  jest.advanceTimersByTime(5000);
  expect(second.disconnect).not.toHaveBeenCalled();
});

// The columns are the case, the device that joined, the learner who joined, and whether this
// device signs out. This device is "a" and its learner is 5.
test.each([
  ["another phone of the learner", { id: "b" }, 5, true],
  ["this phone", { id: "a" }, 5, false],
  ["a phone without an id", { id: "" }, 5, false],
  ["another learner", { id: "b" }, 6, false],
])("a join from %s signs this device out only if it replaces it", (_, join_data, user_id, isSignedOut) => {
  const restart = jest.mocked(resetNavigationState).mockClear();
  const connection = open();
  const doResetAuthState = jest.fn();
  const watch = () =>
    socketService.handleSchoolLevelNotificationEvent({ deviceId: "a", studentId: 5, doResetAuthState });
  watch();
  // The second registration must be ignored, or the sign-out would run twice.
  watch();
  connection.emit("notification", { notification: 1, join_data, user_data: { user_id } });
  expect(doResetAuthState).not.toHaveBeenCalled();
  // The sign-out waits 1000 ms, so that the learner can read the message first.
  jest.advanceTimersByTime(1000);
  expect(doResetAuthState).toHaveBeenCalledTimes(isSignedOut ? 1 : 0);
  expect(restart).toHaveBeenCalledTimes(isSignedOut ? 1 : 0);
});

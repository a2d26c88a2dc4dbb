/*
 * Tests the phone version of `push` against mocks of the permission library and Firebase.
 * `mockSystem` plays the system's permission state, and `mockMessages` holds the listeners that
 * `push` registers, so a test can deliver messages by calling them. Both objects keep their state
 * from one test to the next.
 */
import { push } from ".";

/**
 * `isAllowed` is the learner's next answer, `isGranted` the current state, and `questions` counts
 * the requests.
 */
const mockSystem = { isGranted: false, isAllowed: true, questions: 0 };
jest.mock("expo-notifications", () => {
  // The response of `NotificationPermissionsModule.kt` on Android 13 and later.
  const answer = async () => ({
    expires: "never",
    status: mockSystem.isGranted ? "granted" : "denied",
    granted: mockSystem.isGranted,
    canAskAgain: true,
    android: { importance: 3, interruptionFilter: 1 },
  });
  const ask = () => {
    mockSystem.questions += 1;
    mockSystem.isGranted = mockSystem.isAllowed;
    return answer();
  };
  return { getPermissionsAsync: answer, requestPermissionsAsync: ask };
});

// `NativeRNFBTurboMessaging.java` reports a press on a notification as an event. In addition, `getInitialNotification`
// returns the message of the notification, once for each activity that the press has created.
const mockMessages = {
  // Does nothing until `push` subscribes. Each new subscription then replaces the previous
  // listener.
  open: (_message: object) => {},
  receive: (_message: object) => {},
  initial: null as object | null,
};
jest.mock("@react-native-firebase/messaging", () => ({
  getMessaging: () => ({}),
  // Returns the same message at every call, so only the check in `push` can turn a repeated one
  // into null.
  getInitialNotification: async () => mockMessages.initial,
  onNotificationOpenedApp: (_messaging: object, listener: (message: object) => void) => {
    mockMessages.open = listener;
    return () => undefined;
  },
  onMessage: (_messaging: object, listener: (message: object) => void) => {
    mockMessages.receive = listener;
    return () => undefined;
  },
}));

test("notifications are only permitted after the learner has allowed them", async () => {
  // The count of 0 proves that checking the permission doesn't ask the learner.
  expect([await push.isPermitted(), mockSystem.questions]).toEqual([false, 0]);
  expect([await push.requestPermission(), mockSystem.questions]).toEqual([true, 1]);
  expect(await push.isPermitted()).toBe(true);
  // The next request copies this into `isGranted`, so a permission that was granted before is
  // refused now.
  mockSystem.isAllowed = false;
  expect(await push.requestPermission()).toBe(false);
});

test("a press is reported once, even if the library reports it repeatedly", async () => {
  const heard: unknown[] = [];
  push.onOpened(({ data }) => heard.push(data));
  // `ttl` and `priority` must not appear in the results, because `push` passes on only `data`.
  const message = (messageId: string) => ({
    messageId,
    data: { link: `/${messageId}` },
    ttl: 60,
    priority: 1,
  });
  mockMessages.initial = message("a");
  expect(await push.getInitialMessage()).toEqual({ data: { link: "/a" } });
  expect(await push.getInitialMessage()).toBeNull();
  mockMessages.initial = message("b");
  // The event reports "b" first, so `getInitialMessage` must return null for the same `messageId`.
  mockMessages.open(message("b"));
  expect([heard, await push.getInitialMessage()]).toEqual([[{ link: "/b" }], null]);
});

test("a message without data is passed on without data", () => {
  const heard: unknown[] = [];
  // Keeps the whole message, not just its `data`, to show that an empty record is left out
  // entirely.
  push.onMessage((message) => heard.push(message));
  // `ReactNativeFirebaseMessagingSerializer.java` always adds the `data` record.
  mockMessages.receive({ messageId: "c", data: {}, notification: { title: "Hello", android: {} } });
  mockMessages.receive({ messageId: "d", data: { title: "Hello" } });
  expect(heard).toEqual([{}, { data: { title: "Hello" } }]);
});

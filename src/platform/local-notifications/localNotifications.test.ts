/*
 * Runs the module and the library's JavaScript on mocked native parts, and checks that each press
 * is reported once and that a picture follows its notification. `press` plays the native side and
 * leaves its response in `mockEmitter`, where the next `start` finds it.
 */
import type { NotificationEvent } from "./contract";

type Listener = (event: object) => void;

// The library's own JavaScript runs. This mock replaces its native module, `NotificationsEmitter.kt`.
const mockEmitter = {
  __expo_module_name__: "ExpoNotificationsEmitter",
  listeners: new Set<Listener>(),
  last: null as object | null,
  addListener: (name: string, listener: Listener) => {
    // Listeners for other events are accepted but not kept, so these tests hear presses only.
    if (name === "onDidReceiveNotificationResponse") mockEmitter.listeners.add(listener);
    return { remove: () => mockEmitter.listeners.delete(listener) };
  },
  getLastNotificationResponse: () => mockEmitter.last,
};
jest.mock("expo-notifications/build/NotificationsEmitterModule", () => ({
  __esModule: true,
  default: mockEmitter,
}));
const mockSchedule = jest.fn(async (id: string, _content: object, _trigger: object) => id);
jest.mock("expo-notifications/build/NotificationScheduler", () => ({
  __esModule: true,
  default: { scheduleNotificationAsync: mockSchedule },
}));
/**
 * Lives outside the isolated modules, so values stored after one `start` are still there after the
 * next.
 */
const mockStored = new Map<string, string>();
jest.mock("../storage", () => ({
  openStore: () => ({
    getString: (key: string) => mockStored.get(key),
    set: mockStored.set.bind(mockStored),
  }),
}));
const mockPictures = { add: jest.fn(async () => undefined) };
jest.mock("expo-modules-core", () => ({
  ...jest.requireActual("expo-modules-core"),
  requireOptionalNativeModule: (name: string) => name === "NotificationPictures" && mockPictures,
}));

/** Simulates a press on a notification. The event has the format of `NotificationSerializer.java`. */
const press = (identifier: string, trigger: object = { channelId: "7" }) => {
  // Kept even if nobody listens, as with a press that starts the app.
  mockEmitter.last = {
    actionIdentifier: "expo.modules.notifications.actions.DEFAULT",
    notification: {
      date: 1,
      request: { identifier, trigger, content: { title: "", dataString: `{"link":"/${identifier}"}` } },
    },
  };
  for (const listener of mockEmitter.listeners) listener(mockEmitter.last);
};

/** Loads the module again, like a restart of the app's JavaScript in the same process. */
function start() {
  const heard: string[] = [];
  let stop = () => {};
  // A fresh module registry gives the module new variables, while the mock objects above stay the
  // same.
  jest.isolateModules(() => {
    const { localNotifications } = require(".") as typeof import(".");
    // Kind and link are joined, so a press on `a` with the link `/a` is heard as `press/a`.
    stop = localNotifications.subscribe(({ kind, data }: NotificationEvent) => heard.push(kind + data.link));
  });
  return { heard, stop };
}

beforeAll(() => void jest.spyOn(console, "warn").mockImplementation());

test("each press is reported once, including the press that started the app", () => {
  // Nothing has subscribed yet, so this press can only be found as the last response.
  press("a");
  const first = start();
  expect(first.heard).toEqual(["press/a"]);
  press("b");
  expect(first.heard).toEqual(["press/a", "press/b"]);
  // Presses on push messages are ignored, because `platform/push` handles them.
  press("c", { type: "push", channelId: null });
  first.stop();
  // This press leaves `b` as the last response. The stopped listener stays at two entries, and the
  // new start finds `b` but must not report it a second time.
  press("b");
  expect([first.heard.length, start().heard]).toEqual([2, []]);
});

test("a notification is shown immediately, and its picture is added later", async () => {
  const { localNotifications } = require(".") as typeof import(".");
  const words = { channelId: "7", title: "New", body: "Bread", data: { link: "/a" } };
  await localNotifications.display({ ...words, picture: "https://p.test/1" });
  // Without a picture, `add` must not be called, so the list below has one entry for two
  // notifications.
  await localNotifications.display(words);
  const [id, content, trigger] = mockSchedule.mock.calls[0];
  expect([content, trigger]).toMatchObject([{ title: "New", body: "Bread" }, { channelId: "7" }]);
  // The picture must carry the identifier under which the first notification was scheduled, or it
  // would be added to another one.
  expect(mockPictures.add.mock.calls).toEqual([[id, "https://p.test/1"]]);
});

/*
 * Tests the push client from start to stop, with the phone's push services, the app's phases and
 * the network simulated. `phone` holds what the system would answer, and `source` captures each
 * listener that the client registers, so that `send` can deliver events to it. The results are
 * read in three places: the notifications shown, the calls to `navigate`, and the reports sent
 * over the network. The client keeps its state in a module, so the cleanup after each test has to
 * reset it.
 */
import { getCustomerConfig, replaceConfig } from "@/core/config-state";
import { fakeFetch } from "@/core/http/testing/fakeFetch";
import { type AppPhase, appState } from "@/platform/app-state";
import {
  localNotifications,
  type NotificationContent,
  type NotificationEvent,
} from "@/platform/local-notifications";
import { type PushMessage, push } from "@/platform/push";
import { entrance } from "../../entrance/entrance";
import * as service from "../../service";
import { currentDeviceToken, notificationData } from "../notificationData";
import { deInitNotifications, initNotifications } from "./pushClient";
import { bgMessageReceiverEvent } from "./sendPushMessageEvents";

jest.mock("@/platform/build", () => require("@/core/http/testing/build").testBuild);
jest.mock("../../service", () => ({ navigate: jest.fn() }));

const LINK = "https://school.test/learn/a";

/** The simulated state of the phone's push services. */
const phone = {
  isPermitted: true,
  token: "T1" as string | null,
  launch: null as PushMessage | null,
  shown: [] as NotificationContent[],
  listeners: new Set<string>(),
};
/**
 * The captured listeners by the name of their source. `send` calls them in place of the system.
 */
const events: Record<string, (event: never) => unknown> = {};
/**
 * Builds a replacement for a subscribe function. It records the listener and returns the function
 * that removes it, as the client expects.
 */
const source =
  (name: string) =>
  (listener: (event: never) => unknown): (() => void) => {
    phone.listeners.add(name);
    events[name] = listener;
    // Removes the name from the set, which is what the tests count. The callback itself stays in
    // `events`.
    return () => void phone.listeners.delete(name);
  };
const send = async (name: string, event: PushMessage | NotificationEvent | AppPhase | string) => {
  await events[name](event as never);
  // Waits for one more turn of the event loop, so that work which the listener started without
  // awaiting it, such as a report, can finish.
  await new Promise((resolve) => setTimeout(resolve));
};

let network: ReturnType<typeof fakeFetch>;
/** The reports that were sent to the event service, each as "event message-id". */
const reports = () =>
  network.sent.map(({ body }) => {
    // The body is a list with one event, and its properties tell the kind of report and the
    // message.
    const { n_action_type, n_message_id } = (body as [{ o_event_properties: Record<string, number> }])[0]
      .o_event_properties;
    return `${n_action_type === 1 ? "delivered" : "clicked"} ${n_message_id}`;
  });
const opened = () => jest.mocked(service.navigate).mock.calls;

beforeEach(() => {
  // The name and the colour are fixed here because the expected notification contains the colour.
  replaceConfig({ customerConfig: { ...getCustomerConfig(), NAME: "Lumen", primaryColor: "#0A706B" } });
  Object.assign(phone, { isPermitted: true, token: "T1", launch: null, shown: [] });
  network = fakeFetch();
  jest.spyOn(push, "isPermitted").mockImplementation(async () => phone.isPermitted);
  jest.spyOn(push, "requestPermission").mockImplementation(async () => phone.isPermitted);
  jest.spyOn(push, "getToken").mockImplementation(async () => phone.token);
  jest.spyOn(push, "getInitialMessage").mockImplementation(async () => phone.launch);
  jest.spyOn(push, "onMessage").mockImplementation(source("message"));
  jest.spyOn(push, "onOpened").mockImplementation(source("opened"));
  jest.spyOn(push, "onTokenRefresh").mockImplementation(source("token"));
  jest.spyOn(localNotifications, "subscribe").mockImplementation(source("display"));
  jest.spyOn(localNotifications, "createChannel").mockResolvedValue();
  jest.spyOn(localNotifications, "display").mockImplementation(async (content) => {
    phone.shown.push(content);
  });
  jest.spyOn(appState, "subscribe").mockImplementation(source("phase"));
  for (const name of ["log", "info", "warn"] as const) jest.spyOn(console, name).mockImplementation();
});
afterEach(() => {
  // Runs before the mocks are restored, so that the client removes its listeners through the
  // simulated sources.
  deInitNotifications();
  // Stopping the client keeps the token and the permission, so they would otherwise leak into the
  // next test.
  Object.assign(notificationData, { hasNotificationPermissions: null, fcmToken: null });
  // Takes away a link that a test left waiting.
  entrance().takeLink();
  jest.restoreAllMocks();
  jest.mocked(service.navigate).mockReset();
});

test("a message in the foreground is shown and reported, and opens its link only when it is pressed", async () => {
  await initNotifications();
  const data = {
    message_id: "5",
    title: "New lesson",
    message: "Bread",
    link: LINK,
    picture: "https://p.test/1",
  };
  await send("message", { data });
  // The channel is the school's id as a string. The text comes from `message`, and the data is
  // passed along so that a later press still knows the link and the message id.
  expect(phone.shown).toEqual([
    {
      channelId: "7",
      title: "New lesson",
      body: "Bread",
      data: { body: "Bread", ...data },
      color: "#0A706B",
      picture: "https://p.test/1",
    },
  ]);
  await send("display", { kind: "delivered", data: phone.shown[0].data });
  // Delivery alone must not open anything.
  expect(opened()).toEqual([]);
  await send("display", { kind: "press", data: phone.shown[0].data });
  expect(opened()).toEqual([["deeplinkPush", { navigateUrl: LINK }]]);
  // The link also waits at the entrance after the press, and here nothing takes it, because
  // `navigate` is a mock.
  expect(entrance().getWaitingLink()).toBe(LINK);

  // This message has its id under another name. The press is reported with id 6, but the number of
  // opened links stays at one.
  await send("display", { kind: "press", data: { tavo_msg_id: "6", link: "" } });
  expect(opened()).toHaveLength(1);
  expect(reports()).toEqual(["delivered 5", "clicked 5", "clicked 6"]);
});

test("a message without data is ignored, and a message with only a body shows this text", async () => {
  await initNotifications();
  await send("message", {});
  // Neither a notification nor a report may result from a message without data.
  expect([phone.shown, network.sent]).toEqual([[], []]);
  await send("message", { data: { body: "Only this" } });
  expect(phone.shown[0]).toMatchObject({ title: "", body: "Only this", picture: undefined });
});

test("the message that started the app is opened only once", async () => {
  phone.launch = { data: { message_id: "9", link: LINK } };
  // Two starts at the same time and a third one afterwards must handle the launch message once
  // between them.
  await Promise.all([initNotifications(), initNotifications()]);
  expect(await initNotifications()).toBe(true);
  expect(opened()).toEqual([["deeplinkPush", { navigateUrl: LINK }]]);
  // The message that launched the app is reported as delivered and as clicked, in this order.
  expect(reports()).toEqual(["delivered 9", "clicked 9"]);
});

test("pressing a message in the background opens its link, which doesn't keep waiting", async () => {
  await initNotifications();
  await send("opened", { data: { message_id: "3", link: LINK } });
  // A press in the background gives one report, for the click. The entrance no longer holds the
  // link afterwards.
  expect([opened().length, entrance().getWaitingLink(), reports()]).toEqual([1, null, ["clicked 3"]]);
});

test("a stopped client removes its listeners, but keeps the device's token", async () => {
  await initNotifications();
  await send("token", "T2");
  // One listener each for messages, opened messages, token changes, notification events and the
  // app's phase.
  expect(phone.listeners.size).toBe(5);
  deInitNotifications();
  expect([phone.listeners.size, currentDeviceToken()]).toEqual([0, "T2"]);

  const start = initNotifications();
  // Stops the client while its start is still waiting for the system. The start must not leave
  // listeners behind when it continues.
  deInitNotifications();
  await start;
  expect(phone.listeners.size).toBe(0);
});

// The last column is the token to register: null for a denied permission, and undefined if the
// token is unknown, which leaves the registration on the server unchanged.
test.each<[string, () => void, string | null | undefined]>([
  ["a denied permission", () => Object.assign(phone, { isPermitted: false }), null],
  ["a device without a token", () => Object.assign(phone, { token: null }), undefined],
  [
    "an error while reading the token",
    () => jest.spyOn(push, "getToken").mockRejectedValue("no service"),
    undefined,
  ],
  [
    "an error while reading the permission",
    () => jest.spyOn(push, "isPermitted").mockRejectedValue("x"),
    undefined,
  ],
])("with %s, no listeners are registered", async (_, arrange, token) => {
  // Has to come before the start, since the client asks for the permission and the token while it
  // starts.
  arrange();
  expect(await initNotifications()).toBeUndefined();
  expect([phone.listeners.size, currentDeviceToken()]).toEqual([0, token]);
});

test("a permission that was changed in the phone's settings is read when the app comes to the foreground", async () => {
  await initNotifications();
  phone.isPermitted = false;
  await send("phase", "active");
  // Null, although the token is still known: the denied permission takes precedence.
  expect(currentDeviceToken()).toBeNull();
  phone.isPermitted = true;
  await send("phase", "active");
  expect(currentDeviceToken()).toBe("T1");
});

test("the background handler resolves only after the report was sent", async () => {
  // Assigned when the request is made, so the test decides when the event service responds.
  let answer: (reply: object) => void = () => undefined;
  network.answer = () => new Promise((resolve) => (answer = resolve));
  const ended = jest.fn();
  const task = bgMessageReceiverEvent({ data: { message_id: "5" } }).then(ended);
  await new Promise((resolve) => setTimeout(resolve));
  // The report has been sent but not answered, and the handler is still pending. The system may
  // suspend the app once a background handler resolves, so an earlier end could lose the report.
  expect([reports(), ended.mock.calls]).toEqual([["delivered 5"], []]);
  answer({ body: {} });
  await task;
});

test("a report contains the message's data and is sent with the message's own token", async () => {
  // Uses the alternative name for the message id and user properties that can't be parsed, to
  // cover both fallbacks.
  await bgMessageReceiverEvent({
    data: {
      tavo_msg_id: "77",
      src_id: "4",
      title: "Hello",
      msg_uuid: "u-1",
      user_props: "no json",
      school_props: '{"n_id":7}',
      access_token: "secret",
    },
  });
  // The strings "4" and "77" become numbers. The unreadable user properties are replaced by an
  // object with an email address, while the school's properties are parsed and used.
  expect(network.sent[0]).toMatchObject({
    path: "https://events.test/events",
    query: { school_id: "7", vl: "1", device_type: "1" },
    headers: { Authorization: "Bearer secret" },
    body: [
      {
        s_event_name: "message_reports_v3",
        n_event_version: 5,
        o_event_properties: {
          n_channel_type: 3,
          n_action_type: 1,
          n_src_type: 1,
          n_src_id: 4,
          n_message_id: 77,
          s_kvo_msg_uuid: "u-1",
          s_message_title: "Hello",
        },
        o_user_properties: { e_email: expect.stringContaining("@") },
        o_school_properties: { n_id: 7 },
      },
    ],
  });
  // The token belongs in the request's header and must not appear in the log.
  expect(JSON.stringify(jest.mocked(console.log).mock.calls)).not.toContain("secret");
});

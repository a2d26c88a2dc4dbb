/*
 * Runs the whole start screen against a simulated loader, store, referrer and app phase, and
 * checks when the form, an error, the welcome page or the app itself is visible. A test prepares
 * its link, referrer and loader before it calls `start`, because mounting the screen sets the
 * reading in motion. Timers are fake, so time passes only when a test advances it.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Alert, Text } from "react-native";
import { getCustomerConfig, replaceConfig } from "@/core/config-state";
import { persist, storage } from "@/core/storage";
import { StoreProvider } from "@/core/store";
import { appState } from "@/platform/app-state";
import { links } from "@/platform/links";
import { permissions } from "@/platform/permissions";
import { referrer } from "@/platform/referrer";
import { fakeStore } from "../shell/testing/fakeStore";
import { PellumoStartUpScreen } from "./PellumoStartUpScreen";

jest.mock(
  "react-native-safe-area-context",
  () => require("react-native-safe-area-context/jest/mock").default,
);

// The network stays disconnected and never notifies its subscribers, so retries in these tests
// come from `activate`. The state is created inside the factory because Jest hoists mock calls
// above the other declarations.
jest.mock("@/platform/network", () => {
  const state = { type: "none", isConnected: false };
  return { network: { getState: async () => state, subscribe: () => () => undefined } };
});

const INCORRECT = /The code you entered is incorrect/;
const harbour = { schoolData: { school_id: 42, school_name: "Harbour" } };
const refusal = { pellumoErrorMsg: "config_fetch_failed" };

const load = jest.fn();
const doSigninUser = jest.fn(async () => undefined);
const store = fakeStore({ doSigninUser, doSendNavChangeEvent: jest.fn() });
const read = jest.spyOn(referrer, "read");
let activate: () => Promise<void>;

/**
 * Simulates the function that loads an institute's configuration. Like the real function, it stores the institute's id.
 */
const succeed = async (id: number) => {
  // Without the stored id, the screen would still count the learner as lacking an institute and
  // would not show the app after the welcome page.
  await persist.setValue("pellumoInstituteId", id, 52);
  return harbour;
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  storage.clearAll();
  // `clearAllMocks` keeps implementations and unused one-time results. The reset removes them, so
  // that none leaks from one test into the next.
  load.mockReset().mockImplementation(succeed);
  read.mockResolvedValue("utm_source=store");
  jest.spyOn(console, "log").mockImplementation();
  jest.spyOn(links, "getLaunchUrl").mockResolvedValue(null);
  // Captures the listener that subscribed last, so that `activate` can imitate the return of the
  // app to the foreground.
  jest.spyOn(appState, "subscribe").mockImplementation((listener) => {
    activate = () => act(async () => listener("active"));
    return () => undefined;
  });
});
afterEach(() => jest.useRealTimers());

async function start(isForMany = true) {
  replaceConfig({ customerConfig: { ...getCustomerConfig(), IS_PELLUMO_APP: isForMany } });
  await render(
    <StoreProvider store={store}>
      <PellumoStartUpScreen getSchoolConfigData={load}>
        <Text>The app</Text>
      </PellumoStartUpScreen>
    </StoreProvider>,
  );
  // Lets the promises that started during mounting settle before a test looks at the screen.
  await act(async () => undefined);
}

const type = (code: string) => fireEvent.changeText(screen.getByPlaceholderText(/Institute code/), code);
const press = (name: string) =>
  act(async () => {
    fireEvent.press(screen.getByRole("button", { name }));
    // Advancing by 0 ms settles promises and runs timers that are already due, without using up
    // the time of longer delays.
    await jest.advanceTimersByTimeAsync(0);
  });

test("a launch link is retried without a response, but used only once if its institute is refused", async () => {
  jest.spyOn(links, "getLaunchUrl").mockResolvedValue("https://institutes.test/?school_id=42");
  // The start gets the one-time result and later calls get the refusal. The number of calls
  // therefore rises from 1 to 2 at the first activation and stays at 2 after the second.
  load.mockResolvedValueOnce({ pellumoErrorMsg: "no_answer" }).mockResolvedValue(refusal);
  await start();
  expect(load.mock.calls).toEqual([[42, true]]);
  expect(screen.getByText(/check your internet connection/)).toBeTruthy();
  await activate();
  expect(load).toHaveBeenCalledTimes(2);
  expect(screen.getByText(INCORRECT)).toBeTruthy();
  await activate();
  expect(load).toHaveBeenCalledTimes(2);
});

test("the install referrer connects and signs in, and the welcome is shown for 2500 ms", async () => {
  read.mockResolvedValue("schoolId=42&exchangeToken=t%3D");
  await start();
  expect(load.mock.calls).toEqual([[42, true]]);
  // The token is the eleventh argument, after ten empty strings. It arrives decoded, as "t="
  // instead of "t%3D".
  expect(doSigninUser.mock.calls).toEqual([[...Array(10).fill(""), "t="]]);
  expect(screen.getByText(/Welcome To, Harbour/)).toBeTruthy();
  // Stops 1 ms before the limit, so that the next step proves the exact duration.
  await act(async () => jest.advanceTimersByTime(2499));
  expect(screen.queryByText("The app")).toBeNull();
  await act(async () => jest.advanceTimersByTime(1));
  expect(screen.getByText("The app")).toBeTruthy();
});

test("a pending connection isn't started twice, and the learner can retry after an exception", async () => {
  // Keeps the promise's `reject` function, so that the connection stays pending until the test
  // makes it fail.
  let fail: (error: Error) => void = () => undefined;
  load.mockReturnValue(
    new Promise((_, reject) => {
      fail = reject;
    }),
  );
  await start();
  await type("42");
  await press("Connect");
  await activate();
  expect(screen.queryByRole("button", { name: "Connect" })).toBeNull();
  await act(async () => fail(new Error("no configuration")));
  expect(screen.getByText(INCORRECT)).toBeTruthy();
  await type("");
  expect(screen.queryByText(INCORRECT)).toBeNull();
  // The button is enabled for "0", but the code is refused before the loader is called. The count
  // below therefore stays at 1, which also shows that the activation during the pending connection
  // started nothing.
  await type("0");
  await press("Connect");
  expect(load).toHaveBeenCalledTimes(1);
  expect(screen.getByText(INCORRECT)).toBeTruthy();
});

test("the form stays open if the camera can't be used", async () => {
  jest.spyOn(permissions, "check").mockResolvedValue("denied");
  jest.spyOn(permissions, "request").mockResolvedValue("denied");
  const alert = jest.spyOn(Alert, "alert").mockImplementation();
  await start();
  await press("Scan QR");
  expect(alert.mock.calls[0].slice(0, 2)).toEqual(["Access Permission", "Camera Permission Denied"]);
  expect(screen.getByRole("button", { name: "Connect" })).toBeTruthy();
});

test("an app for one school opens at once, and reads the install referrer until that has succeeded once", async () => {
  read.mockRejectedValueOnce(new Error("busy"));
  // The first read fails and stores nothing, the second succeeds and stores a flag, and the third
  // start finds that flag. Three starts thus make two reads. Unmounting matters, because each new
  // instance of the screen begins its own reading.
  for (const _ of [1, 2, 3]) {
    await start(false);
    expect(screen.getByText("The app")).toBeTruthy();
    await screen.unmount();
  }
  expect(read).toHaveBeenCalledTimes(2);
});

/*
 * Tests the queue of alerts against a simulated Android dialog module. The tests close dialogs
 * through `end` and move the app between foreground and background through `turn`, then compare
 * the open title with the answers heard. The queue belongs to the imported module and outlives a
 * single test, so the order of the tests matters.
 */
import { AppState } from "react-native";
import { alerts } from ".";

/**
 * Simulates `DialogModule.kt`. A new alert closes the open one, and each alert reports once that it was closed. While
 * another app is in the foreground, new alerts are dropped.
 */
const mockDialogs = {
  isInFront: true,
  open: undefined as { title: string; tell: (...action: unknown[]) => void } | undefined,
  getConstants: () => ({
    buttonClicked: "buttonClicked",
    dismissed: "dismissed",
    buttonPositive: -1,
    buttonNegative: -2,
    buttonNeutral: -3,
  }),
  // The open dialog is closed before the new one is stored, so its callback still reaches the
  // earlier alert.
  showAlert: ({ title }: { title: string }, _fail: unknown, tell: (...action: unknown[]) => void) => {
    if (!mockDialogs.isInFront) return;
    mockDialogs.end("dismissed");
    mockDialogs.open = { title, tell };
  },
  end: (...action: unknown[]) => {
    const { open } = mockDialogs;
    // Cleared before `tell` runs, because the answer can show the next alert at once. Clearing it
    // afterwards would remove that new dialog.
    mockDialogs.open = undefined;
    open?.tell(...action);
  },
};
// Jest moves this call above the imports. Its factory may use `mockDialogs` only because the name
// starts with "mock".
jest.mock("react-native/Libraries/NativeModules/specs/NativeDialogManagerAndroid", () => ({
  __esModule: true,
  default: mockDialogs,
}));

const listening = jest.spyOn(AppState, "addEventListener");
/**
 * Changes the mock first and then calls the recorded listeners, so an alert shown by a listener on
 * return isn't dropped.
 */
const turn = (phase: "active" | "background") => {
  mockDialogs.isInFront = phase === "active";
  for (const [, listener] of listening.mock.calls) (listener as (phase: string) => void)(phase);
};

test("an alert is shown after the previous one was closed", () => {
  const heard: string[] = [];
  const ask = (title: string) =>
    alerts.alert(title, "", [{ text: "Yes", onPress: () => heard.push(`yes to ${title}`) }], {
      onDismiss: () => heard.push(`nothing to ${title}`),
    });
  for (const title of ["one", "two", "three"]) ask(title);
  expect([mockDialogs.open?.title, heard]).toEqual(["one", []]);
  mockDialogs.end("buttonClicked", -1);
  expect([mockDialogs.open?.title, heard]).toEqual(["two", ["yes to one"]]);
  mockDialogs.end("dismissed");
  // -1 is the positive button, which React Native assigns to the only button, "Yes".
  mockDialogs.end("buttonClicked", -1);
  expect([mockDialogs.open, heard]).toEqual([undefined, ["yes to one", "nothing to two", "yes to three"]]);
  // The queue is empty again, so this alert opens without waiting.
  ask("four");
  expect(mockDialogs.open).toMatchObject({ title: "four" });
});

test("an alert that is requested in the background appears in the foreground, and an open alert stays", () => {
  // Closes "four", which the previous test left open. Otherwise "one" would wait behind it.
  mockDialogs.end("dismissed");
  const heard: string[] = [];
  const ask = (title: string) =>
    alerts.alert(title, "", [{ text: "Yes", onPress: () => heard.push(title) }], {
      onDismiss: () => heard.push(`nothing to ${title}`),
    });
  turn("background");
  ask("one");
  ask("two");
  turn("active");
  expect([mockDialogs.open?.title, heard]).toEqual(["one", []]);
  // On return "one" is shown anew, and the mock reports its old dialog as dismissed. That report
  // must be ignored: "nothing to one" must not be heard, and "two" must not move up yet.
  turn("background");
  turn("active");
  mockDialogs.end("buttonClicked", -1);
  expect([mockDialogs.open?.title, heard]).toEqual(["two", ["one"]]);
  // The learner has already switched to another app, but this app hasn't received the "background" event yet.
  mockDialogs.end("buttonClicked", -1);
  // Set directly and without calling the listeners, so the module still requests the dialog and
  // the mock drops it. "three" stays in the queue and appears after the return.
  mockDialogs.isInFront = false;
  ask("three");
  turn("background");
  turn("active");
  expect(mockDialogs.open).toMatchObject({ title: "three" });
});

import { crash } from ".";

// The kit passes over whatever is no `Error` (its `recordError`).
const mockKit = { reported: [] as string[], isMissing: false };
jest.mock("@react-native-firebase/crashlytics", () => ({
  getCrashlytics: () => {
    if (mockKit.isMissing) throw new Error("No Firebase App '[DEFAULT]' has been created");
    return {};
  },
  recordError: (_reporter: object, error: unknown) => {
    if (error instanceof Error) mockKit.reported.push(error.message);
  },
}));

test("whatever was thrown is reported, and a build without the service goes on", async () => {
  const log = jest.spyOn(console, "log").mockImplementation();
  const settle = () => new Promise((resolve) => setTimeout(resolve, 20));
  for (const thrown of [new Error("a"), "b", { code: 7 }]) crash.notify(thrown);
  await settle();
  expect([mockKit.reported, log.mock.calls]).toEqual([["a", "b", '{"code":7}'], []]);
  mockKit.isMissing = true;
  crash.notify("c");
  await settle();
  expect(log).toHaveBeenCalledTimes(1);
});

// `ErrorUtils.h` hands over what a press or a timer has thrown, and `ExceptionsManagerModule.kt` ends the app for what is fatal.
test("a mistake that nobody caught is reported, and ends the app only before its first screen", () => {
  const system = jest.fn();
  ErrorUtils.setGlobalHandler(system);
  const { reportFatalError: throwIt } = ErrorUtils as unknown as Record<string, (error: unknown) => void>;
  throwIt("at the start");
  crash.keepAlive();
  throwIt("at a press");
  expect(system.mock.calls).toEqual([
    ["at the start", true],
    ["at a press", false],
  ]);
});

import settings from "../../../firebase.json";
import { crash } from ".";

// Firebase's own JavaScript runs. Only its native module, `NativeRNFBTurboCrashlytics.java`, is replaced.
const mockSystem = {
  isCrashlyticsCollectionEnabled: true,
  isErrorGenerationOnJSCrashEnabled:
    settings["react-native"].crashlytics_is_error_generation_on_js_crash_enabled,
  isCrashlyticsJavascriptExceptionHandlerChainingEnabled: true,
  logPromise: async () => null,
  setAttribute: jest.fn(async (_name: string, _value: string) => null),
  recordErrorPromise: jest.fn(async (_error: { message: string }) => null),
};
const mockApp = {
  NATIVE_FIREBASE_APPS: [{ appConfig: { name: "[DEFAULT]" }, options: {} }],
  FIREBASE_RAW_JSON: "{}",
  addListener: () => undefined,
  eventsNotifyReady: () => undefined,
};
jest.mock("react-native/Libraries/TurboModule/TurboModuleRegistry", () => {
  const actual = jest.requireActual("react-native/Libraries/TurboModule/TurboModuleRegistry");
  const get = (name: string) =>
    ({ NativeRNFBTurboApp: mockApp, NativeRNFBTurboCrashlytics: mockSystem })[name] ?? actual.get(name);
  return { ...actual, get };
});
// A build without Firebase's settings has no Firebase app.
let mockIsMissing = false;
jest.mock("@react-native-firebase/crashlytics", () => {
  const kit = jest.requireActual("@react-native-firebase/crashlytics");
  const getCrashlytics = () => {
    if (mockIsMissing) throw new Error("No Firebase App '[DEFAULT]' has been created");
    return kit.getCrashlytics();
  };
  return { ...kit, getCrashlytics };
});
const reported = () => mockSystem.recordErrorPromise.mock.calls.map(([{ message }]) => message);

/**
 * Mock of the system's error handler. Firebase replaces it with a handler of its own, which then calls this mock.
 */
const system = jest.fn();
ErrorUtils.setGlobalHandler(system);
const settle = () => new Promise((resolve) => setTimeout(resolve, 50));

test("any thrown value is reported, and a build without Firebase's settings ignores the report", async () => {
  const log = jest.spyOn(console, "log").mockImplementation();
  for (const thrown of [new Error("a"), "b", { code: 7 }]) crash.notify(thrown);
  await settle();
  expect([reported(), log.mock.calls]).toEqual([["a", "b", '{"code":7}'], []]);
  mockIsMissing = true;
  crash.notify("c");
  await settle();
  expect(log).toHaveBeenCalledTimes(1);
  mockIsMissing = false;
});

// React Native passes uncaught errors to the global handler (`ErrorUtils.h`), and ends the app if they are
// fatal (`ExceptionsManagerModule.kt`).
test("an uncaught error ends the app before the first screen, and is only reported afterwards", async () => {
  jest.clearAllMocks();
  const { reportFatalError: throwIt } = ErrorUtils as unknown as Record<string, (error: unknown) => void>;
  const [early, late] = [new Error("at the start"), new Error("at a press")];
  throwIt(early);
  for (const _opening of ["first", "second"]) crash.keepAlive();
  throwIt(late);
  await settle();
  expect(system.mock.calls).toEqual([
    [early, true],
    [late, false],
  ]);
  // Firebase marks a report as a crash by calling `setAttribute`, which must not happen here.
  expect([reported(), mockSystem.setAttribute.mock.calls]).toEqual([["at a press"], []]);
});

/*
 * Runs the setup against a simulated phone and fake timers. `begin` starts a setup and answers its
 * dialog; the tests then change the phone's permissions and advance the clock from poll to poll.
 * What the exit callback and the setup's promise deliver is collected in `exits` and `results`,
 * which are emptied before each test.
 */
import { loadPageTexts } from "@/i18n";
import { alerts } from "@/platform/alerts";
import type { DeviceControls } from "@/platform/simulated-device";
import {
  isSecureTestEnvReady,
  setupSecureTestEnv,
  stopSecureTestMode,
  stopSetupSecureTestEnv,
} from "./setup";

// `begin` finds the dialog's buttons by their English labels, so the texts must be loaded first.
beforeAll(loadPageTexts);

const phone = () => globalThis.__device?.examLock as DeviceControls["examLock"];
const exits: string[] = [];
const results: unknown[] = [];

/**
 * Starts a setup and answers its dialog. Without an answer, the dialog stays open until the returned function is
 * called.
 */
async function begin(answer?: "OK" | "Cancel"): Promise<() => void> {
  let press = () => {};
  alerts.setPresenter(({ buttons }) => {
    // Only stores the press, so a test can stop the setup while the dialog is still open.
    press = () => buttons.find(({ text }) => text === (answer ?? "OK"))?.onPress?.();
  });
  void setupSecureTestEnv(() => exits.push("left")).then((result) => results.push(result));
  if (answer) press();
  // Advancing by 0 ms lets pending promises continue without reaching the first poll at 1500 ms.
  await jest.advanceTimersByTimeAsync(0);
  return press;
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, "log").mockImplementation();
  results.length = 0;
  exits.length = 0;
  // `setup.ts` keeps its current setup in a module variable that outlives a test, so it's stopped
  // before the phone is reset.
  stopSecureTestMode();
  Object.assign(phone(), { hasAccess: false, isPinned: false, isWatched: false, asked: [] });
});
afterEach(() => void jest.useRealTimers());

test("requests no permission if the learner declines, and starts at once if all permissions are granted", async () => {
  await begin("Cancel");
  expect([results, phone().asked]).toEqual([["cancelled"], []]);
  Object.assign(phone(), { hasAccess: true, isPinned: true });
  await begin("OK");
  expect([results, phone().asked, phone().isWatched]).toEqual([["cancelled", "success"], [], true]);
  expect(await isSecureTestEnvReady()).toBe(true);
  phone().leave();
  phone().leave();
  stopSecureTestMode();
  phone().leave();
  expect([exits, phone().isWatched]).toEqual([["left", "left"], false]);
});

test.each([
  ["hasAccess", "pinFailed", ["access", "pin"]],
  [undefined, "dndFailed", ["access"]],
] as const)(
  "stops waiting for a permission after a timeout (granted: %s)",
  async (granted, result, asked) => {
    await begin("OK");
    if (granted) {
      // The polls at 1500 and 3000 ms still find no access. The one at 4500 ms does, and the wait
      // for pinning starts there.
      await jest.advanceTimersByTimeAsync(3000);
      phone()[granted] = true;
      await jest.advanceTimersByTimeAsync(1500);
    }
    // 21 checks, 1500 ms apart, end after 31,500 ms, so 1 ms earlier there is no result yet.
    await jest.advanceTimersByTimeAsync(31_499);
    expect(results).toEqual([]);
    await jest.advanceTimersByTimeAsync(1);
    expect([results, phone().asked]).toEqual([[result], asked]);
  },
);

test("returns no result and doesn't lock the phone after the setup was cancelled", async () => {
  await begin("OK");
  await jest.advanceTimersByTimeAsync(3000);
  stopSetupSecureTestEnv();
  Object.assign(phone(), { hasAccess: true, isPinned: true });
  await jest.advanceTimersByTimeAsync(60_000);
  const press = await begin();
  stopSetupSecureTestEnv();
  // Both permissions are granted by now, so `obtain` returns true even for a stopped setup. The
  // last `isStopped` check in `lockPhone` is what prevents the detection from starting.
  press();
  await jest.advanceTimersByTimeAsync(60_000);
  expect([results, phone().isWatched]).toEqual([[undefined, undefined], false]);
});

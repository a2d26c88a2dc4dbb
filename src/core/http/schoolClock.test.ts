import { timeAtSchool } from "@/core/utils";
import { type Answer, fakeFetch } from "./testing/fakeFetch";
import { openApp } from "./testing/learner";

jest.mock("@/platform/build", () => require("./testing/build").testBuild);

const network = fakeFetch();
const { httpApi, signIn } = openApp();
const NOON = Date.parse("2030-01-01T12:00:00.700Z");
const DAY = 86_400_000;

/**
 * Sends a request at noon from a phone whose clock may be wrong. The response takes two seconds. Returns the
 * difference in milliseconds between the app's estimate of the school's time and the actual time.
 */
async function ask(
  phoneIsAhead: number,
  answer: (time: Date) => Answer,
  send = () => httpApi.get("https://api.test/things", { at: phoneIsAhead }),
): Promise<number> {
  jest.useFakeTimers({ now: NOON + phoneIsAhead });
  network.answer = async () => {
    await jest.advanceTimersByTimeAsync(1000);
    const written = answer(new Date(Date.now() - phoneIsAhead));
    await jest.advanceTimersByTimeAsync(1000);
    return written;
  };
  await send();
  return timeAtSchool() - (Date.now() - phoneIsAhead);
}

const stamped = (time: Date) => ({ body: {}, headers: { Date: time.toUTCString() } });

beforeEach(() => {
  for (const name of ["log", "warn"] as const) jest.spyOn(console, name).mockImplementation();
  signIn(1);
});

test("for visitors, the clock is set by responses that contain the time until a more reliable one arrives", async () => {
  signIn(0, "");
  expect(await ask(0, (time) => stamped(new Date(time.getTime() - DAY)))).toBe(0);
  const product = (time: Date) => ({ body: { current_time: time.toISOString() } });
  expect(Math.abs(await ask(DAY, product))).toBeLessThanOrEqual(2000);
  await ask(0, stamped, () => httpApi.post("https://events.test/events", {}));
  // This simulates yesterday's response from a cache between the app and the server. The time in it is ignored.
  expect(await ask(0, (time) => product(new Date(time.getTime() - DAY)))).toBe(0);
});

test("the phone's clock is only corrected if it can't be right according to the response", async () => {
  expect(await ask(0, stamped)).toBe(0);
  expect(await ask(400, stamped)).toBe(400);
  for (const phoneIsAhead of [DAY, -DAY, 5000])
    expect(Math.abs(await ask(phoneIsAhead, stamped))).toBeLessThanOrEqual(2000);
  // The learner has corrected the phone's clock.
  expect(await ask(0, stamped)).toBe(0);
});

test("a phone clock that was changed in the background is detected through the events sent on return", async () => {
  await ask(DAY, stamped);
  expect(await ask(0, stamped, () => httpApi.post("https://events.test/events", {}))).toBe(0);
});

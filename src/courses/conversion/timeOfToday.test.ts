/*
 * Checks that a cached response's server time moves on with its age, and that a response without a
 * time of receipt is returned as the same object.
 */
import type { ProductAnswer } from "./answers";
import { withTimeOfToday } from "./timeOfToday";

/**
 * Runs 30 seconds ahead of the phone's clock, a difference that must survive the day.
 */
const answered = { current_time: "2026-05-06T10:00:30.000Z" } as ProductAnswer;
const received = Date.parse("2026-05-06T10:00:00Z");
const nextDay = received + 86_400_000;

test("a cached response gets the current server time, even if the server's and the phone's clocks differ", () => {
  const stored = withTimeOfToday({ response: answered, receivedAt: received }, nextDay);
  expect(stored.current_time).toBe("2026-05-07T10:00:30.000Z");
  expect(withTimeOfToday({ response: answered }, nextDay)).toBe(answered);
});

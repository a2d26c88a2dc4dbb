/*
 * Checks the text that `KvoLogger` writes, the learner passed to crash reports and the values that
 * `redact` hides.
 */
import { crash } from "@/platform/crash";
import { crashReporterClearUser, crashReporterSetUser } from "./crashReporter";
import { KvoLogger } from "./logger";
import { redact } from "./redact";

test.each([
  ["log", "log", "Debugging"],
  ["info", "info", "Info"],
  ["warn", "warn", "Warning"],
  ["error", "warn", "Error"],
] as const)("%s writes one line with the level %s", (operation, priority, level) => {
  jest.spyOn(Date, "now").mockReturnValue(5);
  const write = jest.spyOn(console, priority).mockImplementation();
  KvoLogger[operation]("Downloading", "progress", 0.5);
  KvoLogger[operation]("Downloading", "progress");
  expect(write.mock.calls).toEqual([
    [`5 : ${level} in 'progress' of 'Downloading' : 0.5`],
    [`5 : ${level} in 'progress' of 'Downloading' : `],
  ]);
  // `warn` and `error` both write to `console.warn`. Without restoring it here, the calls of one
  // row could be counted in the next.
  jest.restoreAllMocks();
});

test("crash reports contain the last learner, even after signing out", () => {
  const setUser = jest.spyOn(crash, "setUser").mockImplementation();
  crashReporterSetUser(0, "Anonymous", "a@b.test");
  crashReporterClearUser();
  // `crash.setUser` takes the e-mail address before the name, unlike `crashReporterSetUser`. The
  // single call shows that clearing the user passes nothing on.
  expect(setUser.mock.calls).toEqual([["0", "a@b.test", "Anonymous"]]);
});

test("redact hides secrets at any depth and keeps all other values", () => {
  const params = {
    a: [{ authToken: "x", id: 1 }],
    password: "x",
    otp: "",
    list: null,
    ticketData: { email: "x" },
  };
  // The empty `otp` stays, because only truthy values are hidden. `ticketData` is replaced as a
  // whole, without looking at its members.
  expect(redact(params)).toEqual({
    a: [{ authToken: "***", id: 1 }],
    password: "***",
    otp: "",
    list: null,
    ticketData: "***",
  });
});

/*
 * Feeds `countTests` with sample outputs of Jest, Playwright and commands without tests. A row
 * holds the name, exit code and output, then the expected passed, failed and flaky tests.
 */
import { countTests } from "./steps";

/**
 * Outputs add a line of dashes to this title, the expected result doesn't, so the rows also check
 * that the dashes are removed.
 */
const twice = "e2e/a.spec.ts:2:1 › opens";

test.each([
  ["jest", 0, "Test Suites: 2 passed, 2 total\nTests:       1 skipped, 31 passed, 32 total", 31, 0, []],
  ["jest with a failure", 1, "Test Suites: 1 failed\nTests:       2 failed, 30 passed, 32 total", 30, 2, []],
  [
    "jest with a second try",
    0,
    "  1 flaky\n    src/a.test.ts › adds\nTests:       31 passed, 31 total",
    31,
    0,
    ["src/a.test.ts › adds"],
  ],
  ["playwright", 0, "Running 5 tests\n  5 passed (3.2s)", 5, 0, []],
  [
    "playwright with a second try",
    0,
    `  1) ${twice} ───\n    Error:\n    7 passed\n\n  1 flaky\n    ${twice} ───\n  4 passed (3.2s)`,
    5,
    0,
    [twice],
  ],
  [
    "playwright with a failure",
    1,
    `  2 failed\n    b.spec.ts:1:1 › b ──\n    c.spec.ts:1:1 › c ──\n  1 flaky\n    ${twice} ───\n  4 passed (1.2m)`,
    5,
    2,
    [twice],
  ],
  ["a command without tests", 0, "Checked 90 files", 1, 0, []],
  ["one that breaks off", 1, "Error: no such file", 0, 1, []],
])("%s is counted", (name, code, output, passed, failed, flaky) => {
  expect(countTests(name, code, output)).toEqual({ name, passed, failed, flaky });
});

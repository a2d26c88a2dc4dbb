import { countTests } from "./steps";

test.each([
  ["jest", 0, "Test Suites: 2 passed, 2 total\nTests:       1 skipped, 31 passed, 32 total", 31, 0],
  ["jest with a failure", 1, "Test Suites: 1 failed\nTests:       2 failed, 30 passed, 32 total", 30, 2],
  ["playwright", 0, "Running 5 tests\n  5 passed (3.2s)", 5, 0],
  ["a command without tests", 0, "Checked 90 files", 1, 0],
  ["one that breaks off", 1, "Error: no such file", 0, 1],
])("%s is counted", (name, code, output, passed, failed) => {
  expect(countTests(name, code, output)).toEqual({ name, passed, failed });
});

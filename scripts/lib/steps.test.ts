import { judgeImport } from "../check-imports";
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

test.each([
  ["src/core/http/a.ts", "@/platform/links", true],
  ["src/core/http/a.ts", "./b", true],
  ["src/core/http/a.ts", "@/ui-mobile/theme", false],
  ["src/core/http/a.ts", "@/core/log/redact", false],
  ["src/auth/a.ts", "@/checkout", true],
  ["src/auth/chooser/page.tsx", "../index", true],
  ["src/app/App.tsx", "../../sample-school/index", false],
])("%s may import %s: %s", (from, target, isAllowed) => {
  expect(judgeImport(from, target) === undefined).toBe(isAllowed);
});

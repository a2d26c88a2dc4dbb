/*
 * Follows console lines through `logInterceptor` in a single test, because its buffer and its
 * interception flag live as long as the module.
 */
import { getCustomerConfig, replaceConfig } from "@/core/config-state";
import { logInterceptor } from "./capture";

test("the latest 1500 lines are kept, and the console shows them only when debugging", () => {
  const shown = jest.spyOn(console, "info").mockImplementation();
  const announced = jest.spyOn(console, "log").mockImplementation();
  const debugging = (IS_DEBUG_LOG_ENABLED: boolean) =>
    replaceConfig({ customerConfig: { ...getCustomerConfig(), IS_DEBUG_LOG_ENABLED } });

  debugging(false);
  expect(logInterceptor.getLogs()).toBe("");
  logInterceptor.init();
  logInterceptor.init();
  expect(announced).toHaveBeenCalledTimes(1);
  console.info("state ", 5, null, undefined, { token: "x" }, ["y"], "!");
  expect(logInterceptor.getLogs()).toBe("state 5nullundefined!");
  expect(shown).not.toHaveBeenCalled();

  for (let line = 1; line <= 1501; line++) console.warn(line);
  const lines = logInterceptor.getLogs().split("\n");
  expect([lines.length, lines[0], lines.at(-1)]).toEqual([1500, "2", "1501"]);

  jest.spyOn(Date, "now").mockReturnValue(9);
  debugging(true);
  console.info("a", { b: 1 });
  expect(shown.mock.calls).toEqual([["9 : ", "a", { b: 1 }]]);
});

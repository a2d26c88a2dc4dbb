/*
 * Checks the loaded exports of the kit: none is undefined, and `Loading` is the `Spinner` of
 * `basics`, not `PlainLoading`.
 */
import * as kit from ".";
import * as basics from "./basics";
import { PlainLoading } from "./loading";

test("every name of the kit leads to its component, also where units draw each other", () => {
  expect(Object.entries(kit).filter(([, member]) => member === undefined)).toEqual([]);
  expect(kit.Loading).toBe(basics.Spinner);
  expect(kit.Loading).not.toBe(PlainLoading);
  expect(basics).not.toHaveProperty("ActionBar");
});

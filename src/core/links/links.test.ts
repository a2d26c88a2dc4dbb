/*
 * Checks which addresses `openExternal` passes on to `links.open`, which is mocked so that nothing
 * is really opened.
 */
import { links } from "@/platform/links";
import { openExternal } from ".";

let open: jest.SpyInstance;
beforeEach(() => {
  open = jest.spyOn(links, "open").mockResolvedValue();
  jest.spyOn(console, "warn").mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

test.each([
  ["https://school.example/a?b=1#c", true],
  [" HTTP://school.example", true],
  ["mailto:help@school.example?subject=Hi", true],
  ["tel:+912055501", true],
  ["whatsapp://send?phone=912055501", true],
  ["javascript:alert(1)", false],
  ["java\nscript:alert(1)", false],
  ["\u0001https://school.example", false],
  ["data:text/html,x", false],
  ["file:///data/x", false],
  ["intent://x#Intent;end", false],
  ["school.example", false],
  [undefined, false],
])("%j may be opened outside the app: %s", async (address, isOpened) => {
  expect(await openExternal(address)).toBe(isOpened);
  expect(open).toHaveBeenCalledTimes(isOpened ? 1 : 0);
});

test("opening a URL fails if no app on the phone can open it", async () => {
  // `openExternal` catches the rejection, so callers get false and no exception.
  open.mockRejectedValue(new Error("no dialler"));
  expect(await openExternal("tel:1")).toBe(false);
});

/*
 * Checks which way `links.open` takes: the native browser module for the app's own domain, and
 * `Linking.openURL` for the rest. A refusal by `openURL` must reach the caller.
 */
import { Linking } from "react-native";
import { links } from ".";

jest.mock("../build", () => ({ buildValues: { DEEPLINK_DOMAIN: "school.test" } }));
const mockBrowser = { open: jest.fn(async () => undefined) };
jest.mock("expo-modules-core", () => ({
  ...jest.requireActual("expo-modules-core"),
  requireOptionalNativeModule: (name: string) => (name === "Browser" ? mockBrowser : null),
}));

test("links to the school's own domain open in the browser, and others in the app that handles them", async () => {
  const open = jest.spyOn(Linking, "openURL").mockResolvedValue(true);
  // The first host merely begins with the school's domain, which shows that the whole host is
  // compared. The `tel:` URL has an empty host, so it isn't claimed either.
  const others = ["https://school.test.other/", "https://zoom.test/j/1", "tel:+912055501"];
  for (const url of ["https://school.test/learn/buy?id=1", ...others]) await links.open(url);
  expect(mockBrowser.open.mock.calls).toEqual([["https://school.test/learn/buy?id=1"]]);
  expect(open.mock.calls).toEqual(others.map((url) => [url]));
});

test("a URL that no app can open is an error", async () => {
  // The message of the error that `IntentModule.kt` throws.
  const refusal = "Could not open URL 'tel:1': No Activity found to handle Intent";
  jest.spyOn(Linking, "openURL").mockRejectedValue(new Error(refusal));
  await expect(links.open("tel:1")).rejects.toThrow("No Activity");
});

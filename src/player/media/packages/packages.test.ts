/*
 * Checks the addresses and queries with which articles and packages are opened, the launch text
 * for a learning record store, and the rules for content hosts and for links to other apps.
 * `slideOf` builds a slide with the fields that matter here, and `read` unpacks a query, so that
 * tests can compare single parameters instead of Base64 text. The build values are filled in
 * before the tests run, because the settings are looked up at the time of a call.
 */
import { mediaType } from "@/core/enums";
import { buildValues } from "@/platform/build";
import { links } from "@/platform/links";
import { launchTextOf, packedQueryOf, pageOf } from "./address";
import { fallbackOf, followLinkOut } from "./linksOut";
import { isContentAddress } from "./settings";

/**
 * School 7 has no entry of its own, so `recordStoreOf` falls back to `default`.
 */
const stores = { default: { endpoint: "https://records.test/data/xAPI/", auth: "Basic a2V5" } };
beforeAll(() =>
  Object.assign(buildValues, {
    LEARNING_RECORD_STORES: JSON.stringify(stores),
    STH_CONTENT_HOSTS: "cdn.test",
  }),
);
afterEach(() => jest.restoreAllMocks());

const learner = { schoolId: 7, userName: "", email: "lena@s.test" };
const slideOf = (type: number, uri: string, origuri = uri) =>
  ({
    data: { type, uri, origuri },
    params: { ...learner, lessonId: 88, studentId: 101, lr_token: "t" },
  }) as unknown as Parameters<typeof packedQueryOf>[0];
/** Reads a parameter from the Base64 query string, as the web page that shows the package does. */
const read = (query: string, name: string) =>
  atob(query)
    .split("&")
    .map((piece) => piece.split("=", 2).map(decodeURIComponent))
    .findLast(([key]) => key === name)?.[1];

test("passes the URL of a package to its host page without losing characters", () => {
  // Unencoded, `&` and `=` would cut this address into several parameters, and `btoa` would throw
  // on the Hindi letters.
  const uri = "https://cdn.test/पत्ते & a=b/index.html";
  const query = packedQueryOf(slideOf(mediaType.UNENCRYPTED_SCORM, `${uri}?sig=1`));
  expect(read(query, "sth_url")).toBe(uri);
  expect(read(query, "isOffline")).toBe("false");
  expect(read(query, "lesson_id")).toBe("88");
});

test("tells the host page of a downloaded package that it is offline, and finds it next to the package", () => {
  // The file name `index.html` gives way to `sthPlayer/sthPlayer` in the same folder.
  const slide = slideOf(mediaType.DCF_SCORM, "file:///lessons/Moss_lenc/index.html");
  const [address, query] = pageOf(slide, 1234).address.split("?");
  expect(address).toBe("file:///lessons/Moss_lenc/sthPlayer/sthPlayer");
  expect(read(query, "isOffline")).toBe("true");
});

test("opens an article without its signature and without the cache", () =>
  expect(pageOf(slideOf(mediaType.UNENCRYPTED_HTML, "https://cdn.test/a.html?sig=1"), 1234)).toEqual({
    address: "https://cdn.test/a.html?version=1234",
    isCacheEnabled: false,
  }));

// The parameter's name may be in upper or lower case, and spaces around its value are dropped. A
// value that is empty or contains another `=` counts as no activity.
test.each([
  ["?ActivityID= birds &x=1", "birds"],
  ["?activityid=a=b", null],
  ["?activityid=", null],
  ["", null],
])("launches a package with %j for the activity %j", (query, activity) => {
  const launch = new URLSearchParams(launchTextOf(`https://cdn.test/i.html${query}`, learner));
  expect(launch.get("activity_id")).toBe(activity);
  // The user name is empty, so the part of the email before the @ is expected as the name.
  expect(JSON.parse(String(launch.get("actor")))).toEqual({ name: "lena", mbox: "mailto:lena@s.test" });
  expect(launch.get("endpoint")).toBe(stores.default.endpoint);
});

// The whole host has to match. A content host in the query, or at the start of a longer host,
// isn't enough.
test.each([
  ["https://cdn.test/a", true],
  ["https://elsewhere.test/?from=cdn.test", false],
  ["https://cdn.test.elsewhere.test/", false],
])("checks whether %s belongs to a content host: %s", (address, isOwn) =>
  expect(isContentAddress(address)).toBe(isOwn),
);

test("opens the fallback page of a link to another app, but only if it is a web page", async () => {
  const intent = (page: string) => `intent://x#Intent;S.browser_fallback_url=${page};end`;
  expect(fallbackOf(intent("javascript:alert(1)"))).toBeUndefined();
  expect(fallbackOf("intent://x#Intent;end")).toBeUndefined();
  const open = jest.spyOn(links, "open").mockResolvedValue();
  // The page is percent-encoded inside the link, so it must be decoded before it can be recognized
  // as a web page and opened.
  await followLinkOut(intent("https%3A%2F%2Fs.test%2Fa%3Fb"));
  expect(open).toHaveBeenCalledWith("https://s.test/a?b");
});

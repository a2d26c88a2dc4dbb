// Checks how links are taken apart and rebuilt: video ids, slide lookup, CDN hosts, attachment
// downloads, file names and URL parameters. The build values are replaced by fixed hosts, so that
// the expected CDN links don't depend on the configuration of a build. Other exports of that
// module stay real.
jest.mock("@/platform/build", () => ({
  ...jest.requireActual("@/platform/build"),
  buildValues: {
    SCHOOL_ID: "7",
    USER_ASSETS_STORAGE_HOST: "users.store.example",
    USER_ASSETS_CDN_HOST: "users.cdn.example",
    ASSETS_STORAGE_HOST: "main.store.example",
    ASSETS_CDN_HOST: "main.cdn.example",
  },
}));

import {
  getAttachmentsDownloadLink,
  getFileNameFromUrl,
  getQueryParamsValue,
  getSlideNumber,
  getYoutubeVideoId,
  s3ToCdnUrlConverter,
} from ".";

// "v=a=b" splits into three parts and is ignored, so the id comes from the path.
test.each([
  ["https://youtu.be/abc123?t=10", "abc123"],
  ["https://www.youtube.com/watch?list=x&V= abc123 ", "abc123"],
  ["https://www.youtube.com/embed/abc123?v=a=b", "abc123"],
  ["https://www.youtube.com/", ""],
])("video of %s", (link, id) => expect(getYoutubeVideoId(link)).toBe(id));

test("a slide is found by its media URL", () => {
  const slides = {
    0: { fileName: "intro.pdf" },
    1: { fileName: "lesson.mp4" },
    2: { fileName: "https://youtu.be/v1?t=3" },
  };
  // The manifest name, the extension and "_cenc" are removed in turn, which leaves "lesson", the
  // same as for "lesson.mp4".
  expect(getSlideNumber("https://cdn/x/lesson_cenc.mp4/stream.mpd", slides)).toBe(1);
  expect(getSlideNumber("https://cdn/x/intro_uenc.pdf", slides)).toBe(0);
  expect(getSlideNumber("https://www.youtube.com/watch?v=v1", slides)).toBe(2);
  expect(getSlideNumber("https://cdn/x/other.mp4", slides)).toBe(-1);
  expect(getSlideNumber()).toBe(-1);
});

test("all asset links in a text are changed to the CDN", () => {
  const text = '<img src="//main.store.example/a"><img src="//main.store.example/b">//users.store.example/c';
  expect(s3ToCdnUrlConverter(text)).toBe(
    '<img src="//main.cdn.example/a"><img src="//main.cdn.example/b">//users.cdn.example/c',
  );
  expect(s3ToCdnUrlConverter(null)).toBeNull();
});

// In a school's folder, everything from "lessons" to the "*" is replaced by "resources", and the
// query is dropped. Elsewhere only the "*" is replaced, and the query stays.
test.each([
  [77, "https://h/v6/schools/77/lessons/12/*?sig=1", "https://h/v6/schools/77/resources/notes.pdf"],
  [0, "https://h/v6/schools/77/lessons/12/*?sig=1", null],
  [77, "https://h/files/*?sig=1", "https://h/files/notes.pdf?sig=1"],
  [77, "", null],
])("resource of school %s at %s", (school, link, expected) => {
  expect(getAttachmentsDownloadLink(school, link, "notes.pdf")).toBe(expected);
});

// The name is cut at the last "/" before it is decoded, so encoded slashes survive until
// `toFileName`: "..%2F..%2Fx" becomes "../../x", then "....x", then "x". "100%.pdf" can't be
// decoded and is kept as it is.
test.each([
  ["https://h/My%20Notes.pdf?x=1", "My Notes.pdf"],
  ["https://h/100%.pdf", "100%.pdf"],
  ["https://h/..%2F..%2Fx", "x"],
  ["https://h/..%5C.env", "env"],
  ["", null],
])("a file name from a URL can't refer to another folder: %s", (address, name) =>
  expect(getFileNameFromUrl(address)).toBe(name),
);

test("a URL parameter is found case-insensitively and ends at the fragment", () => {
  expect(getQueryParamsValue("school_id", "https://h/?a=1&School_ID=7%20b#top")).toBe("7%20b");
  // The name must follow "?" or "&", so "id" isn't found inside "school_id".
  expect(getQueryParamsValue("id", "https://h/?school_id=7")).toBeNull();
});

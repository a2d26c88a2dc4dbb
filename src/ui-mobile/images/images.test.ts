/*
 * Checks by tables of cases how an image's address picks its renderer, what a sanitised SVG
 * retains, and how colours are converted. Each row becomes one test named after its first entry.
 * The SVG rows hold only the body, and the same frame is put around input and expectation, so a
 * comparison covers the whole text exactly.
 */
import { convertHexToRGBA, convertSvgPrimaryColorsToBrandColor } from "./colours";
import { chooseImageRenderer } from "./imageRenderer";
import { safeSvg } from "./safeSvg";

/**
 * The third entry is the flag passed with the address. It turns a PNG from "cached" to "plain",
 * while the SVG text is still "drawing" with it.
 */
const renderers: [string, unknown, boolean | undefined, string][] = [
  ["an SVG text", '<svg viewBox="0 0 1 1"/>', true, "drawing"],
  ["an extension in capitals before a query", "https://a.school/Photo.PNG?width=20", undefined, "cached"],
  ["a picture that is to be drawn plainly", "https://a.school/photo.png", true, "plain"],
  ["another kind of picture", "https://a.school/photo.webp", undefined, "plain"],
  ["the name of a school picture", "featuregraphics", undefined, "plain"],
  ["no address", undefined, undefined, "plain"],
  ["an address that is no text", 7, undefined, "plain"],
];

test.each(renderers)("%s", (_, uri, native, renderer) => {
  expect(chooseImageRenderer(uri, native)).toBe(renderer);
});

/**
 * The frame has the attribute order and the viewBox that safeSvg writes itself, so it comes back
 * unchanged and a difference can only come from the body.
 */
const wrap = (body: string) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9">${body}</svg>`;
const documents: [string, string, string][] = [
  [
    "shapes as they are",
    '<g transform="rotate(4)"><path d="M0 0z" style="fill:#fff"/></g>',
    '<g transform="rotate(4)"><path d="M0 0z" style="fill:#fff"/></g>',
  ],
  ["no script", '<script>alert("<path d=\'M0 0\'/>")</script><circle r="2"/>', '<circle r="2"/>'],
  ["no handler", '<circle r="2" onload="alert(1)"/>', '<circle r="2"/>'],
  ["no page within a page", '<foreignObject><g><rect x="1"/></g></foreignObject><g></g>', "<g></g>"],
  ["no address in a style", '<rect x="1" style="fill:url(https://a.b/c)"/>', '<rect x="1"/>'],
  ["no link", '<a href="javascript:alert(1)"><rect x="1"/></a>', ""],
  ["no text that closes a value", "<rect x='1\"/><img src=x onerror=alert(1)>'/>", "<rect/>"],
  ["no comment", '<!-- <rect x="1"/> --><rect x="2"/>', '<rect x="2"/>'],
  ["what was left open", '<g><g><rect x="1"/>', '<g><g><rect x="1"/></g></g>'],
];

test.each(documents)("a sanitised SVG keeps %s", (_, body, kept) => {
  expect(safeSvg(wrap(body))).toBe(wrap(kept));
});

test("a text that isn't an SVG results in an empty text", () => {
  // The tag name must be exactly "svg": "svgx" is a tag of another name, and "a < b" has no tag.
  expect(safeSvg("<svgx><rect/></svgx>")).toBe("");
  expect(safeSvg("a < b")).toBe("");
});

test("only the placeholder for the school's colour is replaced, and only by a valid colour", () => {
  // The lower-case "#407bff" must stay, so the placeholder is matched by case, and both upper-case
  // places are replaced.
  const drawing = "fill:#407BFF;stroke:#407bff;fill:#407BFF";
  expect(convertSvgPrimaryColorsToBrandColor(drawing, "#0a706b")).toBe(
    "fill:#0a706b;stroke:#407bff;fill:#0a706b",
  );
  expect(convertSvgPrimaryColorsToBrandColor(drawing, '"/><script>')).toBe(drawing);
  expect(convertSvgPrimaryColorsToBrandColor(drawing, "$&")).toBe(drawing);
  expect(convertSvgPrimaryColorsToBrandColor(undefined, "red")).toBe("");
});

// The pairs FF, 80 and 00 are 255, 128 and 0. An alpha of 0 is expected to give the same rgb()
// form as none.
test.each([
  [0.5, "rgba(255, 128, 0, 0.5)"],
  [0, "rgb(255, 128, 0)"],
  [undefined, "rgb(255, 128, 0)"],
])("a hex colour as RGB, with an alpha of %p", (alpha, expected) => {
  expect(convertHexToRGBA("#FF8000", alpha)).toBe(expected);
});

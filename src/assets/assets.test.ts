/*
 * Checks that the drawings keep to a small set of SVG tags and attributes and contain the brand
 * colour, and that the asset table returns them once they are loaded.
 */
import { assets } from "./assets";
import * as drawings from "./drawings";
import { loadIllustrations } from "./illustrations";

const ALLOWED =
  /^<(svg|g|path|rect|ellipse|circle)( (xmlns|viewBox|transform|d|x|y|width|height|rx|ry|cx|cy|r|style)="[^"]+")+\/?>$/;

test.each(Object.entries(drawings))("%s is an illustration that can be recoloured", (_, svg) => {
  expect(svg).toMatch(/^<svg xmlns="http:\/\/www\.w3\.org\/2000\/svg" viewBox="0 0 500 500">.*<\/svg>$/s);
  expect(svg.match(/<[^/][^>]*>/g)?.filter((tag) => !ALLOWED.test(tag))).toEqual([]);
  expect(svg).toContain("#407BFF");
  // Other colours must use lower-case hex letters, so `#3ccf9e` passes and `#3CCF9E` fails. `NaN`
  // or `undefined` would reveal a wrong argument in a shape's coordinates.
  expect(svg.replaceAll("#407BFF", "")).not.toMatch(/#[\da-f]*[A-F]|NaN|undefined/);
});

test("the table contains the illustrations when they are loaded", async () => {
  await loadIllustrations();
  expect(assets.illustrations.workChat).toBe(drawings.workChat);
  expect(assets.customFieldsSuccess).toBe(drawings.customFieldsSuccess);
  expect(assets.discussion.cancelUploading).toBe(drawings.cancelUploading);
});

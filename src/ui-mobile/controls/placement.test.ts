/*
 * Checks the side and position that `placePopover` picks for anchors in the middle, at the edges
 * and outside of the window.
 */
import { placePopover } from "./placement";

const phone = { width: 360, height: 800 };
const at = (x: number, y: number, width = 44) => ({ x, y, width, height: 44 });

// At y 700, only 44 remain below (792 - 700 - 44 - 4), less than the 220 wanted, but 688 above. At
// y 380, there are 368 above and 364 below, both too little for 500.
test.each([
  ["below its anchor", at(150, 100), {}, { side: "below" }],
  ["above its anchor near the bottom of the screen", at(150, 700), {}, { side: "above" }],
  ["below its anchor near the top of the screen", at(150, 60), { placement: "top" }, { side: "below" }],
  ["on top of its anchor if neither side has enough room", at(150, 380), { height: 500 }, { side: "beside" }],
])("a popover opens %s", (_, anchor, wish, expected) => {
  expect(placePopover(anchor, phone, wish)).toMatchObject(expected);
});

test("a menu at the edge of the screen stays within the screen", () => {
  expect(placePopover(at(316, 6), phone).box).toMatchObject({ left: 8, right: 8, alignItems: "flex-end" });
  expect(placePopover(at(0, 6), phone).box).toMatchObject({ left: 8, right: 8, alignItems: "flex-start" });
});

test.each([-300, 450])("a popover stays within the screen when its anchor is outside it, at %i", (y) => {
  const turned = { width: 800, height: 360 };
  const { box, maxHeight } = placePopover(at(150, y), turned, { height: 300 });
  // A popover above its anchor has `bottom` instead of `top`. For y 450, the anchor counts as
  // being at 352, so `bottom` is 12 and the top 360 - 12 - 300 = 48.
  const top = Number(box.top ?? turned.height - Number(box.bottom) - 300);
  expect(top).toBeGreaterThanOrEqual(8);
  expect(top + 300).toBeLessThanOrEqual(352);
  expect(maxHeight).toBeLessThanOrEqual(344);
});

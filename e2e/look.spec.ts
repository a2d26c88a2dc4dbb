/*
 * Checks the appearance of the app in narrow and wide windows: readable texts, sizes of controls,
 * page columns and texts that must fit their boxes. The tests poll unreadable until its list is
 * empty, and measure the rest with bounding boxes and scroll sizes. Some first change the school's
 * data in place, which has to happen before the app loads it.
 */
import { primaryTokens } from "../sample-school/config/colours";
import { templateOf } from "../sample-school/config/data";
import { template } from "../sample-school/config/scenes";
import type { SchoolSource } from "../sample-school/config/wire";
import { follow } from "./device";
import { openSignedIn } from "./learner";
import { unreadable } from "./readable";
import { expect, test } from "./support";

/**
 * The order matters: heights[0] below belongs to the phone and heights[1] to the desktop.
 */
const windows = [
  { width: 360, height: 800 },
  { width: 1280, height: 800 },
];

// No scene means the light colours. The same value also decides whether the Dark mode switch must
// be on.
for (const scene of [undefined, "dark-colours"]) {
  test(`texts are readable and have the same size on phones and desktops, ${scene ?? "light"}`, async ({
    app,
    school,
  }) => {
    const { page } = app;
    const button = (name: string) => page.getByRole("button", { name, exact: true });
    const heights: number[] = [];
    if (scene) school.scene(scene);
    for (const size of windows) {
      await page.setViewportSize(size);
      await openSignedIn(app, school);
      await expect(page.getByRole("tab", { name: "Learn" })).toBeVisible();
      await expect.poll(() => unreadable(page)).toEqual([]);
      await button("Menu").click();
      await expect(page.getByRole("switch", { name: "Dark mode" })).toBeChecked({ checked: Boolean(scene) });
      await expect.poll(() => unreadable(page)).toEqual([]);

      await button("Sign out").click();
      await button("Menu").click();
      await button("Sign in").click();
      await button("SIGN IN").click();
      await expect(page.getByRole("textbox", { name: "Email" })).toBeFocused();
      await expect.poll(() => unreadable(page)).toEqual([]);
      // A missing box counts as height 0, which fails one of the limits below: 0 / 48 is too
      // small, 48 / 0 is infinite, and 0 / 0 is not a number.
      heights.push((await button("SIGN IN").boundingBox())?.height ?? 0);
    }
    // Larger screens show more content, not larger controls.
    expect(heights[1] / heights[0]).toBeGreaterThan(0.9);
    // A button 50 pixels high on the phone may thus be more than 45 and less than 65 pixels high
    // on the desktop.
    expect(heights[1] / heights[0]).toBeLessThan(1.3);
  });
}

test("a school's colour and the texts on it are readable, even if the colour is yellow", async ({
  app,
  school,
}) => {
  const { page } = app;
  const document = school.data().configurations.get(7) as SchoolSource;
  // Later spreads win, so the yellow tokens replace those of the light theme and its other colours
  // remain.
  Object.assign(templateOf(document, "mobile_theme_ui"), {
    light_brand_colors: { ...templateOf(document, "light_theme"), ...primaryTokens("#FFD400", "light") },
  });
  await openSignedIn(app, school);
  await expect(page.getByRole("tab", { name: "Learn" })).toBeVisible();
  await expect.poll(() => unreadable(page)).toEqual([]);
  await follow(app, `${school.settings.WEB_URL}/learn/field-astronomy`);
  const button = page.getByRole("button", { name: "BUY NOW" }).first();
  await expect(button).toHaveCSS("background-color", "rgb(255, 212, 0)");
  await expect.poll(() => unreadable(page)).toEqual([]);
});

test("in a wide window, a page and its footer share one column, and the page also scrolls beside it", async ({
  app,
  school,
}) => {
  const { page } = app;
  await page.setViewportSize({ width: 1280, height: 400 });
  await openSignedIn(app, school);
  await expect(page.getByText("Field Biology").first()).toBeVisible();
  await follow(app, `${school.settings.WEB_URL}/learn/account/settings`);
  const last = page.getByText("Marketing email notifications");
  await expect(last).not.toBeInViewport();
  const edges = async (name: string) => {
    const { x = 0, width = 0 } =
      (await page.getByRole("button", { name, exact: true }).first().boundingBox()) ?? {};
    return [x, x + width];
  };
  const [foot, row] = [await edges("Sign out"), await edges("Invoices")];
  // Both pairs add up to 1280, the width of the window, so footer and rows are centred on 640. The
  // button in the footer sits about 17 pixels further in on each side.
  expect(foot.map(Math.round)).toEqual([337, 943]);
  expect(row).toEqual([320, 960]);
  // The pointer is left of the column, which starts at 320.
  await page.mouse.move(100, 200);
  await page.mouse.wheel(0, 800);
  await expect(last).toBeInViewport();

  await follow(app, `${school.settings.WEB_URL}/learn/cells-practice`);
  await expect(page.getByText("Latest Attempt")).toBeVisible();
  // Only the outer edges of the two buttons count: the point halfway between them must lie within
  // half a pixel of the window's middle.
  const [[start], [, end]] = [await edges("VIEW RESULT"), await edges("RETAKE QUIZ")];
  expect((start + end) / 2).toBeCloseTo(640, 0);
});

test("names of segments in two columns and prices in three columns are not cut off", async ({
  app,
  school,
}) => {
  const { page } = app;
  await page.setViewportSize({ width: 360, height: 800 });
  school.scene("segments");
  template(({ screen }) => {
    screen.segments.content[0].config.numColumns = 2;
    screen.store.content = [
      { entity: "unEnrolledCourse", organism: "vertical_List", config: { numColumns: 3 } },
    ];
  })(school.data());
  const expectWhole = async (words: string) => {
    const text = page.getByText(words, { exact: true }).filter({ visible: true });
    await expect(text).toBeVisible();
    // Text that doesn't fit makes the scroll size larger than the client size, for example 130
    // against 100 pixels, even where the rest is hidden.
    const isCut = await text.evaluate(
      (box) => box.scrollWidth > box.clientWidth || box.scrollHeight > box.clientHeight,
    );
    expect(isCut, words).toBe(false);
  };
  await app.open();
  await expectWhole("University entrance");
  await page.getByText("Just for me").click();
  await page.getByRole("button", { name: "Save" }).click();
  await expectWhole("₹1920");
  await expectWhole("20% OFF");
});

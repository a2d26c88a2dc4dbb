/*
 * Drives the app with key presses to prove that its tasks can be done without a pointer. walkTo is
 * the base: it tabs to a control and fails if the focus lands beside the window on the way, and
 * press adds the key that activates the control. The tests use both for whole tasks, for comparing
 * the tab order with the sample data, and for checking the focus around dialogs and the top bar.
 * The focus carries over from step to step, so the order of the steps matters.
 */
import type { Locator } from "@playwright/test";
import { expectInFront, visit } from "./device";
import { openSignedIn } from "./learner";
import { type App, expect, expectMessage, test } from "./support";

/**
 * Bounds the walk, so that an unreachable control ends in the error below and not in an endless
 * loop.
 */
const MOST_STOPS = 60;

/** Presses the Tab key until the control has the focus. Everything that is focused on the way must be visible. */
async function walkTo({ page }: App, control: Locator, key: "Tab" | "Shift+Tab" = "Tab") {
  await expect(control).toBeVisible();
  for (let stops = 0; stops < MOST_STOPS; stops++) {
    // The key comes before the check, so a control that already has the focus is left first and
    // has to be reached again.
    await page.keyboard.press(key);
    if (await control.evaluate((element) => element === document.activeElement)) return;
    const out = await page.evaluate(() => {
      const focused = document.activeElement ?? document.body;
      const { left, right } = focused.getBoundingClientRect();
      // Looks at the horizontal position only: a box from -300 to 0 has right <= 0 and is out of
      // sight, while an element below the window's edge passes. The text is returned to name the
      // element in the failure. Null stands for visible, so even an empty text fails.
      return right <= 0 || left >= innerWidth ? focused.textContent : null;
    });
    expect(out, "has the focus out of sight").toBeNull();
  }
  throw new Error(`The keyboard does not come to ${control}`);
}

const press = async (app: App, control: Locator, key: "Enter" | "Space") => {
  await walkTo(app, control);
  await app.page.keyboard.press(key);
};

test("a lesson, a post and a ticket can be reached with the keyboard only", async ({ app, school }) => {
  const { page } = app;
  type Control = "link" | "tab" | "button" | "switch" | "radio" | "checkbox" | "textbox";
  // open and choose differ in the key: links react to Enter, while Space toggles checkboxes and
  // selects radio buttons. first() is needed where a name matches several elements, because
  // evaluate in walkTo accepts just one.
  const open = (role: Control, name: string | RegExp) =>
    press(app, page.getByRole(role, { name }).first(), "Enter");
  const choose = (role: Control, name: string | RegExp) =>
    press(app, page.getByRole(role, { name }).first(), "Space");
  await openSignedIn(app, school);
  await open("link", /^Field Biology/);
  await choose("tab", "Lessons");
  await open("button", "What to Take Along");
  await expect(page.getByText("OPEN PDF")).toBeVisible();
  await page.keyboard.press("Escape");

  await choose("tab", "Feed");
  await open("link", /How moss drinks/);
  await expectInFront(app, "newsfeedPostDetails");
  await page.keyboard.press("Escape");

  await walkTo(app, page.getByRole("button", { name: "Menu" }).first(), "Shift+Tab");
  await page.keyboard.press("Enter");
  await choose("switch", "Dark mode");
  await expect(page.getByRole("switch", { name: "Dark mode" })).toBeChecked();
  await open("button", "Helpdesk");
  await open("link", /^Report Issue/);
  await choose("radio", "Payments");
  await choose("radio", "I cannot pay");
  await walkTo(app, page.getByRole("textbox"));
  await page.keyboard.type("The page stays white");
  await choose("checkbox", /acknowledge/);
  await open("button", "SUBMIT");
  await expectMessage(page, "Your ticket is reported to Admin");
});

test("the Tab key follows the order of a long list, also after scrolling", async ({ app, school, page }) => {
  const { general } = school.data().notifications;
  const titles = general.map(({ title }) => title);
  const textOf = (title: string) => page.getByText(title, { exact: true });
  await openSignedIn(app, school);
  await visit(app, school, "notifications");
  await textOf(titles[0]).waitFor();
  // Wheel events go to whatever is under the mouse, so the pointer is placed first.
  await page.mouse.move(200, 500);
  for (const [end, step] of [
    [titles[titles.length - 1], 400],
    [titles[0], -400],
  ] as const)
    await expect(async () => {
      await page.mouse.wheel(0, step);
      await expect(textOf(end)).toBeInViewport({ timeout: 100 });
    }).toPass({ intervals: [50] });
  const titleInFocus = () =>
    page.evaluate((all) => {
      const titleIn = (element: Element) => all.find((title) => element.textContent.includes(title));
      // The focused element may be smaller than its row, so the search climbs until an element
      // contains one of the titles. Without such an ancestor the result is null.
      let row = document.activeElement;
      while (row && !titleIn(row)) row = row.parentElement;
      return row && titleIn(row);
    }, titles);
  await walkTo(app, page.getByRole("button", { name: "Go Back" }));
  // Messages without a deeplink_url are expected to be no tab stops: a single Tab must lead from
  // one linked message to the next.
  for (const { title } of general.filter((message) => message.deeplink_url)) {
    await textOf(title).waitFor();
    await page.keyboard.press("Tab");
    expect(await titleInFocus()).toBe(title);
  }
});

test("a dialog takes the focus, has an accessible name, closes with Escape and returns the focus", async ({
  app,
  school,
  page,
}) => {
  await openSignedIn(app, school);
  await visit(app, school, "account/settings");
  const row = page.getByRole("button", { name: "Select video download quality" });
  await press(app, row, "Enter");
  const dialog = page.getByRole("dialog", { name: "Select video download quality" });
  await expect(dialog).toBeVisible();
  // Checks five times that the focus is inside the dialog, with a Tab after each check, so a focus
  // that slips out to the page behind is noticed.
  for (let stops = 0; stops < 5; stops++) {
    await expect(dialog.locator(":focus")).toBeVisible();
    await page.keyboard.press("Tab");
  }
  await page.keyboard.press("Escape");
  await expect(dialog).toBeHidden();
  await expect(row).toBeFocused();
});

test("the top bar is first in the tab order, and reappears when it gets the focus", async ({
  app,
  school,
  page,
}) => {
  await openSignedIn(app, school);
  const menu = page.getByRole("button", { name: "Menu" });
  await menu.waitFor();
  await page.keyboard.press("Tab");
  await expect(menu).toBeFocused();
  await walkTo(app, page.getByRole("link", { name: /^Field Biology/ }).first());
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 600);
  // The bar has to be out of view here, or the last check would prove nothing about its return.
  await expect(menu).not.toBeInViewport();
  await walkTo(app, menu, "Shift+Tab");
  await expect(menu).toBeInViewport({ ratio: 1 });
});

import type { Locator } from "@playwright/test";
import { expectInFront } from "./device";
import { openSignedIn } from "./learner";
import { type App, expect, test } from "./support";

const MOST_STOPS = 60;

/** Goes on with the Tab key until it comes to the control. Whatever has the focus on the way can be seen. */
async function walkTo({ page }: App, control: Locator) {
  await expect(control).toBeVisible();
  for (let stops = 0; stops < MOST_STOPS; stops++) {
    await page.keyboard.press("Tab");
    if (await control.evaluate((element) => element === document.activeElement)) return;
    const out = await page.evaluate(() => {
      const focused = document.activeElement ?? document.body;
      const { left, right } = focused.getBoundingClientRect();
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

test("a keyboard alone leads to a lesson, a post and a ticket", async ({ app, school }) => {
  const { page } = app;
  type Control = "link" | "tab" | "button" | "switch" | "radio" | "checkbox" | "textbox";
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

  await open("button", "Menu");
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
  await expect(page.getByText("Your ticket is reported to Admin")).toBeVisible();
});

import type { Page } from "@playwright/test";
import { demoPassword } from "../sample-school/account/data";
import type { SampleSchool } from "../sample-school/index";
import { openSignedIn } from "./learner";
import { type App, expect, test } from "./support";

const maya = "learner@lumen.school";
const dana = "buyer@lumen.school";

const linkTo = (school: SampleSchool, path: string) =>
  `/?launchLink=${encodeURIComponent(`${school.settings.WEB_URL}/learn/${path}`)}`;

/** From the chooser, where the app leads when a session has ended. */
async function signIn(page: Page, email: string) {
  await page.getByRole("button", { name: "SIGN IN", exact: true }).click();
  await page.getByRole("textbox", { name: "Email" }).fill(email);
  await page.getByRole("textbox", { name: "Password" }).fill(demoPassword);
  await page.keyboard.press("Enter");
}

const words = "It stays white";

/** Each writes something, has it refused as the session has ended, and gives the way to find it again. */
const forms: Record<string, (app: App, school: SampleSchool) => Promise<() => Promise<void>>> = {
  "a ticket": async ({ open, page }, school) => {
    await open(linkTo(school, "support"));
    await page.getByText("Sign-in issue").click();
    await page.getByText("Payments").click();
    await page.getByText("I cannot pay").click();
    const field = page.getByPlaceholder("Please explain further");
    await field.fill(words);
    await page.getByText("I acknowledge that my device information will be shared").click();
    school.scene("expired-tokens");
    await page.getByRole("button", { name: "SUBMIT" }).click();
    return () => expect(field).toHaveValue(words);
  },
  "a question": async ({ open, page }, school) => {
    await open(linkTo(school, "home/field-biology/section/10031/lesson/1003001"));
    const tab = page.getByRole("tab", { name: "Discussions" });
    await tab.click();
    const field = page.getByPlaceholder("Ask a question here...");
    await field.fill(words);
    school.scene("expired-tokens");
    await page.getByRole("button", { name: "Post Discussion" }).click();
    return async () => {
      await tab.click();
      await expect(field).toHaveValue(words);
    };
  },
  "a change to the profile": async ({ open, page }, school) => {
    await open();
    await page.getByRole("button", { name: "Menu" }).click();
    await page.getByText("Maya Fernandes").click();
    const field = page.getByRole("textbox", { name: "PAN" });
    await field.fill("ABCDE1234F");
    school.scene("expired-tokens");
    await page.getByRole("button", { name: "SAVE" }).click();
    return () => expect(field).toHaveValue("ABCDE1234F");
  },
};

for (const [name, write] of Object.entries(forms))
  test(`${name} that was written when the session ended is there for the same learner`, async ({
    app,
    school,
    page,
  }) => {
    await openSignedIn(app, school);
    const findAgain = await write(app, school);
    await expect(page.getByText("Your session has expired")).toBeVisible();
    await signIn(page, maya);
    await findAgain();
  });

for (const [way, goOn] of [
  ["somebody else signs in", (page: Page) => signIn(page, dana)],
  ["a visitor looks around", (page: Page) => page.getByRole("button", { name: "Explore" }).click()],
] as const)
  test(`nothing on the pages speaks of a learner whose session has ended when ${way}`, async ({
    app,
    school,
    page,
  }) => {
    await openSignedIn(app, school);
    await forms["a change to the profile"](app, school);
    await expect(page.getByText("Your session has expired")).toBeVisible();
    await goOn(page);
    await expect(page.getByRole("button", { name: "Menu" })).toBeVisible();
    const shown = await page.evaluate(() => {
      const fields = [...document.querySelectorAll("input, textarea")] as HTMLInputElement[];
      return [document.body.textContent, ...fields.map(({ value }) => value)].join("\n");
    });
    expect(shown).not.toMatch(/Maya|learner@|98220|ABCDE1234F/);
  });

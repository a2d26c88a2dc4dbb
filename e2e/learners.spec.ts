/*
 * Checks what stays in the app when a session ends: the same learner gets unsent texts back, and
 * the next person finds nothing of the learner before. Two tables feed the tests: forms types a
 * text and sends it with an expired session, and endings closes a session by sign-out or from the
 * server's side. leaveTraces plants recognizable data, and everythingOf collects screen, storage
 * and requests to search for it. The last tests add a second browser tab and uploads that are
 * still pending at sign-out. A form or an ending needs an open session before it runs.
 */
import type { Page } from "@playwright/test";
import { demoCode } from "../sample-school/account/data";
import type { SampleSchool } from "../sample-school/index";
import { follow, holdBack, visit } from "./device";
import { openSignedIn, typeSignIn } from "./learner";
import { type App, expect, test } from "./support";

const maya = "learner@lumen.school";
const dana = "buyer@lumen.school";

/** Signs in from the sign-in options, which the app shows after a session has ended. */
async function signIn(page: Page, email: string) {
  await page.getByRole("button", { name: "SIGN IN", exact: true }).click();
  await typeSignIn(page, email);
}

const words = "It stays white";

/**
 * Each function types a text and sends it after the session has expired. It returns a check that the text is there
 * again after the next sign-in.
 */
const forms: Record<string, (app: App, school: SampleSchool) => Promise<() => Promise<void>>> = {
  "a ticket": async (app, school) => {
    const { page } = app;
    await visit(app, school, "support");
    await page.getByText("Sign-in issue").click();
    await page.getByText("Payments").click();
    await page.getByText("I cannot pay").click();
    const field = page.getByPlaceholder("Please explain further");
    await field.fill(words);
    await page.getByText("I acknowledge that my device information will be shared").click();
    // The tokens expire only now, after the page has loaded and the text is typed, so that sending
    // is the step that meets the expired session.
    school.scene("expired-tokens");
    await page.getByRole("button", { name: "SUBMIT" }).click();
    // A locator looks its element up anew at each use, so field also finds the input that is
    // rendered after the next sign-in.
    return () => expect(field).toHaveValue(words);
  },
  "a question": async (app, school) => {
    const { page } = app;
    await visit(app, school, "home/field-biology/section/10031/lesson/1003001");
    const tab = page.getByRole("tab", { name: "Discussions" });
    await tab.click();
    const field = page.getByPlaceholder("Ask a question here...");
    await field.fill(words);
    school.scene("expired-tokens");
    await page.getByRole("button", { name: "Send question" }).click();
    return async () => {
      // The field belongs to the "Discussions" tab, which has to be selected again before the
      // draft can be read.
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
    return async () => {
      await expect(field).toHaveValue("ABCDE1234F");
      // The draft must come back without an error message left over from the failed save.
      await expect(page.getByRole("alert")).toHaveCount(0);
    };
  },
};

for (const [name, write] of Object.entries(forms))
  test(`after a session has expired, the same learner gets the draft back: ${name}`, async ({
    app,
    school,
    page,
  }) => {
    // Without an address this signs in the default learner, who has the same address as maya. The
    // later sign-in is therefore a return and not a change of learner.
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
  test(`no data of the previous learner is visible after an expired session when ${way}`, async ({
    app,
    school,
    page,
  }) => {
    await openSignedIn(app, school);
    // The returned check is dropped, because here the draft must not come back. The call serves to
    // leave a typed PAN behind.
    await forms["a change to the profile"](app, school);
    await expect(page.getByText("Your session has expired")).toBeVisible();
    await goOn(page);
    await expect(page.getByRole("button", { name: "Menu" })).toBeVisible();
    const shown = await page.evaluate(() => {
      // textContent leaves out what is typed into fields, so their values are read separately.
      const fields = [...document.querySelectorAll("input, textarea")] as HTMLInputElement[];
      return [document.body.textContent, ...fields.map(({ value }) => value)].join("\n");
    });
    // Parts of the data are enough for a hit, such as "learner@" for the address, so a shortened
    // display is found too.
    expect(shown).not.toMatch(/Maya|learner@|98220|ABCDE1234F/);
  });

test("a visitor's comment is restored after sign-in, before the learner's older draft", async ({
  app,
  school,
  page,
}) => {
  const field = page.getByPlaceholder("Write a comment...");
  const write = async (text: string) => {
    await visit(app, school, "discussions?postId=9001");
    // The field must start empty at both calls. At the second one, this shows that the visitor
    // doesn't see what the learner typed before.
    await expect(field).toHaveValue("");
    await field.fill(text);
    school.scene("expired-tokens");
    await page.getByRole("button", { name: "Send comment" }).click();
    await expect(page.getByRole("button", { name: "SIGN UP" })).toBeVisible();
    await expect(page.getByText(/under maintenance/)).toBeHidden();
  };
  await openSignedIn(app, school);
  // The first text belongs to the signed-in learner. That call ends the session, so the second
  // text is typed by a visitor. After the sign-in the visitor's text comes first, and once it is
  // sent, the older draft takes its place.
  await write("Left earlier");
  await write(words);
  await signIn(page, maya);
  await expect(field).toHaveValue(words);
  await page.getByRole("button", { name: "Send comment" }).click();
  await expect(field).toHaveValue("Left earlier");
  await expect(page.getByText(words)).toBeVisible();
});

/**
 * The data that leaveTraces types for a learner and that is searched for later. Address, PAN and
 * question must differ between two persons, or a text of the next learner would count as a
 * leftover of the previous one.
 */
interface Person {
  /**
   * Must be the learner's id in the sample data, because purchases and community members are
   * entered under it.
   */
  id: number;
  email: string;
  /** A tax number that only this learner has typed. */
  pan: string;
  question: string;
}
const first: Person = { id: 101, email: maya, pan: "MAYAP1234M", question: "Do moths sleep, asks M?" };
const second: Person = { id: 113, email: dana, pan: "DANAP5678D", question: "Do owls sleep, asks D?" };

/**
 * Leaves a learner's data in the app: a download, an unsent question, an open checkout and unsaved profile changes.
 */
async function leaveTraces(
  { page, ...app }: App,
  school: SampleSchool,
  { pan, question }: Person,
  section: string,
) {
  // The parameter list has taken page out of app, so both are put together again for follow.
  const go = (path: string) => follow({ page, ...app }, `${school.settings.WEB_URL}/learn/${path}`);
  await go("home/advanced-botany/section/10101/lesson/1010002");
  await page.getByRole("button", { name: `Download, ${section}` }).click();
  await page.getByRole("tab", { name: "Discussions" }).click();
  await page.getByPlaceholder("Ask a question here...").fill(question);
  await go("fast-checkout/3002");
  await expect(page.getByRole("button", { name: "PAY SECURELY" })).toBeVisible();
  await go("account/profile");
  // Stays unsaved, and the profile page stays open: the ending "is signed out by the school"
  // clicks the "SAVE" button of this page.
  await page.getByRole("textbox", { name: "PAN" }).fill(pan);
}

/** Ways to end a session. Each leads to the sign-in options. */
const endings: Record<string, (app: App, school: SampleSchool) => Promise<void>> = {
  "signs out": async (app, school) => {
    const { page } = app;
    await follow(app, `${school.settings.WEB_URL}/learn/account/settings`);
    await page.getByRole("button", { name: "Sign out" }).last().click();
    await page.getByRole("button", { name: "Menu" }).click();
    await page.getByRole("button", { name: "Sign in" }).click();
  },
  "is signed out by the school": async ({ page }, school) => {
    school.scene("expired-tokens");
    // If a lesson is still being downloaded, one of its requests may have ended the session already. Then the
    // sign-in options are shown, and there is no "SAVE" button.
    await page
      .getByRole("button", { name: "SAVE" })
      .click({ timeout: 3000 })
      .catch(() => undefined);
    // Confirms the end of the session in either case, since a failed click is ignored above.
    await expect(page.getByRole("button", { name: "SIGN IN", exact: true })).toBeVisible();
  },
};

/** Returns the texts on the screen, all stored data, and all requests since the last sign-in, as one string. */
async function everythingOf(page: Page, school: SampleSchool): Promise<string> {
  const onPhone = await page.evaluate(() => {
    const fields = [...document.querySelectorAll<HTMLInputElement>("input, textarea")];
    return [
      document.body.textContent,
      ...fields.map(({ value }) => value),
      JSON.stringify(localStorage),
    ].join();
  });
  const requests = school.requests({});
  // Earlier requests belong to the previous learner and rightly contain that learner's data. With
  // logins at positions 0 and 40, the slice starts at 40 and includes the login itself.
  const signingIn = requests.findLastIndex(({ path }) => path.endsWith("/login"));
  // Without this check, a missing login would give slice(-1), which returns just the last request,
  // and the search would pass too easily.
  expect(signingIn).toBeGreaterThan(-1);
  return onPhone + JSON.stringify(requests.slice(signingIn));
}

// Two endings for each of two learners give four tests.
for (const [firstWay, leaveFirst] of Object.entries(endings))
  for (const [secondWay, leaveSecond] of Object.entries(endings))
    test(`no data of the first learner is left for the next one: the first ${firstWay}, the second ${secondWay}`, async ({
      app,
      school,
      page,
    }) => {
      // Both learners get the same purchase before the first sign-in, because leaveTraces goes
      // through the same steps for each of them, a download included.
      for (const { id } of [first, second])
        school.data().holds.push({ learner: id, product: 1010, as: "purchased", endsAt: null });
      await openSignedIn(app, school);
      await expect(page.getByRole("tab", { name: "Learn" })).toBeVisible();
      await leaveTraces(app, school, first, "At night");
      // In round one the first learner leaves and the second signs in. In round two the second
      // leaves and the first returns, so now the second's data must be gone, while the first's is
      // expected again.
      for (const [leave, before, next, section] of [
        [leaveFirst, first, second, "In the wall"],
        [leaveSecond, second, first, "Under the street"],
      ] as const) {
        await leave(app, school);
        await signIn(page, next.email);
        await expect(page.getByRole("button", { name: "Menu" })).toBeVisible();
        await leaveTraces(app, school, next, section);
        const everything = await everythingOf(page, school);
        // Turns each hit into an excerpt for the failure message: 500 characters before the word
        // and 100 from its start. A hit at 1200 gives 700 to 1300. For a hit at 200, Math.max
        // prevents the start of -300, which slice would count from the end.
        const found = [before.email, before.pan, before.question]
          .filter((word) => everything.includes(word))
          .map((word) => everything.slice(Math.max(0, everything.indexOf(word) - 500)).slice(0, 600));
        expect(found).toEqual([]);
        // Proves that the search can find something: the PAN that the current learner has just
        // typed must be in the same string.
        expect(everything.includes(next.pan)).toBe(true);
      }
    });

/**
 * Opens the current address in a second tab of the same browser context, so both tabs share
 * localStorage. The build values are a global of the first page, which a new tab lacks. An init
 * script sets them there before the page's own scripts run.
 */
async function openSecondTab(page: Page): Promise<Page> {
  const other = await page.context().newPage();
  const values = await page.evaluate(() => (globalThis as { __BUILD_VALUES__?: object }).__BUILD_VALUES__);
  await other.addInitScript((build) => Object.assign(globalThis, { __BUILD_VALUES__: build }), values);
  await other.goto(page.url());
  return other;
}

test("a browser tab restarts when another tab has changed the session", async ({ app, school, page }) => {
  await openSignedIn(app, school);
  const other = await openSecondTab(page);
  await expect(other.getByRole("tab", { name: "Learn" })).toBeVisible();
  // Runs the whole ending in the second tab. The test does nothing in the first tab meanwhile, so
  // that tab has to notice the change of session itself.
  await endings["signs out"]({ ...app, page: other }, school);
  await signIn(other, dana);
  await page.getByRole("button", { name: "Menu" }).click();
  await expect(page.getByText("Dana Petrov")).toBeVisible();
});

test("a phone number can be confirmed while a second tab is open", async ({ app, school, page }) => {
  school.scene("mandatory-sign-in");
  await app.open();
  const other = await openSecondTab(page);
  await expect(other.getByRole("button", { name: "SIGN IN", exact: true })).toBeVisible();
  await signIn(page, "mobile@lumen.school");
  await page.getByRole("textbox", { name: "Enter phone number" }).pressSequentially("9822055555");
  await page.getByRole("button", { name: "SEND OTP" }).click();
  await page.getByRole("textbox", { name: "Verification Code (OTP)" }).fill(demoCode);
  await page.getByRole("button", { name: "VERIFY OTP" }).click();
  // The menu must appear in both tabs, although the sign-in and the confirmation took place in the
  // first one.
  for (const tab of [page, other]) await expect(tab.getByRole("button", { name: "Menu" })).toBeVisible();
});

test("an upload or a post that is pending at sign-out doesn't affect the next learner", async ({
  app,
  school,
  page,
}) => {
  const go = (path: string) => follow(app, `${school.settings.WEB_URL}/learn/${path}`);
  const choose = async () => {
    // Each wait starts before the action that triggers it, because an event that fires earlier
    // would be missed. choose returns when the upload has begun, not when it has finished.
    const chooser = page.waitForEvent("filechooser");
    await page.getByText("Gallery/Photos").click();
    const uploading = page.waitForRequest((request) => request.method() === "PUT");
    await (await chooser).setFiles({ name: "me.png", mimeType: "image/png", buffer: Buffer.from("Maya") });
    await uploading;
  };
  const create = page.getByRole("button", { name: "CREATE" });
  const title = page.getByRole("textbox", { name: "Title" });
  school.data().communities[0].members[second.id] = false;
  // Holds the uploads until letGo is called, so that the profile photo and the picture of the post
  // are both pending at sign-out.
  const letGo = await holdBack(page, "**/files/**", "PUT");
  await openSignedIn(app, school);
  await expect(page.getByRole("tab", { name: "Learn" })).toBeVisible();
  await go("account/profile");
  await page.getByRole("button", { name: "Edit", exact: true }).click();
  await choose();
  await go("communities/night-sky-watchers");
  await create.click();
  await title.fill(words);
  await page.getByRole("button", { name: "ADD", exact: true }).click();
  await choose();

  await endings["signs out"](app, school);
  await signIn(page, second.email);
  await expect(page.getByRole("button", { name: "Menu" })).toBeVisible();
  // The wait starts before the uploads are released, or a quick response could be missed.
  const stored = page.waitForResponse((response) => response.request().method() === "PUT");
  letGo();
  await stored;
  await go("communities/night-sky-watchers");
  await create.click();
  await expect(title).toHaveValue("");
  // The photo's upload ends in the second learner's session. A PATCH after it could put the first
  // learner's photo into the wrong profile.
  expect(school.requests({ method: "PATCH", path: "/learner/v4/users" })).toEqual([]);
});

/*
 * Exercises the settings, profile and password forms of a signed-in learner and checks the screen,
 * the requests sent and the account held by the sample school. The hook signs in and opens the
 * settings before each test. Tests that need a different account change its record first, then
 * sign in and navigate again so that the app loads the new values. Rejections are set with `times:
 * 1`, so the attempt after a rejected one gets the school's normal answer.
 */
import { visit } from "./device";
import { openSignedIn } from "./learner";
import { expect, expectMessage, test } from "./support";

const USERS = "/learner/v4/users";

test.beforeEach(async ({ app, school }) => {
  await openSignedIn(app, school);
  await visit(app, school, "account/settings");
});

test("the switch for e-mails returns to its old position and shows an error if the change is rejected", async ({
  page,
  school,
}) => {
  const mails = page.getByRole("switch");
  await expect(mails).toBeChecked();
  school.fault({ kind: "status", path: USERS, status: 500, message: "Not now", times: 1 });
  await mails.click();
  await expectMessage(page, "Not now");
  // The switch was on before the click too, so this check means something only after the message
  // has shown that the rejection arrived.
  await expect(mails).toBeChecked();
  await mails.click();
  await expect(mails).not.toBeChecked();
});

test("if saving a new photo fails, the next save includes the photo", async ({ page, school }) => {
  await page.getByRole("button", { name: "Edit", exact: true }).click();
  school.fault({ kind: "status", path: USERS, status: 500, message: "Not now", times: 1 });
  await page.getByRole("button", { name: "Edit", exact: true }).last().click();
  // The wait starts before the click, because a chooser that opened earlier would be missed.
  const chooser = page.waitForEvent("filechooser");
  await page.getByText("Gallery/Photos").click();
  const photo = { name: "me.png", mimeType: "image/png", buffer: Buffer.from("a small picture") };
  await (await chooser).setFiles(photo);
  // Save has not been pressed yet, so choosing the picture sends a request by itself, and that
  // request uses up the single rejection. The save below chooses no picture again, so a stored
  // photo must be the one the form kept.
  await expect(page.getByText("Not now")).toBeVisible();

  await page.getByRole("button", { name: "Save" }).click();
  await expectMessage(page, "Data Saved");
  await expect(page.getByText("Not now")).toBeHidden();
  const maya = school.data().accounts.list.find(({ id }) => id === 101);
  expect(maya?.photo).toContain("/people/101/");
});

test("saving the profile always sends the name, phone number and e-mail setting, and accepts short phone numbers", async ({
  app,
  page,
  school,
}) => {
  const maya = school.data().accounts.list.find(({ id }) => id === 101);
  // This edits the school's live record, which the test reads again later to see what was stored.
  // Without a photo in it, the saved data has no reason to contain `profile_photo`.
  Object.assign(maya ?? {}, { photo: null, mobileVerified: false });
  await openSignedIn(app, school);
  await visit(app, school, "account/profile");
  // Starts waiting for the PATCH before the click and returns its JSON body. It suits only saves
  // that send a request; otherwise it would wait until the timeout.
  const save = async () => {
    const saving = page.waitForRequest((request) => request.method() === "PATCH");
    await page.getByRole("button", { name: "Save" }).click();
    return (await saving).postDataJSON();
  };
  const unchanged = { name: "Maya Fernandes", is_newsletter_subscribed: true, dob: "Tue Mar 04 1997" };
  expect(await save()).toMatchObject({ ...unchanged, mobile: "+919822012345" });
  await expectMessage(page, "Data Saved");

  await page.getByRole("textbox", { name: "Enter your mobile number" }).fill("+376 312345");
  const sent = await save();
  expect(sent).toMatchObject({ ...unchanged, mobile: "+376312345" });
  expect(sent).not.toHaveProperty("profile_photo");
  // The request is seen when it leaves the page, which can be before the school has stored the
  // number, so the record is polled.
  await expect.poll(() => maya?.mobile).toBe("+376312345");

  // This name has 28 characters, 3 above the limit, so no PATCH is expected and `save()` can't be
  // used.
  await page.getByRole("textbox", { name: "Account name" }).fill("Maya Fernandes de Souza Lima");
  await page.getByRole("button", { name: "Save" }).click();
  await expect(page.getByText("maximum 25 characters allowed").first()).toBeVisible();
});

test("a new phone number needs a country, and rejected changes are gone after a restart", async ({
  app,
  page,
  school,
}) => {
  const maya = school.data().accounts.list.find(({ id }) => id === 101);
  // The stored name is also 28 characters long. The last save succeeds with it, so the limit must
  // not block a name that the learner leaves as it is.
  const stored = { name: "Maya Fernandes de Souza Lima", mobile: "9822012345" };
  Object.assign(maya ?? {}, { ...stored, mobileVerified: false });
  await openSignedIn(app, school);
  await visit(app, school, "account/profile");
  const phone = page.getByRole("textbox", { name: "Enter your mobile number" });
  const save = page.getByRole("button", { name: "Save" });
  await phone.fill("9811122233");
  await save.click();
  await expectMessage(page, "Please select country");
  await expect(phone).toHaveValue("9811122233");
  expect(school.requests({ path: USERS, method: "PATCH" })).toEqual([]);

  await phone.fill("+919811122233");
  school.fault({ kind: "status", path: USERS, status: 422, message: "Not now", times: 1 });
  await save.click();
  await expect(page.getByText("Not now")).toBeVisible();
  // The field shows the number without its prefix and in two groups of five digits.
  await expect(phone).toHaveValue("98111 22233");
  await app.open();
  await visit(app, school, "account/profile");
  await expect(page.getByRole("textbox", { name: "Account name" })).toHaveValue(stored.name);
  await expect(phone).toHaveValue("");

  await phone.fill("+919811122233");
  await save.click();
  await expectMessage(page, "Data Saved");
  expect(maya).toMatchObject({ name: stored.name, mobile: "+919811122233" });
});

test("a wrong current password shows an error and doesn't sign the learner out", async ({ page }) => {
  await page.getByText("Reset Password").click();
  // The fields are told apart by position: 0 is the current password, 1 and 2 are the new one and
  // its repetition.
  const fields = page.locator("input:visible");
  await fields.nth(0).fill("guessed");
  await fields.nth(1).fill("abcdefgh");
  await fields.nth(2).fill("abcdefghi");
  const submit = page.getByRole("button", { name: "Submit" });
  await expect(submit).toBeDisabled();
  await fields.nth(1).fill("abcdefghi");
  await submit.click();
  await expect(page.getByText("Your current password is not right.")).toBeVisible();
  await fields.nth(0).fill("learn1234");
  // This password is too long for the sign-in form, so it must be rejected as a new password.
  for (const field of [fields.nth(1), fields.nth(2)]) await field.fill("correct horse battery staple");
  await submit.click();
  await expect(page.getByText("Password can have Maximum 24 characters")).toBeVisible();
  for (const field of [fields.nth(1), fields.nth(2)]) await field.fill("abcdefghi");
  await submit.click();
  await expectMessage(page, "Password modified successfully");
  await expect(page.getByRole("button", { name: "Sign out" })).toBeVisible();
});

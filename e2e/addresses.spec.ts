/*
 * Checks the address form, both on its own page and as a step of the checkout: missing fields,
 * saving, errors of the server, and rotation of the phone. The tests find fields and buttons by
 * their exact labels and enter texts with fill. The longest test also reads the requests that the
 * school received, to tell a new address from a changed one.
 */
import type { Page } from "@playwright/test";
import { visit } from "./device";
import { openSignedIn } from "./learner";
import { expect, expectMessage, test } from "./support";

const WITHOUT_ADDRESS = "buyer@lumen.school";

/**
 * Without exact, "name" would also match longer labels that contain it.
 */
const field = (page: Page, label: string) => page.getByLabel(label, { exact: true });
const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });

/**
 * Fields that aren't listed keep their text, so a later call can change the city alone.
 */
async function fill(page: Page, texts: Record<string, string>) {
  for (const [label, text] of Object.entries(texts)) await field(page, label).fill(text);
}

test("the address form shows which required fields are missing before the payment", async ({
  app,
  school,
  page,
}) => {
  const pay = button(page, "PAY SECURELY");
  await visit(app, school, "fast-checkout/1008");
  // This moves the page away from the name field, so the message can only be in view if the app
  // scrolls back to it.
  await page.getByText("Shipping Address").first().scrollIntoViewIfNeeded();
  await pay.click();
  await expect(page.getByText("Please enter your name")).toBeInViewport();

  await openSignedIn(app, school);
  await visit(app, school, "fast-checkout/1008");
  const address = page.getByRole("button", { name: "Shipping Address*" });
  // The address has to start out of view, or the check after the press would pass without any
  // scrolling.
  await expect(address).not.toBeInViewport();
  await pay.click();
  await expect(address).toBeInViewport();
});

test("a buyer enters the required billing address, corrects it, and sees it in the checkout", async ({
  app,
  school,
  page,
}) => {
  await openSignedIn(app, school, WITHOUT_ADDRESS);
  await visit(app, school, "fast-checkout/1008");
  await page.getByRole("button", { name: "Billing Address*" }).click();

  // The name has only spaces and the city has two characters, so each breaks a different rule.
  await fill(page, { name: "   ", City: "ab" });
  await button(page, "Save").click();
  await expectMessage(page, "Please fill the mandatory fields");
  await expect(page.getByText("Field can not be empty. Please enter your name")).toBeVisible();
  await expect(page.getByText("Field Should have 3 or more characters")).toBeVisible();

  await page.getByRole("button", { name: "STATE*" }).click();
  await page.getByText("Kerala").click();
  await button(page, "Save").last().click();
  await fill(page, {
    name: "Dana Petrov",
    "Mobile number": "9811198111",
    "GSTIN (Optional)": "27BQWPK5912H2ZX",
    "Address Line-1": "1 Mill Road",
    "Address Line-2": "Near the lake",
    City: "Kochi",
    "ZIP CODE": "682001",
  });
  // Only the first attempt fails. The next press sends the same texts without filling the form
  // again, so the form must have kept them.
  school.fault({ kind: "status", method: "POST", path: "/addresses", status: 500, times: 1 });
  await button(page, "Save").click();
  await expect(page.getByText("The school's server has a problem. Please try again.")).toBeVisible();
  await button(page, "Save").click();
  await expect(button(page, "Changes Saved")).toBeDisabled();

  await fill(page, { City: "Kollam" });
  await button(page, "Save").click();
  await expect(button(page, "Changes Saved")).toBeDisabled();
  const saves = school.requests({ path: "/learner/v4/addresses" }).filter(({ method }) => method !== "GET");
  // The first POST is the one that failed. The second created the address, so the later change is
  // a PUT. The presses on the incomplete form sent nothing.
  expect(saves.map(({ method }) => method)).toEqual(["POST", "POST", "PUT"]);
  // A new address is nested under "address", while a change is sent without that level.
  expect(saves[1].body).toMatchObject({ address: { address_type: 0, gstin: "27BQWPK5912H2ZX" } });
  expect(saves[2].body).toMatchObject({ city: "Kollam", state_name: "Kerala", gstin: "27BQWPK5912H2ZX" });

  // This city is never saved, so the checkout must still show Kollam at the end.
  await fill(page, { City: "Thrissur" });
  await page.getByRole("button", { name: "Back" }).last().click();
  await button(page, "Yes, Discard").click();
  await expect(page.getByRole("button", { name: /Billing Address.*1 Mill Road, Kollam/ })).toBeVisible();
});

test("the address form offers a retry and a back button if the list of countries fails to load", async ({
  app,
  school,
  page,
}) => {
  school.fault({ kind: "status", path: "/country-state", status: 500, times: 1 });
  await visit(app, school, "account/address");
  await expect(page.getByRole("button", { name: "Back" })).toBeVisible();
  await button(page, "Try Again").click();
  // fill waits for the field, so this passes only if the retry has brought up the form.
  await fill(page, { name: "Asha" });
});

test("a focused field stays visible when the phone is rotated", async ({ app, school, page }) => {
  await openSignedIn(app, school);
  await visit(app, school, "account/address");
  await field(page, "Address Line-2").fill("Near the lake");
  for (const size of [
    { width: 800, height: 360 },
    { width: 360, height: 800 },
  ]) {
    await page.setViewportSize(size);
    // At least 90% of the field's area must be visible, so a field that is cut in half fails.
    await expect(field(page, "Address Line-2")).toBeInViewport({ ratio: 0.9 });
  }
});

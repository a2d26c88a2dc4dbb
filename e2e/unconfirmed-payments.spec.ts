/*
 * Interrupts purchases between the payment and its confirmation, and checks that the learner is
 * charged once and still gets to the receipt. The confirmation is made to fail, held back, or cut
 * off by an expired session, and the gateway's form is closed early. `sentOrders` gives the
 * sequence of requests: a single "orders" means that no second order was created, however many
 * times "verify" follows. The faults and routes have to be in place before the step that triggers
 * the confirmation.
 */
import type { Route } from "@playwright/test";
import type { SampleSchool } from "../sample-school/index";
import { openCheckout, openedKits, openGatewayForm, sentOrders } from "./buying";
import { follow, visit } from "./device";
import { openSignedIn, typeSignIn } from "./learner";
import { type App, expect, test } from "./support";

/**
 * Fails a single confirmation, so it has to be called again before each one that should fail.
 */
const loseAnswer = (school: SampleSchool) =>
  school.fault({ kind: "status", status: 500, path: "/orders/verify", method: "POST", times: 1 });

const payButton = ({ page }: App) => page.getByRole("button", { name: "PAY SECURELY" });

test("a product whose payment isn't confirmed yet is only charged once if it is bought again", async ({
  app,
  school,
}) => {
  const { page } = app;
  const pay = payButton(app);
  await openSignedIn(app, school);
  await openCheckout(app, school, 1011);
  loseAnswer(school);
  await pay.click();
  await expect(page.getByText("Waiting for confirmation")).toBeVisible();

  // Set before the checkout is opened, because opening it confirms the pending payment again
  // without a click.
  loseAnswer(school);
  await openCheckout(app, school, 1011);
  // Waits until this confirmation has used up its fault. The next fault is then left for the click
  // on the payment button.
  await expect.poll(() => sentOrders(school)).toEqual(["orders", "verify", "verify"]);
  loseAnswer(school);
  await pay.click();
  await expect(page.getByText("please don't pay again")).toBeVisible();
  await page.getByRole("button", { name: "Try Again" }).click();
  await pay.click();
  await expect(page.getByText("Payment Successful")).toBeVisible();
  // One order and four confirmations: after the payment, on reopening the checkout, on the second
  // click, and on the click after "Try Again". The first three fail.
  expect(sentOrders(school)).toEqual(["orders", "verify", "verify", "verify", "verify"]);
});

test("a learner who returns to the checkout while a payment is being confirmed sees the receipt", async ({
  app,
  school,
}) => {
  const { page } = app;
  const buy = page.getByRole("button", { name: "BUY NOW" }).first();
  const pay = payButton(app);
  await openSignedIn(app, school);
  await visit(app, school, "letters-and-ink");
  await buy.click();
  let confirm = () => {};
  // Serves as a gate for the route below. The promise's function runs at once, so `confirm`
  // already opens the gate when the route is registered.
  const confirmation = new Promise<void>((resolve) => {
    confirm = resolve;
  });
  await page.route("**/orders/verify?*", async (route) => {
    await confirmation;
    await route.continue();
  });
  // Starts to wait before the click, so that the request can't be missed. Going back is only
  // meaningful once the confirmation is under way.
  await Promise.all([page.waitForRequest(/orders\/verify/), pay.click()]);
  await page.goBack();
  await buy.click();
  // The reopened checkout is ready to pay while the confirmation is still held back. The receipt
  // then has to replace it without another click.
  await expect(pay).toBeEnabled();
  confirm();
  await expect(page.getByText("Payment Successful")).toBeVisible();
  expect(sentOrders(school)).toEqual(["orders", "verify"]);
});

test("a payment is confirmed at once if the gateway's form was closed too early", async ({ app, school }) => {
  const { page } = app;
  const { form } = await openGatewayForm(app, school);
  await expect(form.getByRole("link", { name: "Pay" })).toBeVisible();
  // The gateway receives the money, but the learner closes the form before the app learns of the payment.
  await fetch(`${school.settings.WEB_URL}/gateway/70001/pay`, { redirect: "manual" });
  await page.goBack();
  await page.getByRole("button", { name: "Go Back" }).click();
  await expect(page.getByText("Payment Successful")).toBeVisible();
  // One step back must not lead to the receipt again.
  await page.goBack();
  await expect(page.getByText("Payment Successful")).toBeHidden();
  expect(sentOrders(school)).toEqual(["orders", "verify"]);
});

/** Pays for a product, and ends the session before the school has confirmed the payment. */
async function payAsSessionEnds(app: App, school: SampleSchool): Promise<void> {
  const { page } = app;
  await openSignedIn(app, school);
  await openCheckout(app, school, 1011);
  // Lets the school process the order first, and expires the session before the app receives the
  // response. The order therefore exists, but the confirmation that follows is refused.
  const endSession = async (route: Route) => {
    const response = await route.fetch();
    school.scene("expired-tokens");
    await route.fulfill({ response });
  };
  // Applies to one order request, so a later one would reach the school unchanged.
  await page.route("**/learner/v9/orders?*", endSession, { times: 1 });
  await payButton(app).click();
  await expect(page.getByText("Your session has expired")).toBeVisible();
}

test("a learner who has to sign in again before the payment is confirmed sees the receipt", async ({
  app,
  school,
}) => {
  const { page } = app;
  await payAsSessionEnds(app, school);
  await page.getByRole("button", { name: "SIGN IN" }).click();
  await typeSignIn(page);
  await expect(page.getByText("Payment Successful")).toBeVisible();
  // The checkout behind the receipt contains the same amount, so the test looks for the last match.
  await expect(page.getByText("₹ 2358.82").last()).toBeInViewport();
  await page.getByRole("button", { name: "START LEARNING" }).click();
  await page.getByRole("tab", { name: "Learn" }).click();
  await expect(page.getByText("Letters and Ink")).toBeVisible();
  // The first confirmation met the expired session, and the second followed the sign-in. No new
  // order was sent.
  expect(sentOrders(school)).toEqual(["orders", "verify", "verify"]);
});

test("a visitor at the same checkout learns that the product is paid, but not by whom", async ({
  app,
  school,
}) => {
  const { page } = app;
  await payAsSessionEnds(app, school);
  await openCheckout(app, school, 1011);
  const email = page.getByRole("textbox", { name: "Enter email" });
  // The details of the learner who paid must not be filled in for the visitor.
  await expect(email).toHaveValue("");
  await page.getByRole("textbox", { name: "Enter full name" }).fill("Ana Reis");
  await email.fill("ana@reis.pt");
  await payButton(app).click();
  await expect(page.getByText("Already Purchased", { exact: true })).toBeVisible();
  // The visitor is told before any payment form opens, so they can't pay a second time.
  expect(await openedKits(page)).toEqual([]);
});

// Registers two tests that share their steps up to the sign-in. They differ in the account that
// signs in after the payment.
for (const [who, address] of [
  ["is led to what they bought", "learner@lumen.school"],
  ["leaves it on sale for the next learner", "buyer@lumen.school"],
])
  test(`a learner whose session expires during a payment ${who}`, async ({ app, school, page }) => {
    const { form, pay } = await openGatewayForm(app, school);
    await expect(form.getByRole("link", { name: "Pay" })).toBeVisible();
    // Expires the session while the gateway's form is open, so the order was still created by the
    // signed-in learner.
    school.scene("expired-tokens");
    await form.getByRole("link", { name: "Pay" }).click();
    await page.getByRole("button", { name: "SIGN IN" }).click();
    await typeSignIn(page, address);
    // The learner who paid is led to the product. For the other account the test goes on, and the
    // same checkout must still offer the payment button.
    if (address.startsWith("learner")) return expect(page.getByText("Valid for 365 days")).toBeVisible();
    await expect(page.getByRole("tab", { name: "Learn" })).toBeVisible();
    await follow(app, `${school.settings.WEB_URL}/learn/fast-checkout/3002`);
    await expect(pay).toBeVisible();
  });

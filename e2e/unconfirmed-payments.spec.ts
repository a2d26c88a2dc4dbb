import type { SampleSchool } from "../sample-school/index";
import { openCheckout, openGatewayForm, sentOrders } from "./buying";
import { openSignedIn } from "./learner";
import { expect, test } from "./support";

const loseAnswer = (school: SampleSchool) =>
  school.fault({ kind: "status", status: 500, path: "/orders/verify", method: "POST", times: 1 });

test("whoever buys again what a gateway has taken money for pays once", async ({ app, school }) => {
  const { page } = app;
  const pay = page.getByRole("button", { name: "PAY SECURELY" });
  await openSignedIn(app, school);
  await openCheckout(app, school, 1011);
  loseAnswer(school);
  await pay.click();
  await expect(page.getByText("Payment Failed")).toBeVisible();

  loseAnswer(school);
  await openCheckout(app, school, 1011);
  await expect.poll(() => sentOrders(school)).toEqual(["orders", "verify", "verify"]);
  loseAnswer(school);
  await pay.click();
  await page.getByRole("button", { name: "Try Again" }).click();
  await pay.click();
  await expect(page.getByText("Payment Successful")).toBeVisible();
  expect(sentOrders(school)).toEqual(["orders", "verify", "verify", "verify", "verify"]);
});

test("whoever leaves while a payment is being confirmed, and buys the same again, pays once", async ({
  app,
  school,
}) => {
  const { page } = app;
  const buy = page.getByRole("button", { name: "BUY NOW" }).first();
  const pay = page.getByRole("button", { name: "PAY SECURELY" });
  await openSignedIn(app, school);
  const product = `${school.settings.WEB_URL}/learn/letters-and-ink`;
  await app.open(`/?launchLink=${encodeURIComponent(product)}`);
  await buy.click();
  let confirm = () => {};
  const confirmation = new Promise<void>((resolve) => {
    confirm = resolve;
  });
  await page.route("**/orders/verify?*", async (route) => {
    await confirmation;
    await route.continue();
  });
  const verified = page.waitForResponse(/orders\/verify/);
  await pay.click();
  await page.waitForRequest(/orders\/verify/);
  await page.goBack();
  await buy.click();
  await expect(pay).toBeEnabled();
  confirm();
  await verified;
  await pay.click();
  await expect(page.getByText("Payment Successful")).toBeVisible();
  expect(sentOrders(school)).toEqual(["orders", "verify", "verify"]);
});

test("what was paid on a gateway's form that was left too early arrives, and one press leads back", async ({
  app,
  school,
}) => {
  const { page } = app;
  const { form, pay } = await openGatewayForm(app, school);
  await expect(form.getByRole("link", { name: "Pay" })).toBeVisible();
  // The gateway has the money, while its page still loads.
  await fetch(`${school.settings.WEB_URL}/gateway/70001/pay`, { redirect: "manual" });
  await page.goBack();
  await page.getByRole("button", { name: "Go Back" }).click();
  await expect(page.getByText("Payment Failed")).toBeVisible();
  await page.goBack();
  await expect(page.getByRole("tab", { name: "Learn" })).toBeVisible();

  await app.open();
  await expect.poll(() => sentOrders(school)).toEqual(["orders", "verify"]);
  await openCheckout(app, school, 3002);
  await pay.click();
  await form.getByRole("link", { name: "Pay" }).click();
  await expect(page.getByText("Payment Successful")).toBeVisible();
  await page.goBack();
  await expect(page.getByText("Payment Successful")).toBeHidden();
});

import type { Page } from "@playwright/test";
import type { SampleSchool } from "../sample-school/index";
import { visit } from "./device";
import { openSignedIn } from "./learner";
import type { App } from "./support";

export const openCheckout = (app: App, school: SampleSchool, product: number, query = "") =>
  visit(app, school, `fast-checkout/${product}${query}`);

/** Opens a payment gateway's form in the checkout. Returns the form, and the button that opens it. */
export async function openGatewayForm(app: App, school: SampleSchool) {
  const { page } = app;
  await openSignedIn(app, school);
  await openCheckout(app, school, 3002);
  const pay = page.getByRole("button", { name: "PAY SECURELY" });
  await pay.click();
  return { pay, form: page.frameLocator("iframe") };
}

interface KitAnswer {
  /** The error with which every payment fails. If it is null, payments succeed. */
  refusal: { code: number | string } | null;
  isSilent?: boolean;
}

export const setPaymentKits = (page: Page, answer: KitAnswer) =>
  page.evaluate((given) => {
    globalThis.__device ??= {};
    globalThis.__device.paymentKits = Object.assign(globalThis.__device.paymentKits ?? {}, given);
  }, answer);

/** Makes all payment SDKs reject payments with the error `refusal`, or accept payments if `refusal` is null. */
export const answerPayments = (page: Page, refusal: KitAnswer["refusal"]) =>
  setPaymentKits(page, { refusal });

export const openedKits = (page: Page) => page.evaluate(() => globalThis.__device?.paymentKits?.opened ?? []);

/** Returns the last part of the path of each order request that the school has received, oldest first. */
export const sentOrders = (school: SampleSchool) =>
  school.requests({ method: "POST", path: "/orders" }).map(({ path }) => path.split("/").at(-1));

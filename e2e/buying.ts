import type { Page } from "@playwright/test";
import type { SampleSchool } from "../sample-school/index";
import { visit } from "./device";
import { openSignedIn } from "./learner";
import type { App } from "./support";

export const openCheckout = (app: App, school: SampleSchool, product: number, query = "") =>
  visit(app, school, `fast-checkout/${product}${query}`);

/** A learner in front of a gateway's own form. Gives the form, and the button that leads there. */
export async function openGatewayForm(app: App, school: SampleSchool) {
  const { page } = app;
  await openSignedIn(app, school);
  await openCheckout(app, school, 3002);
  const pay = page.getByRole("button", { name: "PAY SECURELY" });
  await pay.click();
  return { pay, form: page.frameLocator("iframe") };
}

interface KitAnswer {
  /** Every payment fails with it. */
  refusal: { code: number | string } | null;
  isSilent?: boolean;
}

export const setPaymentKits = (page: Page, answer: KitAnswer) =>
  page.evaluate((given) => {
    globalThis.__device ??= {};
    globalThis.__device.paymentKits = Object.assign(globalThis.__device.paymentKits ?? {}, given);
  }, answer);

/** Gateways refuse every payment with this, or take it. */
export const answerPayments = (page: Page, refusal: KitAnswer["refusal"]) =>
  setPaymentKits(page, { refusal });

export const openedKits = (page: Page) => page.evaluate(() => globalThis.__device?.paymentKits?.opened ?? []);

/** What the school was told of orders and their payments, in turn. */
export const sentOrders = (school: SampleSchool) =>
  school.requests({ method: "POST", path: "/orders" }).map(({ path }) => path.split("/").at(-1));

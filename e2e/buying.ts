import type { SampleSchool } from "../sample-school/index";
import { openSignedIn } from "./learner";
import type { App } from "./support";

export const openCheckout = (app: App, school: SampleSchool, product: number, query = "") => {
  const link = `${school.settings.WEB_URL}/learn/fast-checkout/${product}${query}`;
  return app.open(`/?launchLink=${encodeURIComponent(link)}`);
};

/** A learner at the checkout of a product that is paid in a gateway's own form. Gives the way there and the form. */
export async function openFormCheckout(app: App, school: SampleSchool) {
  const { page } = app;
  await openSignedIn(app, school);
  await openCheckout(app, school, 3002);
  return { pay: page.getByRole("button", { name: "PAY SECURELY" }), form: page.frameLocator("iframe") };
}

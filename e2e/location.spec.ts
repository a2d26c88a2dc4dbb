/*
 * Checks which currency the prices are in when the location request fails, stays unanswered, comes
 * late or gives a new country. Faults and scenes of the sample school decide the answer, and
 * holdBack decides when a request may go on. The tests compare the currency signs in the store and
 * the checkout, and the last one also looks at the orders that the school has received.
 */
import { openCheckout, openedKits, setPaymentKits } from "./buying";
import { holdBack } from "./device";
import { openSignedIn } from "./learner";
import { expect, test } from "./support";

const LOCATION = "/fetch_properties";

test("prices are in the school's currency if the location can't be determined, also in the checkout", async ({
  app,
  school,
  page,
}) => {
  school.fault({ kind: "status", status: 503, path: LOCATION });
  await openSignedIn(app, school);
  await page.getByRole("tab", { name: "Explore" }).click();
  await expect(page.getByText("₹1920").first()).toBeVisible();
  await expect(page.getByText("$1920")).toHaveCount(0);
  await openCheckout(app, school, 1002);
  await expect(page.getByRole("button", { name: "PAY SECURELY" })).toBeVisible();
  await expect(page.getByText("₹ 2265.6").first()).toBeVisible();
});

test("a learner abroad sees prices in the local currency, and their own courses offline", async ({
  app,
  school,
  page,
}) => {
  school.scene("abroad");
  await openSignedIn(app, school);
  await page.getByRole("tab", { name: "Explore" }).click();
  await expect(page.getByText("€1920").first()).toBeVisible();
  school.fault({ kind: "silent", path: LOCATION });
  await app.open();
  await page.getByRole("tab", { name: "Learn" }).click();
  // The courses must appear before the pending location request times out.
  await expect(page.getByText("Field Biology").first()).toBeVisible({ timeout: 15_000 });

  // From here on no server answers. Both the courses and the euro prices have to come from what
  // the app kept, including the last known location.
  await school.close();
  await app.open();
  await page.getByRole("tab", { name: "Learn" }).click();
  await expect(page.getByText("Field Biology").first()).toBeVisible();
  await page.getByRole("tab", { name: "Explore" }).click();
  await expect(page.getByText("€1920").first()).toBeVisible();
});

test("prices change to the new currency after the learner has moved to another country", async ({
  app,
  school,
  page,
}) => {
  const explore = () => page.getByRole("tab", { name: "Explore" }).click();
  await openSignedIn(app, school);
  await explore();
  await expect(page.getByText("₹1920").first()).toBeVisible();
  school.scene("abroad");
  await app.open();
  await explore();
  await expect(page.getByText("€1920").first()).toBeVisible();
  await expect(page.getByText("₹1920")).toHaveCount(0);
});

test("a late response with the location updates the prices without changing the scroll position", async ({
  app,
  school,
  page,
}) => {
  school.scene("abroad");
  // Set up before the app opens, so that the first location request is already caught. Calling
  // answer lets it go on.
  const answer = await holdBack(page, /fetch_properties/);
  await openSignedIn(app, school);
  await page.getByRole("tab", { name: "Explore" }).click();
  await expect(page.getByText("₹1920").first()).toBeAttached();
  // Anything still loading could move the course later, so its position is only measured once no
  // spinner is left.
  await expect(page.locator("[role=progressbar]:not([aria-valuenow]):visible")).toHaveCount(0);
  const course = page.getByText("Field Astronomy").last();
  await course.scrollIntoViewIfNeeded();
  const before = await course.boundingBox();
  answer();
  await expect(page.getByText("€1920").first()).toBeAttached();
  expect(await course.boundingBox()).toEqual(before);
});

// Two requests are held back to force an order of events: the learner pays at the rupee price, the
// new location arrives, and only then does the order go out. The first payment is refused, the
// price changes to euros, and the learner pays again.
test("an order uses the location for which the checkout shows the price", async ({ app, school, page }) => {
  school.scene("abroad");
  const answer = await holdBack(page, /fetch_properties/);
  const sendOrder = await holdBack(page, /\/orders\?/);
  await openSignedIn(app, school);
  await openCheckout(app, school, 1011);
  const pay = page.getByRole("button", { name: "PAY SECURELY" });
  await expect(pay).toBeVisible();
  await expect(page.getByText("₹ 2358.82").first()).toBeVisible();
  await setPaymentKits(page, { refusal: { code: "0" } });
  await pay.click();
  answer();
  await expect.poll(() => school.requests({ path: "/fetch_properties" }).length).toBeGreaterThan(0);
  sendOrder();
  await expect.poll(async () => (await openedKits(page)).length).toBe(1);
  await expect(page.getByText("€ 2358.82").first()).toBeVisible();
  await pay.click();
  await expect.poll(async () => (await openedKits(page)).length).toBe(2);
  // The path given here also matches longer paths, so only those that end in /orders are kept.
  const orders = school
    .requests({ method: "POST", path: "/v9/orders" })
    .filter(({ path }) => path.endsWith("/orders"));
  // The first order still carries the value that belongs to the rupee price, although the location
  // request was let go before the order. The second carries the one for euros.
  expect(orders.map(({ query }) => query.vl)).toEqual(["1", "2"]);
});

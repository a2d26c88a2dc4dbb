/*
 * Buys a subscription through the browser, from the list of plans through the choice of a duration
 * to the payment and the page after the receipt. The scene is set on the sample school before the
 * first page loads, so the app sees these plans from its start. The buyers differ: a signed-in
 * learner, a visitor who must sign in first, and a visitor who pays with a name and an email
 * address.
 */
import { visit } from "./device";
import { openSignedIn, typeSignIn } from "./learner";
import { expect, test } from "./support";

test("a learner buys a subscription for the selected duration and returns to the previous page", async ({
  app,
  school,
}) => {
  const { page } = app;
  school.scene("subscriptions");
  await openSignedIn(app, school);
  await visit(app, school, "subscriptions");
  await expect(page.getByRole("heading", { name: "Popular Plan" })).toBeVisible();
  await expect(page.getByRole("heading", { name: "Other Premium Plans" })).toBeVisible();
  await expect(page.getByRole("link", { name: /Summer/ })).toHaveCount(0);

  await page.getByRole("link", { name: /^Popular All Week/ }).click();
  await page.getByRole("radio", { name: "90 Days validity" }).click();
  await page.getByRole("link", { name: "3 Courses" }).click();
  await expect(page.getByText("Field Astronomy")).toBeVisible();
  // A missing element also counts as hidden. The wait for the visible course above ensures that
  // the list is there before this check.
  await expect(page.getByText("Star Charts")).toBeHidden();
  await page.getByRole("button", { name: "Go Back" }).click();
  // The duration isn't chosen again after the visit to the course list, so the amount below also
  // shows that the choice was kept.
  await page.getByRole("button", { name: "SUBSCRIBE" }).click();
  await expect(page.getByText("₹ 1770")).toHaveCount(2);
  await page.getByRole("button", { name: "PAY SECURELY" }).click();
  await page.getByRole("button", { name: "START LEARNING" }).click();
  await expect(page.getByRole("tab", { name: "Learn" })).toBeVisible();
  const [order] = school.requests({ method: "POST", path: "/orders" });
  // Compares these two fields and ignores the rest of the body. Without a recorded order, `order`
  // is undefined and the test fails here.
  expect(order.body).toMatchObject({ course_id: 604, pricing_id: 60_402 });

  await visit(app, school, "subscriptions");
  await expect(page.getByRole("heading", { name: "All Plans" })).toBeVisible();
  // Without `exact`, this name would also match the heading "Other Premium Plans", which is shown
  // before the purchase.
  await expect(page.getByRole("heading", { name: "Premium Plans", exact: true })).toBeVisible();
  await expect(page.getByText("All Week", { exact: true })).toHaveCount(1);
});

test("a visitor who has to sign in to subscribe returns to the selected duration", async ({
  app,
  school,
}) => {
  const { page } = app;
  school.scene("subscriptions");
  school.scene("no-guest-checkout");
  await visit(app, school, "subscriptions");
  await page.getByRole("link", { name: /^Popular All Week/ }).click();
  await page.getByRole("radio", { name: "90 Days validity" }).click();
  await page.getByRole("button", { name: "SUBSCRIBE" }).click();
  await page.getByRole("button", { name: "SIGN IN", exact: true }).click();
  await typeSignIn(page);
  // No duration is chosen after the sign-in. The amount is the one that the first test gets for 90
  // days, so it proves that the choice survived.
  await page.getByRole("button", { name: "SUBSCRIBE" }).click();
  await expect(page.getByText("₹ 1770")).toHaveCount(2);
});

test("a visitor who has subscribed and returns without signing in gets a new checkout", async ({
  app,
  school,
}) => {
  const { page } = app;
  school.scene("subscriptions");
  await visit(app, school, "subscriptions");
  await page.getByRole("link", { name: /^Popular All Week/ }).click();
  await page.getByRole("button", { name: "SUBSCRIBE" }).click();
  await page.getByRole("textbox", { name: "Enter full name" }).fill("Ana Reis");
  await page.getByRole("textbox", { name: "Enter email" }).fill("ana@reis.pt");
  await page.getByRole("button", { name: "PAY SECURELY" }).click();
  await page.getByRole("button", { name: "START LEARNING" }).click();
  await expect(page.getByText("Already have an account?")).toBeVisible();
  await page.goBack();
  await page.getByRole("button", { name: "SUBSCRIBE" }).click();
  await expect(page.getByRole("button", { name: "PAY SECURELY" })).toBeVisible();
  // This could pass on a page that is still loading, so the payment button is awaited first.
  await expect(page.getByText("Payment Successful")).toBeHidden();
});

/*
 * Checks that a purchase charges the right amount once and unlocks the product, even if a payment,
 * a response or the network fails. A test prepares the sample school with scenes, faults or
 * grants, opens a checkout and presses the pay button. It then compares the screen with what the
 * school and the payment SDKs received, which it reads with school.requests, sentOrders and
 * openedKits. Faults, routes and the answers of the SDKs must be in place before the action that
 * they affect. Locators are looked up anew at each use, so one stored button can serve several
 * visits.
 */
import { grant } from "../sample-school/catalog/holds";
import { answerPayments, openCheckout, openedKits, openGatewayForm, sentOrders } from "./buying";
import { leaveAndReturn, setNetwork, visit } from "./device";
import { openSignedIn, typeSignIn } from "./learner";
import { expect, test } from "./support";

test("a visitor pays exactly the displayed price, only once, and gets the product", async ({
  app,
  school,
}) => {
  const { page } = app;
  await openCheckout(app, school, 1002);
  await page.getByRole("textbox", { name: "Enter full name" }).fill("Ana Reis");
  await page.getByRole("textbox", { name: "coupon" }).fill("spring10");
  await page.getByRole("button", { name: "APPLY" }).click();
  // The amounts build on each other: 2400 less 480 is 1920, the coupon takes 10% of that, which is
  // 192, and 1728 remains. 18% of it, 311.04, is added, which makes 2039.04.
  for (const text of ["- ₹ 480", "- ₹ 192", "₹ 1728", "₹ 311.04"])
    await expect(page.getByText(text)).toBeVisible();
  await expect(page.getByText("₹ 2039.04")).toHaveCount(2);

  const pay = page.getByRole("button", { name: "PAY SECURELY" });
  await pay.click();
  await expect(page.getByText("Please enter valid email")).toBeVisible();
  // The missing email has to stop the purchase before an order is created.
  expect(school.requests({ method: "POST", path: "/orders" })).toHaveLength(0);

  // The space after the email and the one inside the number must be gone in the order, as the
  // checks below expect.
  await page.getByRole("textbox", { name: "Enter email" }).fill("ana@reis.pt ");
  await page.getByRole("textbox", { name: "Enter mobile number" }).fill("98220 12345");
  // The SDKs have to know their answer before the button is pressed.
  await answerPayments(page, { code: 2 });
  await pay.click();
  // The first payment must have reached the SDK before the answer changes, or it could succeed.
  await expect.poll(async () => (await openedKits(page)).length).toBe(1);
  // The learner closed the payment gateway without paying and now tries again.
  await answerPayments(page, null);
  await pay.click();
  await expect(page.getByText("Payment Successful")).toBeVisible();

  // The SDK gets the amount in hundredths, so 2039.04 becomes 203,904.
  expect((await openedKits(page)).at(-1)?.order).toMatchObject({
    amount: 203_904,
    prefill: { contact: "9822012345" },
  });
  // The path also matches the verifications, so the list contains an order, the question about it,
  // a second order and its verification.
  const [first, question, second, verification] = school.requests({ method: "POST", path: "/orders" });
  // The payment may have succeeded although the gateway was closed, so the app verifies it before it creates another
  // order.
  expect(question.body).toMatchObject({ transaction_id: "LUM-70001" });
  expect(second.body).toMatchObject({
    user: { name: "Ana Reis", email: "ana@reis.pt", mobile: "9822012345" },
  });
  // The second attempt must order the same as the first, including the coupon.
  expect(first.body).toEqual(second.body);
  expect(verification.body).toMatchObject({ transaction_id: "LUM-70002", course_id: 1002 });
  expect(school.requests({ method: "POST", path: "/orders" })).toHaveLength(4);
  const told = () =>
    (school.data().events as { s_event_name: string }[])
      .map(({ s_event_name }) => s_event_name)
      .filter((name) => /payment_success|paid_enrolled/.test(name));
  // The events may arrive after the success message, hence the poll. The exact list also fails if
  // an event is reported twice.
  await expect.poll(told).toEqual(["payment_success", "product_paid_enrolled"]);
});

test("a learner with an overdue instalment pays only the instalment, and a ticket from the checkout mentions the payment", async ({
  app,
  school,
}) => {
  const { page } = app;
  await openSignedIn(app, school, "buyer@lumen.school");
  await visit(app, school, "field-biology");
  await page.getByText("Pay Now").last().click();
  await expect(page.getByText("₹ 1475")).toHaveCount(2);

  // The payment is refused, so the checkout stays open with an order that the ticket can refer to.
  await answerPayments(page, { code: 0 });
  await page.getByRole("button", { name: "PAY SECURELY" }).click();
  // Once the SDK has opened, the order exists and the ticket can contain its transaction id.
  await expect.poll(async () => (await openedKits(page)).length).toBe(1);
  await page.getByRole("button", { name: "Raise a Ticket" }).click();
  await page.getByText("I cannot pay").click();
  await page.getByPlaceholder("Please explain further").fill("The gateway closes");
  await page.getByText("I acknowledge that my device information will be shared").click();
  await page.getByRole("button", { name: "SUBMIT" }).click();
  await expect.poll(() => school.requests({ method: "POST", path: "/tickets" }).length).toBe(1);
  const [sent] = school.requests({ method: "POST", path: "/tickets" });
  const { ticket } = sent.body as { ticket: { detail_info: string } };
  // The details are a JSON text inside the JSON body, so they are parsed separately.
  expect(JSON.parse(ticket.detail_info)).toMatchObject({
    supportType: 4,
    courseId: 1003,
    transactionId: "LUM-70001",
  });
});

test("the checkout asks for confirmation if the price for the buyer's location is higher than the one shown", async ({
  app,
  school,
}) => {
  const { page } = app;
  // Only the amount in the response to the order is changed. The checkout has already shown the
  // lower price, so the two differ when the learner pays.
  await page.route("**/learner/v9/orders?*", async (route) => {
    const response = await route.fetch();
    const order = await response.json();
    await route.fulfill({ response, json: { ...order, invoice: { ...order.invoice, amount: 2400.5 } } });
  });
  await openSignedIn(app, school);
  await openCheckout(app, school, 1011);
  const pay = page.getByRole("button", { name: "PAY SECURELY" });
  await pay.click();
  await expect(page.getByText("TOTAL ₹ 2400.5")).toBeVisible();
  await page.getByRole("button", { name: "cancel" }).click();
  // The order exists by now, but no payment may start before the learner agrees to the new price.
  expect(await openedKits(page)).toHaveLength(0);
  await pay.click();
  // The checkout behind the dialog has a button with the same label, so the search is limited to
  // the dialog.
  await page.getByRole("alertdialog").getByRole("button", { name: "PAY SECURELY" }).click();
  await expect(page.getByText("Payment Successful")).toBeVisible();
  // 2400.5 is 240,050 in hundredths. The list has one entry, so the cancelled attempt opened no
  // payment.
  expect(await openedKits(page)).toMatchObject([{ order: { amount: 240_050 } }]);
});

test("if a payment can't be verified at first, a retry verifies it and doesn't charge again", async ({
  app,
  school,
}) => {
  const { page } = app;
  school.scene("verification-refused");
  await openSignedIn(app, school);
  await openCheckout(app, school, 1011);
  await page.getByRole("button", { name: "PAY SECURELY" }).click();
  await expect(page.getByText("Payment Failed")).toBeVisible();
  await page.getByRole("button", { name: "RETRY" }).click();
  await expect(page.getByText("Payment Successful")).toBeVisible();
  // The retry repeats only the verification. A second "orders" in this list would mean that the
  // learner could be charged twice.
  expect(sentOrders(school)).toEqual(["orders", "verify", "verify"]);
});

test("a gateway's web form opens inside the app, and leaving it warns that the payment status is unknown", async ({
  app,
  school,
}) => {
  const { page } = app;
  // The helper has already signed in, opened the checkout and pressed the pay button.
  const { form, pay } = await openGatewayForm(app, school);
  await form.getByRole("link", { name: "Pay" }).click();
  await expect(page.getByText("Payment Successful")).toBeVisible();
  await page.getByRole("button", { name: "START LEARNING" }).click();

  await openCheckout(app, school, 3002);
  await pay.click();
  // The learner already owns the product. The dialog warns them, but lets them pay again.
  await page.getByRole("alertdialog").getByRole("button", { name: "PAY SECURELY" }).click();
  await expect(form.getByRole("link", { name: "Decline" })).toBeVisible();
  // Going back from the form doesn't close it at once: the learner has to confirm that they want
  // to leave.
  await page.goBack();
  await page.getByRole("button", { name: "Go Back" }).click();
  await expect(page.getByText("Payment Failed")).toBeVisible();
  // The payment may still have gone through, so the app must not offer to repeat it.
  await expect(page.getByRole("button", { name: "RETRY" })).toBeHidden();
});

test("a required state can be selected after the list of states failed to load at first", async ({
  app,
  school,
}) => {
  const { page } = app;
  school.fault({ kind: "status", path: "/country-state", status: 500, times: 1 });
  await openSignedIn(app, school);
  await openCheckout(app, school, 1016);
  const pay = page.getByRole("button", { name: "PAY SECURELY" });
  await expect(pay).toBeVisible();
  // The failing request has to be over with before the button is pressed, because the fault
  // applies only once.
  await expect.poll(() => school.requests({ path: "/country-state" }).length).toBe(1);
  // Without a state, this press doesn't complete the purchase but makes the app request the list
  // again.
  await pay.click();
  await expect.poll(() => school.requests({ path: "/country-state" }).length).toBe(2);
  await page.getByText("Select state for GST").last().click();
  await page.getByText("Kerala").click();
  await pay.click();
  await expect(page.getByText("Payment Successful")).toBeVisible();
});

test("an expired coupon in a link doesn't prevent the purchase", async ({ app, school }) => {
  const { page } = app;
  await openSignedIn(app, school);
  await openCheckout(app, school, 1011, "?code=OLDLEAF");
  const pay = page.getByRole("button", { name: "PAY SECURELY" });
  // The app reports the expired coupon only when the learner pays. After "Try Again", the same
  // button completes the purchase.
  await pay.click();
  await expect(page.getByText("This coupon has expired.")).toBeVisible();
  await page.getByRole("button", { name: "Try Again" }).click();
  await pay.click();
  await expect(page.getByText("Payment Successful")).toBeVisible();
});

test("a link to a checkout opens the sign-in first, if the school doesn't allow guest purchases", async ({
  app,
  school,
}) => {
  const { page } = app;
  school.scene("no-guest-checkout");
  // The link selects one of the product's prices. The instalment at the end shows that the choice
  // has survived the sign-in.
  await openCheckout(app, school, 1011, "?priceId=101102");
  await page.getByRole("button", { name: "SIGN IN", exact: true }).click();
  await typeSignIn(page);
  await expect(page.getByText("Instalment 1 of 3")).toBeVisible();
});

test("a purchase is completed at the next start if the app was closed before the payment was verified", async ({
  app,
  school,
}) => {
  const { page } = app;
  await openSignedIn(app, school);
  await openCheckout(app, school, 1011);
  // The fault keeps the first verification from completing, so the purchase is still open when the
  // app restarts.
  school.fault({ kind: "silent", path: "/orders/verify", times: 1 });
  await page.getByRole("button", { name: "PAY SECURELY" }).click();
  // The restart has to come after this request, when the payment itself is done.
  await expect.poll(() => school.requests({ path: "/orders/verify" }).length).toBe(1);
  await app.open();
  await expect(page.getByText("Letters and Ink")).toBeVisible();
  // One verification was sent after the payment and one by the restarted app.
  expect(school.requests({ path: "/orders/verify" })).toHaveLength(2);
  await app.open();
  await expect(page.getByText("Letters and Ink")).toBeVisible();
  // The count stays at 2, so the app no longer remembers the purchase as open once it is verified.
  expect(school.requests({ path: "/orders/verify" })).toHaveLength(2);
});

test("an unpaid order doesn't count as paid, even if the server knows the order", async ({ app, school }) => {
  const { page } = app;
  school.scene("unpaid-answered");
  await openSignedIn(app, school);
  await openCheckout(app, school, 1011);
  await answerPayments(page, { code: 0 });
  const pay = page.getByRole("button", { name: "PAY SECURELY" });
  // The second press has to open the payment again, although the school already knows an order
  // from the first.
  for (const count of [1, 2]) {
    await pay.click();
    await expect.poll(async () => (await openedKits(page)).length).toBe(count);
  }
  // The button is enabled again when the app has finished with the attempt, so a success message
  // would have appeared by then.
  await expect(pay).toBeEnabled();
  await expect(page.getByText("Payment Successful")).toBeHidden();
});

test("a free product is unlocked even if the response contains no order id", async ({ app, school }) => {
  const { page } = app;
  school.scene("free-unnamed");
  await openSignedIn(app, school);
  // The coupon in the link reduces the price to zero, so no SDK is involved.
  await openCheckout(app, school, 1011, "?code=FREE100");
  await page.getByRole("button", { name: "PAY SECURELY" }).click();
  await expect(page.getByText("Payment Successful")).toBeVisible();
});

test("a free product is unlocked at once even if the response to the order is lost", async ({
  app,
  school,
}) => {
  const { page } = app;
  await openSignedIn(app, school);
  await visit(app, school, "letters-and-ink");
  await page.getByText("BUY NOW").first().click();
  await page.getByRole("textbox", { name: "coupon" }).fill("FREE100");
  await page.getByRole("button", { name: "APPLY" }).first().click();
  await expect(page.getByText("₹ 0")).toHaveCount(2);
  // The school receives the order and unlocks the product, but the app gets a network error and no
  // response. The end of the pattern leaves out longer paths, such as the one for verifications.
  await page.route(/\/v9\/orders(\?|$)/, async (route) => {
    await route.fetch();
    await route.abort();
  });
  await page.getByRole("button", { name: "PAY SECURELY" }).click();
  // This text belongs to the product, so the app has found out about the access without the lost
  // response.
  await expect(page.getByText("Reading for the Week")).toBeVisible();
});

test("credits and a coupon can be removed and applied again, also if the amounts are strings", async ({
  app,
  school,
}) => {
  const { page } = app;
  await page.route("**/fetch_order_details?*", async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    const { invoice_data } = json.amount_data;
    // This turns 100 into the text "100.0". Code that adds it to a number without converting it
    // would join the two as text.
    invoice_data.wallet_credits_used = invoice_data.wallet_credits_used.toFixed(1);
    await route.fulfill({ response, json });
  });
  await openSignedIn(app, school);
  await openCheckout(app, school, 1011);
  const credits = page.getByRole("textbox", { name: "use wallet credits?" });
  // The button for the credits comes after the one for the coupon. While credits are applied it
  // reads "REMOVE", so the last "APPLY" is then the coupon's.
  const press = (name: string) => page.getByRole("button", { name }).last().click();
  await credits.fill("100");
  await press("APPLY");
  await press("REMOVE");
  // Removing the credits also has to empty the field, so that another amount can be entered.
  await expect(credits).toHaveValue("");
  await credits.fill("50");
  await press("APPLY");
  await expect(page.getByText("Credits applied successfully")).toBeVisible();
  // The trailing space is invisible in the field, so the app has to trim the code.
  await page.getByRole("textbox", { name: "coupon" }).fill("SPRING10 ");
  await press("APPLY");
  await expect(page.getByText("Coupon is applied successfully")).toBeVisible();
});

test("after a lost network, the checkout shows the learner's credits and keeps the coupon that was typed", async ({
  app,
  school,
}) => {
  const { page } = app;
  const again = page.getByRole("button", { name: "Try Again" });
  const coupon = page.getByRole("textbox", { name: "coupon" });
  const requests = "**/api/**";
  await openSignedIn(app, school);
  const reads = /\/wallet\/|fetch_order_details/;
  // Both the credits and the order details fail, so the checkout can't open until the learner
  // tries again.
  await page.route(reads, (route) => route.abort());
  await openCheckout(app, school, 1011);
  await expect(again).toBeVisible();
  // The route has to go before the retry, or that would fail as well.
  await page.unroute(reads);
  await again.click();
  await expect(coupon).toBeVisible();
  // The network is lost and comes back while the checkout is open, and the credits must be shown
  // afterwards.
  await setNetwork(app, { type: "none", isConnected: false });
  await setNetwork(app, { type: "wifi", isConnected: true });
  await expect(page.getByText("500 credits")).toBeVisible();

  await coupon.fill("SPRING10");
  // This time all requests to the API fail, so the coupon can't be checked and the error replaces
  // the form.
  await page.route(requests, (route) => route.abort());
  await page.getByRole("button", { name: "APPLY" }).first().click();
  await expect(again).toBeVisible();
  await page.unroute(requests);
  await again.click();
  // The form has been built again by now, so the typed code must have been kept outside the field.
  await expect(coupon).toHaveValue("SPRING10");
});

test("the checkout warns before paying again for a product that was bought on another device", async ({
  app,
  school,
}) => {
  const { page } = app;
  await openSignedIn(app, school);
  await visit(app, school, "letters-and-ink");
  const buy = page.getByText("BUY NOW").first();
  await expect(buy).toBeVisible();
  // The purchase is added after the course page has loaded, so the app still takes the product for
  // unbought, as it would after a purchase on another device.
  grant(school.data(), { learner: 101, product: 1011, as: "purchased", endsAt: null });
  await buy.click();
  await page.getByRole("button", { name: "PAY SECURELY" }).click();
  await page.getByRole("button", { name: "Go To My Enrollments" }).click();
  await expect(page.getByText("Reading for the Week")).toBeVisible();
  // The warning must come before any payment is opened.
  expect(await openedKits(page)).toEqual([]);
});

// With 0 days the learner has never had the product. With 5 days they own it, but their access
// ends soon, so it can be renewed.
for (const [what, pays, days] of [
  ["a product that was paid on the school's website", true, 0],
  ["the checkout of one that was not paid there", false, 0],
  ["what was renewed there", true, 5],
  ["the checkout of what was not renewed there", false, 5],
] as const)
  test(`after returning from the school's website, the learner sees ${what}`, async ({ app, school }) => {
    const { page } = app;
    const endsAt = Date.now() + days * 86_400_000;
    if (days) grant(school.data(), { learner: 101, product: 4002, as: "purchased", endsAt });
    await openSignedIn(app, school);
    await openCheckout(app, school, 4002);
    // The wait starts before the click, because the new page could otherwise open before anyone
    // listens. It is awaited only after the click.
    const opened = page.context().waitForEvent("page");
    await page.getByRole("button", { name: "PROCEED TO BUY" }).click();
    const website = await opened;
    // Opening another page doesn't send the app to the background in the test, so its state is set
    // through the simulated device.
    const turnTo = (phase: "background" | "active") =>
      page.evaluate((next) => globalThis.__device?.appState?.set?.(next), phase);
    await turnTo("background");
    if (pays) await website.getByRole("button", { name: "Pay" }).click();
    // The school must have recorded the payment before the learner returns, or the app would find
    // no access.
    if (pays) await expect(website.getByText("Your payment has arrived")).toBeVisible();
    await website.close();
    await turnTo("active");
    // The app checks twice whether the learner has access to the product: when the checkout opens, and when the learner
    // returns to the app.
    await expect.poll(() => school.requests({ path: "/access_data/4002" }).length).toBe(2);
    // After a payment the button must be gone; otherwise it must still be there. The poll above
    // comes first, because before the second check the button would be visible in both cases.
    await expect(page.getByRole("button", { name: "PROCEED TO BUY" })).toBeVisible({ visible: !pays });
  });

test("if the session expires during a payment on the school's website, the product opens after the next sign-in", async ({
  app,
  school,
}) => {
  const { page } = app;
  await openSignedIn(app, school);
  await openCheckout(app, school, 1702);
  const opened = page.context().waitForEvent("page");
  await page.getByRole("button", { name: "PROCEED TO BUY" }).click();
  const website = await opened;
  await website.getByRole("button", { name: "Pay" }).click();
  await expect(website.getByText("Your payment has arrived")).toBeVisible();
  await website.close();
  // The tokens expire only after the payment, so the app notices it when the learner returns.
  school.scene("expired-tokens");
  await leaveAndReturn(app);
  await page.getByRole("button", { name: "SIGN IN" }).click();
  await typeSignIn(page);
  // The first check was made when the checkout opened. At least one more has to follow, or the app
  // wouldn't know about the purchase.
  await expect.poll(() => school.requests({ path: "/access_data/1702" }).length).toBeGreaterThan(1);
  await expect(page.getByRole("button", { name: "PROCEED TO BUY" })).toBeHidden();
  // The bought product is a learning group, which the app shows as a web page of the school.
  await expect(page.frameLocator("iframe").getByText("Winter Writing Group")).toBeVisible();
});

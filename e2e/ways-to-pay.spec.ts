/*
 * Pays for a product in each way that `ways` describes, and lets the first payment end in each
 * manner for which that way has `words`. Each pair becomes a test: it opens the checkout, lets
 * `pay` act out the ending, looks for the expected message, and then `goOn` takes the learner's
 * next step. However the first attempt ended, the learner must hold the product afterwards, and
 * exactly one order may be paid. The helpers change orders and faults in the shared `school`, and
 * the final checks read the result from there.
 */
import type { Locator } from "@playwright/test";
import type { SampleSchool } from "../sample-school/index";
import { openCheckout, openedKits, setPaymentKits } from "./buying";
import { follow } from "./device";
import { openSignedIn } from "./learner";
import { type App, expect, test } from "./support";

type Ending = "paid" | "refused" | "closed" | "silent" | "answer lost" | "app ended";

interface Way {
  product: number;
  query?: string;
  /** The message that the learner sees, for each result of the first payment. */
  words: Partial<Record<Ending, string>>;
  /**
   * Acts out the payment on the open checkout but doesn't look for the message, which is the
   * test's part. `goOn` may call it a second time with "paid", so it must not rely on being the
   * first payment.
   */
  pay(app: App, school: SampleSchool, ending: Ending): Promise<void>;
}

const SUCCESS = "Payment Successful";
const FAILURE = "Payment Failed";
const DOUBT = "Waiting for confirmation";

/**
 * If several buttons match, the last one in the document is taken. Without `.last()`, Playwright
 * would refuse to click an ambiguous match.
 */
const button = ({ page }: App, name: string) => page.getByRole("button", { name }).last();

/** Marks all orders as paid, whatever the gateway reports to the app. */
const takeMoney = (school: SampleSchool) => {
  for (const order of school.data().orders.all) order.isPaid = true;
};

const withoutMoney: readonly Ending[] = ["refused", "closed"];
const withoutWord: readonly Ending[] = ["silent", "app ended"];

async function payByKit(app: App, school: SampleSchool, ending: Ending): Promise<void> {
  // Only "refused" and "closed" give a refusal, with the codes "2" and "0". "answer lost" sets the
  // kit up just as "paid" does, since its loss comes from the fault that the test sets before it
  // calls `pay`.
  const refusal = withoutMoney.includes(ending) ? { code: ending === "closed" ? "0" : "2" } : null;
  await setPaymentKits(app.page, { refusal, isSilent: withoutWord.includes(ending) });
  await button(app, "PAY SECURELY").click();
  // `takeMoney` marks only orders that exist at that moment, so it has to wait until the kit has
  // opened.
  await expect.poll(async () => (await openedKits(app.page)).length).toBeGreaterThan(0);
  if (withoutWord.includes(ending)) takeMoney(school);
}

async function payOnForm(app: App, school: SampleSchool, ending: Ending): Promise<void> {
  const { page } = app;
  await button(app, "PAY SECURELY").click();
  const form = page.frameLocator("iframe");
  const link = (name: string) => form.getByRole("link", { name });
  await expect(link("Pay")).toBeVisible();
  if (ending === "paid") return link("Pay").click();
  if (ending === "refused") return link("Decline").click();
  // Four endings get this far. "silent", "answer lost" and "app ended" take the money although no
  // link in the form was pressed, and "closed" leaves the order unpaid.
  if (ending !== "closed") takeMoney(school);
  // The form stays open here. The restart in `findInList` is what ends the app.
  if (ending === "app ended") return;
  await page.goBack();
  await button(app, "Go Back").click();
}

async function payOnWebsite(app: App, school: SampleSchool, ending: Ending): Promise<void> {
  const { page } = app;
  // The wait for the new window starts before the click, or the window could open unnoticed.
  const opened = page.context().waitForEvent("page");
  await button(app, "PROCEED TO BUY").click();
  const website = await opened;
  // Tells the simulated device that the app went to the background or came back. Because of the
  // optional chaining, this does nothing if the page has no such hook.
  const turnTo = (phase: "background" | "active") =>
    page.evaluate((next) => globalThis.__device?.appState?.set?.(next), phase);
  await turnTo("background");
  if (ending !== "closed") {
    await website.getByRole("button", { name: "Pay" }).click();
    await expect(website.getByText("Your payment has arrived")).toBeVisible();
  }
  await website.close();
  // The fault is set before the app becomes active again, so that it can hit what the app asks on
  // its return. With `times: 1`, it is used up by the time "RETRY" is pressed.
  if (ending === "answer lost") school.fault({ kind: "half", path: "/access_data/", times: 1 });
  if (ending !== "app ended") await turnTo("active");
}

const ways: Record<string, Way> = {
  "a gateway's checkout": {
    product: 1011,
    words: {
      paid: SUCCESS,
      refused: "PAY SECURELY",
      closed: "PAY SECURELY",
      silent: "Processing...",
      "answer lost": DOUBT,
      "app ended": "Letters and Ink",
    },
    pay: payByKit,
  },
  "a checkout that also fails after payments": {
    product: 1011,
    words: {
      paid: SUCCESS,
      refused: FAILURE,
      closed: FAILURE,
      silent: "Processing...",
      "answer lost": DOUBT,
      "app ended": "Letters and Ink",
    },
    async pay(app, school, ending) {
      // The sample school still creates the order; only two fields of its credentials are
      // replaced, so order 7 gets the session "s7". If `goOn` pays again, a second handler is
      // added, and Playwright runs the newest one, which answers the request itself.
      await app.page.route("**/learner/v9/orders?*", async (route) => {
        const response = await route.fetch();
        const order = await response.json();
        const credentials = { ...order.credentials, gateway_id: 28, payment_session_id: `s${order.id}` };
        await route.fulfill({ response, json: { ...order, credentials } });
      });
      await payByKit(app, school, ending);
    },
  },
  "a gateway's form": {
    product: 3002,
    words: {
      paid: SUCCESS,
      refused: FAILURE,
      closed: FAILURE,
      silent: SUCCESS,
      "answer lost": DOUBT,
      "app ended": "Entrance Chemistry Series",
    },
    pay: payOnForm,
  },
  "what costs nothing": {
    product: 1011,
    query: "?code=FREE100",
    words: { paid: SUCCESS, "answer lost": "Letters and Ink: Welcome" },
    async pay(app, school, ending) {
      // Here the lost answer is the one to the request that places the order.
      if (ending === "answer lost")
        school.fault({ kind: "half", method: "POST", path: "/v9/orders", times: 1 });
      await button(app, "PAY SECURELY").click();
    },
  },
  "the school's website": {
    product: 4002,
    words: {
      paid: "Valid for 365 days",
      closed: "PROCEED TO BUY",
      "answer lost": DOUBT,
      "app ended": "Sky and Weather",
    },
    pay: payOnWebsite,
  },
};

/** Restarts the app and finds a product in the learner's list on the first screen. */
async function findInList(app: App, entry: Locator): Promise<void> {
  await app.open();
  await expect(app.page.getByText("Field Biology").last()).toBeVisible();
  // The wheel scrolls whatever is under the mouse, so the mouse must be over the list first.
  await app.page.mouse.move(200, 400);
  let tries = 0;
  await expect(async () => {
    // Tries 1 to 5 scroll down by 600 each, 3000 in all. Try 6 scrolls up by 6000, which is more
    // than that, so each round begins at the top again.
    tries += 1;
    // The entry may have been added above the visible part of the list, so the test also scrolls up.
    await app.page.mouse.wheel(0, tries % 6 ? 600 : -6000);
    // The short timeout keeps the scrolling going. With the default of the configuration, each try
    // would wait 30 seconds.
    await expect(entry).toBeVisible({ timeout: 1000 });
  }).toPass();
}

/**
 * Continues after the first payment. If the app doesn't know yet whether the payment succeeded, this function presses
 * "RETRY". If the learner hasn't received the product, it pays again.
 */
async function goOn(app: App, school: SampleSchool, { product, pay }: Way, word: string): Promise<void> {
  if (word === DOUBT) return button(app, "RETRY").click();
  // The message `SUCCESS` settles the matter. After any other, the school's `holds` decide: a
  // refused payment leaves no entry for the learner, so the product is paid for again.
  const isOpen =
    word !== SUCCESS && !school.data().holds.some((hold) => hold.product === product && hold.learner === 101);
  if (!isOpen) return;
  await app.page.goBack();
  await follow(app, `${school.settings.WEB_URL}/learn/fast-checkout/${product}`);
  await pay(app, school, "paid");
}

// Only endings listed in `words` become tests: two for what costs nothing, four for the website
// and six for each of the others, 24 in all.
for (const [name, way] of Object.entries(ways))
  for (const [ending, word] of Object.entries(way.words) as [Ending, string][])
    test(`payment by ${name}, ${ending}: shows "${word}" and charges once`, async ({ app, school }) => {
      const { page } = app;
      await openSignedIn(app, school);
      await openCheckout(app, school, way.product, way.query);
      // This is set once the checkout is open and applies to one request, so the check after
      // "RETRY" gets its full answer.
      if (ending === "answer lost") school.fault({ kind: "half", path: "/orders/verify", times: 1 });
      await way.pay(app, school, ending);
      const told = page.getByText(word).last();
      // After a restart there is no message to look for. `word` is then the product's name in the
      // learner's list.
      if (ending === "app ended") await findInList(app, told);
      else await expect(told).toBeVisible();
      await goOn(app, school, way, word);
      const charges = () => school.data().orders.all.filter(({ isPaid }) => isPaid).length;
      const isHeld = () =>
        school.data().holds.some(({ learner, product }) => learner === 101 && product === way.product);
      await expect.poll(isHeld).toBe(true);
      // A refused first order stays unpaid and isn't counted, so a second payment still gives 1.
      // If the app charged again after a payment that had succeeded, this would be 2.
      expect(charges()).toBe(1);
    });

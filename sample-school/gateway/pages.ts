/*
 * Plays both ways of paying for a product. On the gateway, form shows an existing order with links
 * to settle, which delivers the order if it was paid and redirects to status with a receipt in the
 * query. On the website, website shows the price, and its form posts to payOnWebsite, which
 * creates and delivers an order in one step. Except for status, the handlers look up the product
 * and its plan first and show a 404 page if either is not found.
 */
import { findAccount } from "../account/data";
import { readToken } from "../account/tokens";
import { page } from "../kernel/reply";
import { type Call, open } from "../kernel/routes";
import { createOrder, deliver, findOrder, type Order, receiptNumber } from "../orders/orders";
import { planFor, priceOf, productOf } from "../orders/terms";
import { escapeHtml, layout } from "../pages/layout";

const missing = () =>
  page(layout("There is no such payment", "<p>Go back to the app and try again.</p>"), 404);

/**
 * An order holds just the ids of its product and plan, so both are looked up anew on each call.
 * The result is undefined unless both are found, which spares callers a separate check.
 */
const soldBy = (call: Call, order: Order) => {
  const product = productOf(call.school, order.product);
  const plan = product && planFor(call.school, product, order.plan);
  return product && plan ? { product, plan } : undefined;
};

const statusAddress = ({ settings, now }: Call, order: Order, title: string, isPaid: boolean) => {
  const receipt = {
    ...(isPaid ? { status: "true" } : { errormsg: "no", status: "false" }),
    receiptNumber: receiptNumber(order),
    paidPrice: String(order.amount),
    courseName: title,
    paymentDate: new Date(now).toISOString(),
  };
  // Values are encoded because a title may contain characters that divide a query: "Salt & Bread"
  // becomes courseName=Salt%20%26%20Bread. The names are fixed words and need no encoding.
  const query = Object.entries(receipt).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  return `${settings.WEB_URL}/learn/paymentStatusDisplay?${query.join("&")}`;
};

/** The page of a payment gateway, where the learner pays or declines. */
function form(call: Call) {
  // The GET route has the order's id in its path, while the POST route has no such parameter and
  // takes it from the encRequest field.
  const order = findOrder(call.school, call.params.id ?? call.body.encRequest);
  const sold = order && soldBy(call, order);
  if (!order || !sold) return missing();
  const end = (outcome: string) => `${call.settings.WEB_URL}/gateway/${order.id}/${outcome}`;
  const title = escapeHtml(sold.product.title);
  return page(
    layout(
      "Harbour Pay",
      `<p class="soft">${title}</p><p><strong>₹ ${order.amount}</strong></p>
<a class="button" href="${end("pay")}">Pay</a><a class="button" href="${end("decline")}">Decline</a>`,
    ),
  );
}

function settle(call: Call) {
  const order = findOrder(call.school, call.params.id);
  const sold = order && soldBy(call, order);
  if (!order || !sold) return missing();
  const isPaid = call.params.outcome === "pay";
  // The address can be opened again, for example by a reload. An order that is already verified is
  // then not delivered a second time, but the learner is still redirected to the receipt.
  if (isPaid && !order.isVerified) deliver(call.school, order, sold.product, sold.plan, call.now);
  const address = statusAddress(call, order, sold.product.title, isPaid);
  return { ...page("", 302), headers: { Location: address } };
}

/** Sends the page's URL to the app that embeds the page. */
const report = `<script>
window.parent.postMessage(JSON.stringify({ url: location.href }), "*");
</script>`;

function status({ query }: Call) {
  // statusAddress sets both marks when a payment is declined; either one is enough here to show
  // that nothing was paid.
  const isPaid = query.get("status") !== "false" && !query.has("errormsg");
  const title = isPaid ? "Your payment has arrived" : "Nothing was paid";
  return page(layout(title, `<p>You can go back to the app.</p>${report}`));
}

/**
 * Gives no account if the token is missing, is refused or names an unknown learner. payOnWebsite
 * then creates the order without a buyer.
 */
function buyerOf({ school, query, now }: Call) {
  const claims = readToken(school.accounts, query.get("authToken") ?? "", now);
  return claims && findAccount(school.accounts, claims.sub);
}

/** The checkout page on the school's website. */
function website(call: Call) {
  const { school, query, settings, params } = call;
  const product = productOf(school, params.id);
  const plan = product && planFor(school, product, Number(query.get("priceId")));
  if (!product || !plan) return missing();
  const { amount } = priceOf(plan, query.get("code") ?? "", 0);
  // The form posts to the same path with the same query, since payOnWebsite needs priceId, code
  // and authToken again. Escaping keeps quotes in the query from ending the attribute.
  const action = `${settings.WEB_URL}/learn/fast-checkout/${product.id}?${escapeHtml(query.toString())}`;
  return page(
    layout(
      "Checkout",
      `<p>${escapeHtml(product.title)}</p><p><strong>₹ ${amount}</strong></p>
<form method="post" action="${action}"><button>Pay</button></form>`,
    ),
  );
}

function payOnWebsite(call: Call) {
  const { school, query, params, now } = call;
  const product = productOf(school, params.id);
  const plan = product && planFor(school, product, Number(query.get("priceId")));
  if (!product || !plan) return missing();
  const { amount } = priceOf(plan, query.get("code") ?? "", 0);
  const buyer = buyerOf(call);
  const order = createOrder(school, { product: product.id, plan: plan.id, amount, buyer: buyer?.id });
  deliver(school, order, product, plan, now);
  return page(layout("Thank you", "<p>Your payment has arrived. Go back to the app to begin.</p>"));
}

export const gatewayRoutes = [
  open("gateway", "POST", "/transaction/transaction.do", form),
  open("site", "GET", "/gateway/:id", form),
  open("site", "GET", "/gateway/:id/:outcome", settle),
  open("site", "GET", "/learn/paymentStatusDisplay", status),
  open("site", "GET", "/learn/fast-checkout/:id", website),
  open("site", "POST", "/learn/fast-checkout/:id", payOnWebsite),
];

import { failWith } from "@/core/app-state";
import { fetchStatus } from "@/core/constants";
import type { ApiError } from "@/core/http";
import { persist } from "@/core/storage";
import type { ActionContext, AppStore } from "@/core/store";
import { t } from "@/i18n";
import { appState } from "@/platform/app-state";
import { paymentActions as actions } from "../../constants";
import type { VerificationAnswer } from "../../conversion/answers";
import type { OrderSummaryData } from "../../models/fastCheckoutModels";
import type { Purchase } from "../../models/paymentModels";
import { isDenial } from "./denial";
import { announcePurchase, soldWith } from "./product";
import { askForReceipt, buyerPart, type Question, questionAbout } from "./questions";

// What has become of each order that a gateway was asked to take money for: what is owed to the learner, what is still
// being confirmed, and when they may pay for the same again. Phones end apps that lie behind a banking app, so all of it
// is stored.

const PAYMENTS = "payment:unverified:";
const BUYERS = "payment:unverifiedBuyer:";
const VERSION = 1;
const HOURS_KEPT = 72;
/** After this time no gateway takes money for an order any more. */
const HALF_AN_HOUR = 30 * 60_000;
/** How long somebody who wants to pay waits for news of their earlier payments. */
const PATIENCE_MS = 5000;

/** Who paid goes with the learner, and waits for them when their session ends. */
export const buyersOfPayments = `${BUYERS}*`;

/** What stays known of an order. */
export type KnownOrder = Pick<
  OrderSummaryData,
  "orderId" | "transactionId" | "currency" | "courseData" | "checkoutPriceDetails"
>;

interface Payment {
  courseId: number;
  courseIds: number[];
  question: Question;
  /** Without its credentials, which are kept nowhere. */
  order: KnownOrder;
  couponCode?: string | null;
  /** What the gateway has said: it has the money, or took none. */
  word?: "paid" | "closed";
  /** When the gateway was opened or last heard of. */
  heardAt: number;
  /** The platform's, where its learner was not there to see it. */
  receipt?: VerificationAnswer;
  /** Somebody else was about to buy the same, and knows that it is paid. */
  isTold?: boolean;
}

type Buyer = ReturnType<typeof buyerPart>;
type Entry = Payment & { id: string; buyer?: Buyer };

/**
 * Whether a learner may pay for the same again, when no receipt is there. Money that a gateway has taken is not asked for
 * twice. Of all else the platform has the last word; while it says nothing, that of the gateway counts.
 */
function mayPayAgain({ word, heardAt }: Pick<Payment, "word" | "heardAt">, isDenied: boolean) {
  if (word === "paid") return false;
  return isDenied || word === "closed" || Date.now() - heardAt > HALF_AN_HOUR;
}

const read = (id: string) => persist.getValueSync<Payment>(PAYMENTS + id, VERSION, HOURS_KEPT);
const readBuyer = (id: string) => persist.getValueSync<Buyer>(BUYERS + id, VERSION, HOURS_KEPT) ?? undefined;
const write = (id: string, payment: Payment) => void persist.setValue(PAYMENTS + id, payment, VERSION);

function forget(id: string): void {
  for (const prefix of [PAYMENTS, BUYERS]) void persist.removeKey(prefix + id);
}

async function readAll(): Promise<Entry[]> {
  const keys = await persist.getAllKeysWithPreix(PAYMENTS);
  return keys.flatMap((key) => {
    const id = key.slice(PAYMENTS.length);
    const payment = read(id);
    return payment ? { ...payment, id, buyer: readBuyer(id) } : [];
  });
}

/** Notes an order before a gateway opens for it. */
export const noteOrder =
  (order: OrderSummaryData) =>
  ({ getState, store }: ActionContext): void => {
    const { payment } = getState();
    const { orderId, transactionId, currency, courseData, checkoutPriceDetails } = order;
    const courseId = payment.courseId || courseData.courseId;
    const id = String(transactionId);
    write(id, {
      courseId,
      courseIds: soldWith(courseId, store.selectAllBundleCourseIds()),
      question: questionAbout({ productId: courseId, order }),
      order: { orderId, transactionId, currency, courseData, checkoutPriceDetails },
      couponCode: payment.coupon.couponCode,
      heardAt: Date.now(),
    });
    void persist.setValue(BUYERS + id, buyerPart(payment.user ?? {}), VERSION);
  };

/** Notes what a gateway says of an order. Orders that are settled already stay so. */
export function noteWord(
  { transactionId }: OrderSummaryData,
  word: Payment["word"],
  purchase?: Purchase,
): void {
  const id = String(transactionId);
  const payment = read(id);
  if (!payment) return;
  const { address, body } = payment.question;
  const question = purchase ? { address, body: { ...body, payment_details: purchase } } : payment.question;
  write(id, { ...payment, word, question, heardAt: Date.now() });
}

/** Ends the entry of a payment that has come. Tells whether it stood there: the school hears of each purchase once. */
export function settle(transactionId: string | number): boolean {
  const isFirst = read(String(transactionId)) !== null;
  forget(String(transactionId));
  return isFirst;
}

/** Shows the buyer their receipt. Nobody else sees it: it waits for them, who may have left by now. */
function hand(context: ActionContext, id: string, payment: Payment, response: VerificationAnswer): void {
  const { courseId, order, couponCode, courseIds } = payment;
  if (!readBuyer(id)) write(id, { ...payment, receipt: response });
  else if (settle(id)) {
    const paid = { response, order, couponCode: couponCode ?? "", courseId };
    context.dispatch({ type: actions.PAYMENT_VERIFY_SUCCESS, ...paid, isEventNeedToBeProcessed: true });
  } else return;
  announcePurchase(context, courseIds);
}

type News = "paid" | "denied" | "none";

async function ask(context: ActionContext, entry: Entry): Promise<News> {
  const { id, buyer, ...payment } = entry;
  const { receipt, word, heardAt } = payment;
  const { address, body } = payment.question;
  try {
    const known =
      receipt ?? (await askForReceipt(context, { address, body: { ...body, ...buyer } })).response;
    hand(context, id, payment, known);
    return "paid";
  } catch (reason) {
    if (!isDenial((reason as Partial<ApiError>).error)) return "none";
    if (word !== "paid" && Date.now() - heardAt > HALF_AN_HOUR) forget(id);
    return "denied";
  }
}

const notice = (errorHead: string, message: string) => ({
  error: { ...failWith(message).error, errorHead },
});

const afterPatience = () => new Promise<News>((resolve) => setTimeout(resolve, PATIENCE_MS, "none"));

/**
 * Lets nobody pay for what they have paid already, or may have. It asks for all their earlier payments at once, and
 * throws what there is to say.
 */
export async function assertUnpaid(
  context: ActionContext,
  courseId: number,
  email?: string | null,
): Promise<void> {
  const isSignedIn = context.store.selectSharedIsUserLoggedIn();
  const isOwn = ({ buyer }: Entry) => isSignedIn || !buyer || (buyer.user?.email ?? "") === (email ?? "");
  const all = await readAll();
  // Who knows of a payment that may be another's, and goes on, buys for themselves.
  const open = all.filter((entry) => entry.courseId === courseId && isOwn(entry) && !entry.isTold);
  const news = await Promise.all(open.map((entry) => Promise.race([ask(context, entry), afterPatience()])));
  for (const { id } of open) {
    const payment = read(id);
    if (payment?.receipt) write(id, { ...payment, isTold: true });
  }
  if (news.includes("paid"))
    throw notice(
      t("payment:alreadyPurchased"),
      t(isSignedIn ? "payment:rebuyDescriptionForLoggedIn" : "payment:rebuyDescription"),
    );
  if (open.some((entry, index) => !mayPayAgain(entry, news[index] === "denied")))
    throw notice(t("payment:paymentAwaited"), t("payment:paymentAwaitedNote"));
}

/** Asks for all that is open, but for what the checkout is busy with. What belongs to a learner waits until they are there. */
export async function askForAll(context: ActionContext): Promise<void> {
  const all = await readAll();
  const { payment } = context.getState();
  const current = payment.fetchStatus === fetchStatus.IN_PROGRESS && payment.orderSummary.orderSummaryData;
  const isSignedIn = context.store.selectSharedIsUserLoggedIn();
  const due = all.filter(
    ({ id, buyer, receipt }) =>
      !(current && id === String(current.transactionId)) && (buyer || (isSignedIn && !receipt)),
  );
  await Promise.all(due.map((entry) => ask(context, entry)));
}

/** Now, whenever the learner comes back to the app or the network to the phone, and when somebody else is signed in. */
export function keepAsking(app: AppStore): void {
  const act = () => void app.dispatch(askForAll);
  const circumstances = () => `${app.getState().learnerSession} ${app.selectNetworkReturnedAt()}`;
  let known = circumstances();
  act();
  appState.subscribe((phase) => {
    if (phase === "active") act();
  });
  app.subscribe(() => {
    const now = circumstances();
    if (now === known) return;
    known = now;
    act();
  });
}

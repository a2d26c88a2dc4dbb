import { failWith } from "@/core/app-state";
import { type ApiError, isDenied } from "@/core/http";
import { persist } from "@/core/storage";
import type { ActionContext, AppStore } from "@/core/store";
import { timeAtSchool } from "@/core/utils";
import { t } from "@/i18n";
import { appState } from "@/platform/app-state";
import { paymentActions as actions } from "../../constants";
import type { VerificationAnswer } from "../../conversion/answers";
import type { OrderSummaryData } from "../../models/fastCheckoutModels";
import type { Purchase } from "../../models/paymentModels";
import { announcePurchase, soldWith } from "./product";
import { askForReceipt, buyerPart, type Question, questionAbout } from "./questions";
import { openOrders } from "./stages";

// Each order is stored from the opening of the payment page until the server confirms the payment or finally
// denies it. The OS may kill the app while a banking app is in the foreground, so keeping the orders in
// memory is not enough.

const PAYMENTS = "payment:unverified:";
const BUYERS = "payment:unverifiedBuyer:";
const VERSION = 1;
const NO_AGE_LIMIT = 0;
/**
 * Timeout for asking the server about earlier payments before a new order is created. The learner is waiting for this
 * order, so the timeout is short.
 */
const PATIENCE_MS = 5000;

/**
 * Storage keys of the buyers' details. The details are deleted when the learner signs out. If the session expires
 * instead, they are restored when the same learner signs in again.
 */
export const buyersOfPayments = `${BUYERS}*`;

/** The part of an order that is stored. Gateway credentials are never stored. */
export type KnownOrder = Pick<
  OrderSummaryData,
  "orderId" | "transactionId" | "currency" | "courseData" | "checkoutPriceDetails"
>;

interface Payment {
  courseId: number;
  courseIds: number[];
  question: Question;
  order: KnownOrder;
  couponCode?: string | null;
  /** The last state that the gateway reported. */
  stage: keyof typeof openOrders;
  /** When the gateway reported `stage`, by the server's clock. */
  heardAt: number;
  /** The id of the buyer's account. */
  buyerId?: number;
  /** The server's receipt, if the payment was confirmed while somebody else was using the app. */
  receipt?: VerificationAnswer;
  /** Somebody else wanted to buy the same product and was told that it is paid. */
  isTold?: boolean;
}

/** Earlier app versions stored `word` instead of `stage`, and left it out until the gateway had reported something. */
interface Earlier {
  word?: "paid" | "closed";
}

type Buyer = ReturnType<typeof buyerPart>;
type Entry = Payment & { id: string; buyer?: Buyer };

function read(id: string): Payment | null {
  const stored = persist.getValueSync<Payment & Earlier>(PAYMENTS + id, VERSION, NO_AGE_LIMIT);
  if (!stored || stored.stage) return stored;
  return { ...stored, stage: stored.word === "paid" ? "charged" : (stored.word ?? "paying") };
}
const readBuyer = (id: string) =>
  persist.getValueSync<Buyer>(BUYERS + id, VERSION, NO_AGE_LIMIT) ?? undefined;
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

/** Stores an order before the gateway's payment page opens. */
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
      stage: "paying",
      heardAt: timeAtSchool(),
      buyerId: payment.user?.id,
    });
    void persist.setValue(BUYERS + id, buyerPart(payment.user ?? {}), VERSION);
  };

/** Stores what the gateway reported for an order, unless the payment was already confirmed or finally denied. */
export function noteGatewayReport(
  { transactionId }: OrderSummaryData,
  stage: Payment["stage"],
  purchase?: Purchase,
): void {
  const id = String(transactionId);
  const payment = read(id);
  if (!payment) return;
  const { address, body } = payment.question;
  const question = purchase ? { address, body: { ...body, payment_details: purchase } } : payment.question;
  write(id, { ...payment, stage, question, heardAt: timeAtSchool() });
}

/**
 * Removes a confirmed payment from the storage. Returns false if it was removed before, so that the analytics event of
 * a purchase is sent only once.
 */
export function settle(transactionId: string | number): boolean {
  const isFirst = read(String(transactionId)) !== null;
  forget(String(transactionId));
  return isFirst;
}

type News = "paid" | "denied" | "unanswered";

/** The buyer's details are deleted or set aside when the learner changes. A buyer who is back is known by the account. */
const isBuyerHere = ({ store }: ActionContext, { id, buyerId }: Entry) =>
  readBuyer(id) !== undefined ||
  (store.selectSharedIsUserLoggedIn() && store.selectSharedUserId() === buyerId);

/** Asks the server whether a payment has arrived. The receipt is stored until the buyer is using the app. */
async function ask(context: ActionContext, entry: Entry): Promise<News> {
  const { id, buyer, ...payment } = entry;
  const { courseId, courseIds, order, stage, heardAt } = payment;
  const { address, body } = payment.question;
  try {
    const question = { address, body: { ...body, ...buyer } };
    const response = payment.receipt ?? (await askForReceipt(context, question)).response;
    const isHere = isBuyerHere(context, entry);
    if (!read(id)) return "paid";
    if (isHere) {
      forget(id);
      const paid = { response, order, couponCode: payment.couponCode ?? "", courseId };
      context.dispatch({ type: actions.PAYMENT_VERIFY_SUCCESS, ...paid, isEventNeedToBeProcessed: true });
    } else write(id, { ...payment, receipt: response });
    announcePurchase(context, courseIds);
    return "paid";
  } catch (reason) {
    if (!isDenied((reason as Partial<ApiError>).error)) return "unanswered";
    if (timeAtSchool() - heardAt > openOrders[stage].finalAfter) forget(id);
    return "denied";
  }
}

const notice = (errorHead: string, message: string) => ({
  error: { ...failWith(message).error, errorHead },
});

const afterPatience = () => new Promise<News>((resolve) => setTimeout(resolve, PATIENCE_MS, "unanswered"));

/**
 * Throws an error with a message for the learner if an earlier payment for this product has arrived, or may still
 * arrive. This prevents learners from paying twice.
 */
export async function assertUnpaid(
  context: ActionContext,
  courseId: number,
  email?: string | null,
): Promise<void> {
  const isSignedIn = context.store.selectSharedIsUserLoggedIn();
  const isOwn = ({ buyer }: Entry) => isSignedIn || !buyer || (buyer.user?.email ?? "") === (email ?? "");
  const all = await readAll();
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
  const isFree = ({ id, stage }: Entry, index: number) =>
    !read(id) || openOrders[stage].isFreeAfter.some((answer) => answer === news[index]);
  if (!open.every(isFree)) throw notice(t("payment:paymentAwaited"), t("payment:paymentAwaitedNote"));
}

/**
 * Asks the server about all unconfirmed payments, except the one that the checkout is handling. The request identifies
 * the buyer by the stored buyer details or by the signed-in account. A payment is skipped if there is neither, or if its
 * receipt is waiting for the buyer.
 */
export async function askForAll(context: ActionContext): Promise<void> {
  const all = await readAll();
  const isBusy = ["paying", "confirming"].includes(context.store.selectPurchaseStage());
  const current = isBusy && context.store.selectOrderSummaryData();
  const isSignedIn = context.store.selectSharedIsUserLoggedIn();
  const due = all.filter(
    (entry) =>
      !(current && entry.id === String(current.transactionId)) &&
      (isBuyerHere(context, entry) || (isSignedIn && !entry.receipt)),
  );
  await Promise.all(due.map((entry) => ask(context, entry)));
}

/**
 * Asks the server about unconfirmed payments at app start, when the app comes to the foreground, when the network
 * returns and when the signed-in learner changes.
 */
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

import { failWith } from "@/core/app-state";
import { cacheVersions } from "@/core/constants";
import type { ApiError } from "@/core/http";
import { persist } from "@/core/storage";
import type { Action, ActionContext, AppStore, PersistItem } from "@/core/store";
import { t } from "@/i18n";
import { appState } from "@/platform/app-state";
import { PaymentState } from "@/ui-mobile/enums";
import { paymentActions as actions } from "../../constants";
import type { VerificationAnswer } from "../../conversion/answers";
import type { OrderSummaryData } from "../../models/fastCheckoutModels";
import type { Payment, Purchase } from "../../models/paymentModels";
import { isRefusal } from "./coupon";
import { announcePurchase } from "./product";
import { isReceipt, toQuestion, verificationAddress } from "./verification";

const PAYMENTS = "payment:unverified:";
const BUYERS = "payment:unverifiedBuyer:";
const HOURS_KEPT = 72;

/** Who paid goes with the learner. The payment stays: a visitor's is often looked for only after signing in. */
export const unverifiedBuyers = `${BUYERS}*`;

interface Unverified {
  address: string;
  question: Record<string, unknown>;
  courseId: number;
}

type Buyer = { user?: { email?: string } };

/**
 * Phones end apps that lie behind a banking app. What is paid there is kept until the platform has confirmed it, also
 * when the learner has closed the gateway: the bank may take the money after that.
 */
export function keepUnverified(payment: Payment, { type, order: verified }: Action): PersistItem[] {
  const { courseId, user, purchaseData } = payment;
  const order = verified ?? payment.orderSummary.orderSummaryData;
  if (!order?.transactionId) return [];
  const [key, buyerKey] = [`${PAYMENTS}${order.transactionId}`, `${BUYERS}${order.transactionId}`];
  if (type === actions.PAYMENT_VERIFY_SUCCESS)
    // Whoever has left the checkout has not seen the receipt, and may come back to pay once more.
    return payment.paymentState === PaymentState.PAYMENT_VERIFY ? [{ key }, { key: buyerKey }] : [];
  const purchase = type === actions.PAYMENT_SUCCESS ? purchaseData.data : null;
  const known = [user?.email, user?.mobile, user?.name, user?.pan, user?.dob] as const;
  const { user: buyer, ...question } = toQuestion([purchase, courseId, [], order, ...known]);
  const value: Unverified = { address: verificationAddress(order), question, courseId };
  return [
    { key, value },
    { key: buyerKey, value: { user: buyer } satisfies Buyer },
  ];
}

async function readKept<Value>(prefix: string): Promise<[transactionId: string, Value][]> {
  const keys = await persist.getAllKeysWithPreix(prefix);
  const kept = await persist.getMultiValues<Value>(keys, cacheVersions.IN_APP_PURCHASED_COURSES, HOURS_KEPT);
  return Object.entries(kept).map(([key, value]) => [key.slice(prefix.length), value]);
}

type Kept = [transactionId: string, payment: Unverified, buyer: Buyer | undefined];

async function readPayments(): Promise<Kept[]> {
  const buyers = new Map(await readKept<Buyer>(BUYERS));
  return (await readKept<Unverified>(PAYMENTS)).map(([id, payment]) => [id, payment, buyers.get(id)]);
}

/** The receipt, if the platform knows of the payment by now. Else it throws, and the payment may still be on its way. */
async function ask({ httpApi }: ActionContext, [, { address, question }, buyer]: Kept) {
  const { response } = await httpApi.post<VerificationAnswer>(address, { ...question, ...buyer });
  if (!isReceipt(response)) throw failWith(t("payment:tryAgain"));
  return response;
}

async function forget([id]: Kept): Promise<void> {
  for (const prefix of [PAYMENTS, BUYERS]) await persist.removeKey(prefix + id);
}

const hasReceipt = ({ question }: Unverified) => Object.keys(question.payment_details ?? {}).length > 0;

/**
 * A payment of this buyer for this product that the platform had not confirmed when the learner left. Nobody pays a
 * second time while it can't be told what became of money that a gateway has taken.
 */
export async function findPaid(
  context: ActionContext,
  courseId: number,
  email?: string | null,
): Promise<VerificationAnswer | undefined> {
  for (const kept of await readPayments()) {
    const [, payment, buyer] = kept;
    if (payment.courseId !== courseId || !buyer || (buyer.user?.email ?? "") !== (email ?? "")) continue;
    try {
      const receipt = await ask(context, kept);
      await forget(kept);
      return receipt;
    } catch (reason) {
      if (hasReceipt(payment) && !isRefusal((reason as ApiError).error)) throw reason;
    }
  }
}

const settling = new WeakSet<AppStore>();

/** Asks for the payments that the app did not see to their end, but for the one that the checkout is busy with. */
async function settleUnverified(context: ActionContext): Promise<void> {
  const { store, getState } = context;
  if (settling.has(store)) return;
  settling.add(store);
  // With a learner, what is stored changes as well, right after the state.
  await null;
  for (const kept of await readPayments()) {
    const { paymentState, orderSummary } = getState().payment;
    const current = paymentState !== PaymentState.INITIAL && orderSummary.orderSummaryData?.transactionId;
    if (String(current) === kept[0]) continue;
    try {
      await ask(context, kept);
      const { courseId } = kept[1];
      announcePurchase(context, [courseId]);
      const { payment } = getState();
      // Who is about to buy the same again is shown this receipt instead.
      if (payment.paymentState === PaymentState.INITIAL || payment.courseId !== courseId) await forget(kept);
    } catch {
      // A refused one may still be on its way.
    }
  }
  settling.delete(store);
}

/** A gateway may tell of its payment when the learner has left the checkout. The platform learns of it all the same. */
export const keepLateReceipt =
  ({ transactionId }: OrderSummaryData, purchase: Purchase) =>
  async (context: ActionContext): Promise<void> => {
    const key = `${PAYMENTS}${transactionId}`;
    const version = cacheVersions.IN_APP_PURCHASED_COURSES;
    const kept = await persist.getValue<Unverified>(key, version, HOURS_KEPT);
    // What the platform has confirmed is kept no longer.
    if (!kept) return;
    const question = { ...kept.question, payment_details: purchase };
    await persist.setValue(key, { ...kept, question }, version);
    await settleUnverified(context);
  };

/** Now, whenever the learner comes back to the app, and when somebody else is signed in. */
export function keepSettling(app: AppStore): void {
  const settle = () => void app.dispatch(settleUnverified);
  settle();
  appState.subscribe((phase) => {
    if (phase === "active") settle();
  });
  let session = app.getState().learnerSession;
  app.subscribe(() => {
    const { learnerSession } = app.getState();
    if (learnerSession === session) return;
    session = learnerSession;
    settle();
  });
}

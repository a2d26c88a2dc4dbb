import { cacheVersions } from "@/core/constants";
import { persist } from "@/core/storage";
import type { Action, ActionContext, PersistItem } from "@/core/store";
import { paymentActions as actions } from "../../constants";
import type { Payment } from "../../models/paymentModels";
import { announcePurchase } from "./orders";
import { toQuestion, verificationAddress } from "./verification";

const PREFIX = "payment:unverified:";
const HOURS_KEPT = 72;

export const unverifiedPayments = `${PREFIX}*`;

interface Unverified {
  address: string;
  question: Record<string, unknown>;
  courseId: number;
}

/** Phones end apps that lie behind a banking app. What is paid there is kept until the platform has confirmed it. */
export function keepUnverified(payment: Payment, { type }: Action): PersistItem[] {
  const { courseId, user, purchaseData } = payment;
  const order = payment.orderSummary.orderSummaryData;
  if (!order?.transactionId) return [];
  const key = `${PREFIX}${order.transactionId}`;
  if (type === actions.PAYMENT_FAILED || type === actions.PAYMENT_VERIFY_SUCCESS) return [{ key }];
  const purchase = type === actions.PAYMENT_SUCCESS ? purchaseData.data : null;
  const buyer = [user?.email, user?.mobile, user?.name, user?.pan, user?.dob] as const;
  const question = toQuestion([purchase, courseId, [], order, ...buyer]);
  return [{ key, value: { address: verificationAddress(order), question, courseId } satisfies Unverified }];
}

/** Asks for the payments that the app did not see to their end. A refused one may still be on its way. */
export async function settleUnverified(context: ActionContext): Promise<void> {
  const keys = await persist.getAllKeysWithPreix(PREFIX);
  const kept = await persist.getMultiValues<Unverified>(
    keys,
    cacheVersions.IN_APP_PURCHASED_COURSES,
    HOURS_KEPT,
  );
  for (const [key, { address, question, courseId }] of Object.entries(kept)) {
    try {
      await context.httpApi.post(address, question);
    } catch {
      continue;
    }
    await persist.removeKey(key);
    announcePurchase(context, [courseId]);
  }
}

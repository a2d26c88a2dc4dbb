import { spendCredits } from "../account/wallets";
import type { Product } from "../catalog/data";
import { grant, holdOf } from "../catalog/holds";
import type { Plan } from "../catalog/plans";
import type { School } from "../school";

export interface Order {
  id: number;
  product: number;
  plan: number;
  /** The id of the buyer's account. A visitor who gives no e-mail address gets a provisional id. */
  buyer: number;
  amount: number;
  /** Credits from the buyer's wallet that are used for this order. */
  credits: number;
  gateway: number;
  /** True if the payment gateway has received the money. */
  isPaid: boolean;
  isVerified: boolean;
}

export const createOrders = () => ({
  all: [] as Order[],
  /** How many payment verifications the server rejects before it accepts one. */
  refusals: 0,
  areUnpaidAnswered: false,
  areFreeUnnamed: false,
});

export const receiptNumber = ({ id }: Order) => `LUM-${id}`;
export const findOrder = ({ orders }: School, id: unknown) =>
  orders.all.find((order) => order.id === Number(id) || receiptNumber(order) === id);

const first = 70_001;
const firstVisitor = 90_000;

type Wanted = Pick<Order, "product" | "plan" | "amount"> & Partial<Order>;

export function createOrder({ orders }: School, wanted: Wanted): Order {
  const count = orders.all.length;
  const usual = { buyer: firstVisitor + count, credits: 0, gateway: 0, isPaid: false, isVerified: false };
  const known = Object.fromEntries(Object.entries(wanted).filter(([, value]) => value !== undefined));
  const order = { ...usual, ...known, id: first + count } as Order;
  orders.all.push(order);
  return order;
}

const day = 24 * 3_600_000;

/** Gives the buyer access to the product. After an instalment, it also sets the date of the next payment. */
export function deliver(school: School, order: Order, product: Product, plan: Plan, now: number) {
  order.isPaid = true;
  order.isVerified = true;
  spendCredits(school, order.buyer, order.credits, now);
  const fixed = plan.end_date && plan.validity_type === "fixed" ? Date.parse(plan.end_date) : null;
  const interval = plan.instalment_count ? (plan.recurring_duration ?? 30) * day : 0;
  const before = holdOf(school, order.buyer, product.id);
  grant(school, {
    learner: order.buyer,
    product: product.id,
    as: "purchased",
    endsAt: fixed ?? (plan.validity ? Math.max(now, before?.endsAt ?? 0) + plan.validity * day : null),
    ...(interval && { plan: plan.id, nextPaymentAt: now + interval }),
  });
}

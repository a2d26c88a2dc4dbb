/*
 * Simulates an app store in memory. Requests and finished purchases are only recorded in
 * `controls`, and listeners hear nothing until `controls.purchase` or `controls.fail` is called.
 */
import { exposeControls } from "../simulated-device";
import type { StoreError, StorePurchase, StorePurchases } from "./contract";

export type { StoreError, StoreProduct, StorePurchase, StorePurchases } from "./contract";
export { storeErrors } from "./contract";

type Listener = [(purchase: StorePurchase) => void, (error: StoreError) => void];
const listeners = new Set<Listener>();

const controls = exposeControls("storePurchases", {
  products: [],
  refusal: null,
  requested: [],
  finished: [],
  purchase: (purchase) => {
    // Loops over a copy, so a listener can stop listening, or add another, without changing who is
    // called this time.
    for (const [onPurchase] of [...listeners]) onPurchase(purchase);
  },
  fail: (error) => {
    for (const [, onError] of [...listeners]) onError(error);
  },
});

/**
 * Reads `refusal` at each call, so a test can change it in between. Being async, it rejects
 * instead of throwing.
 */
async function unlessRefused() {
  if (controls.refusal) throw controls.refusal;
}

/** Browsers have no app store. This simulated app store returns what a test has set in `controls`. */
export const storePurchases: StorePurchases = {
  connect: unlessRefused,
  disconnect: async () => undefined,
  getProducts: async (ids) => {
    await unlessRefused();
    return controls.products.filter(({ productId }) => ids.includes(productId));
  },
  requestSubscription: async (id) => {
    await unlessRefused();
    controls.requested.push(id);
  },
  finish: async (purchase) => void controls.finished.push(purchase),
  // Each call creates a new array, so the same two functions can be registered twice and removed
  // separately.
  listen: (...listener) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};

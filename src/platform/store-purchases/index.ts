import { type StorePurchases, storeErrors } from "./contract";

export type { StoreError, StoreProduct, StorePurchase, StorePurchases } from "./contract";
export { storeErrors } from "./contract";

const refuse = async (): Promise<never> => {
  throw Object.assign(new Error("Nothing is sold through this phone's store"), {
    code: storeErrors.NOT_AVAILABLE,
  });
};

/** On Android, learners pay through payment gateways. Only iPhones use the app store. */
export const storePurchases: StorePurchases = {
  connect: refuse,
  disconnect: async () => undefined,
  getProducts: refuse,
  requestSubscription: refuse,
  finish: refuse,
  listen: () => () => undefined,
};

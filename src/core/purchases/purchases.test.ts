/*
 * Runs the purchase functions against a simulated app store and checks what they cache, which
 * listener hears an event and which toasts appear. The tests steer the store by changing the
 * fields of one shared object, which is reset before each test together with the storage and the
 * toasts. The list of open listeners lives in the module and isn't reset, so a test that adds
 * listeners must also remove them.
 */
import { getCustomerConfig, replaceConfig } from "@/core/config-state";
import { setToastPresenter } from "@/core/services";
import { storage } from "@/core/storage";
import { loadPageTexts } from "@/i18n";
import { buildValues } from "@/platform/build";
import { crash } from "@/platform/crash";
import type { DeviceControls } from "@/platform/simulated-device";
import { storePurchases } from "@/platform/store-purchases";
import { addPurchaseListner, getInAppPurchaseData, removePurchaseListner, requestInappPurchase } from ".";

beforeAll(async () => {
  // The id becomes the start of the cache keys, as in "7_in_app_purchase_a".
  Object.assign(buildValues, { SCHOOL_ID: "7" });
  await loadPageTexts();
});

// Uses the web implementation of the phone's app store, because its events can be simulated.
jest.mock("@/platform/store-purchases", () => jest.requireActual("@/platform/store-purchases/index.web"));
let store: DeviceControls["storePurchases"];
beforeAll(async () => {
  await storePurchases.disconnect();
  store = globalThis.__device?.storePurchases as typeof store;
});

const product = (productId: string, localizedPrice = "€ 5") => ({ productId, localizedPrice });
const toasts: string[] = [];
/**
 * A timer runs only after the promise callbacks that are already queued, so background renewals
 * and the handling of a purchase can finish first.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

/**
 * Keeps the other customer settings, because only `PAYMENT_TYPE` decides whether the listeners are
 * registered.
 */
const sellThroughStore = (isSold: boolean) =>
  replaceConfig({ customerConfig: { ...getCustomerConfig(), PAYMENT_TYPE: isSold ? 0 : 1 } });

beforeEach(() => {
  storage.clearAll();
  toasts.length = 0;
  setToastPresenter({ show: (message) => toasts.push(message), hide: () => undefined });
  // Changes the object in place, because the simulated store reads the same one.
  Object.assign(store, {
    products: [product("a"), product("b")],
    refusal: null,
    requested: [],
    finished: [],
  });
  sellThroughStore(true);
});

test("store prices are cached for the list and for each product, and renewed in the background", async () => {
  expect(await getInAppPurchaseData(["a", "b"])).toEqual({ a: product("a"), b: product("b") });
  const keys = ["7_in_app_purchase_a", "7_in_app_purchase_a_b", "7_in_app_purchase_b"];
  expect(storage.getAllKeys().sort()).toEqual(keys);

  store.products = [product("a", "€ 6")];
  // The old price comes from the entry that the first call wrote for "a" alone, although only the
  // list "a", "b" had been requested.
  expect((await getInAppPurchaseData(["a"])).a.localizedPrice).toBe("€ 5");
  await settle();
  expect((await getInAppPurchaseData(["a"])).a.localizedPrice).toBe("€ 6");

  const notify = jest.spyOn(crash, "notify").mockImplementation();
  store.refusal = { code: "E_NETWORK_ERROR" };
  // A failed fetch gives an empty result but writes nothing, so the cached € 6 is still there for
  // the next call.
  expect(await getInAppPurchaseData(["a"], true)).toEqual({});
  expect((await getInAppPurchaseData(["a"])).a.localizedPrice).toBe("€ 6");
  expect(notify).toHaveBeenCalledWith(store.refusal);
});

test("only the newest screen gets purchases, and the one below it after the newest has closed", async () => {
  const heard: string[] = [];
  const listener = (name: string) =>
    addPurchaseListner(({ productId }) => heard.push(`${name} ${productId}`));
  const buy = async (productId: string, transactionReceipt?: string) => {
    store.purchase({ productId, transactionReceipt });
    await settle();
  };
  await listener("page");
  await listener("plans");
  await buy("a", "r1");
  // Without a receipt, the purchase is neither finished nor passed on.
  await buy("b");
  await removePurchaseListner();
  await buy("b", "r2");
  await removePurchaseListner();
  // No listener is left, so "r3" must stay unfinished.
  await buy("a", "r3");
  expect(heard).toEqual(["plans a", "page b"]);
  expect(store.finished.map(({ transactionReceipt }) => transactionReceipt)).toEqual(["r1", "r2"]);
});

test("errors are shown unless the learner has cancelled, and always passed to the listener", async () => {
  const told: unknown[] = [];
  // Makes connecting fail. The listener hears of it directly, without a toast, and stays
  // registered for the two later errors.
  store.refusal = { code: "E_SERVICE_ERROR" };
  await addPurchaseListner(undefined, ({ code }) => told.push(code));
  store.fail({ code: "E_USER_CANCELLED", debugMessage: "Cancelled" });
  store.fail({ code: "E_NETWORK_ERROR", debugMessage: "No network" });
  await removePurchaseListner();
  expect(told).toEqual(["E_SERVICE_ERROR", "E_USER_CANCELLED", "E_NETWORK_ERROR"]);
  expect(toasts).toEqual(["No network"]);
});

test("the store is not used if the school sells elsewhere", async () => {
  // The function returns before it connects or registers anything, so there is nothing to remove
  // afterwards.
  sellThroughStore(false);
  store.refusal = { code: "E_SERVICE_ERROR" };
  const onError = jest.fn();
  await addPurchaseListner(undefined, onError);
  store.fail({ code: "E_NETWORK_ERROR" });
  expect(onError).not.toHaveBeenCalled();
});

// An empty product id is refused before any request. "Busy" comes without a code, so the code
// falls back to "UNKNOWN".
test.each([
  ["", null, "E_IAP_NOT_AVAILABLE", "Fetching Purchase details, Please try again"],
  ["a", { message: "Invalid product ID." }, "E_IAP_NOT_AVAILABLE", "Admin has not configured inApp purchase"],
  ["a", { message: "Busy" }, "UNKNOWN", "Busy"],
])("requesting %j with the store error %j is rejected", async (sku, refusal, errorCode, errorMessage) => {
  // The store also refuses the forced product fetch that precedes the request, and that error is
  // reported here.
  jest.spyOn(crash, "notify").mockImplementation();
  store.refusal = refusal;
  await expect(requestInappPurchase(sku)).rejects.toEqual({ errorCode, errorMessage });
  expect(toasts).toEqual([errorMessage]);
});

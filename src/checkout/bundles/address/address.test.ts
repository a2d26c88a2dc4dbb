/*
 * These tests run the address bundle in an app whose server is a function from request to reply,
 * where undefined stands for a failed request. They move between screens, save addresses and then
 * compare the store's state and the list of sent requests. The order of the steps matters, because
 * a change of screen is what triggers fetching, restoring and retrying.
 */
import { cacheRestoreState, fetchStatus } from "@/core/constants";
import { persist } from "@/core/storage";
import { loadPageTexts } from "@/i18n";
import type { ServerAddressRecord } from "../../models/addresses";
import { countries, openApp, settle } from "./testing";

beforeAll(loadPageTexts);
beforeEach(() => void jest.spyOn(console, "log").mockImplementation());
afterEach(() => jest.restoreAllMocks());

const billing = { address_type: 0, name: "Asha", city: "Kochi" };
const STORED = "VISITOR_ADDRESS_DATA";

test("a visitor's address stays on the phone until somebody signs in", async () => {
  const first = openApp(() => countries);
  await first.goTo("addressForm");
  expect(
    await first.app.doUpdateAddress(undefined, { address: billing, address_type: 0 }, false),
  ).toBeUndefined();
  await settle();
  // The list of countries is the sole request, so the visitor's address was not sent to the
  // server.
  expect(first.sent).toEqual(["GET iso-3166-2.json"]);

  // A second app starts with an empty state, so the address it shows on the checkout screen can
  // come from nowhere but the phone's storage.
  const { app, goTo, signIn } = openApp((request) => (request === "GET addresses" ? [] : countries));
  await goTo("fastCheckout");
  expect(app.selectAddresses()).toEqual({ billing, shipping: null });
  await signIn(101);
  expect(app.selectAddresses()).toEqual({ billing: null, shipping: null });
  // Signing in must also remove the stored copy. Otherwise the address could reappear for the next
  // visitor on this phone.
  expect(persist.getValueSync(STORED, 1, 0)).toBeNull();
  expect(app.selectTemAddrressCacheRestoreState()).toBe(cacheRestoreState.NOT_RESTORED);
});

test("a failed request is retried by the next screen, and not before", async () => {
  let isDown = true;
  const reply = (request: string) => (request === "GET addresses" ? [{ id: 1, ...billing }] : countries);
  const { app, sent, goTo } = openApp((request) => (isDown ? undefined : reply(request)), 101);
  await goTo("fastCheckout");
  await settle();
  // The failed address request leaves the status at `FAILED`, which also holds back the request
  // for the countries. Hence one request and not two.
  expect(sent).toHaveLength(1);
  expect(app.selectAddressesError()).toMatchObject({ errorMessage: "Down" });

  isDown = false;
  await goTo("addressForm");
  expect(app.selectCountryList()).toEqual(countries);
  expect(app.selectAddresses().billing).toMatchObject({ id: 1, name: "Asha" });
  await goTo("fastCheckout");
  // One failed request, then the addresses and the countries on the second screen. The third
  // screen adds none, because both are loaded and the addresses are still recent.
  expect(sent).toHaveLength(3);
});

test("billing and shipping addresses are updated independently of each other", async () => {
  // Both records are billing addresses, so the later one, with the id 2, must win.
  const list = [
    { id: 1, ...billing },
    { id: 2, ...billing },
  ] as ServerAddressRecord[];
  // The details have no id of their own, so the check below shows that the billing address keeps
  // the id 7.
  const details = { ...billing, name: undefined, gstin: "27BQWPK5912H2ZX", company: "Fernweh" };
  const { app, goTo } = openApp((request, body) => {
    if (request === "GET addresses") return list;
    if (request === "POST verify") return { details };
    if (request === "PUT addresses/9") return undefined;
    return request.startsWith("GET") ? countries : { id: 7, ...(body as object) };
  }, 101);
  await goTo("addressForm");
  expect(app.selectAddresses().billing?.id).toBe(2);

  // Without an id, the address is sent as a new one. The server responds with the id 7.
  await app.doUpdateAddress(undefined, { ...billing, name: "Ben" }, true);
  expect(app.selectAddresses()).toMatchObject({ billing: { id: 7, name: "Ben" }, shipping: null });
  expect(app.selectAddressBundleIsUpdated()).toBe(true);
  await app.doVerifyGstin({ gstin: details.gstin, user: { email: "a@b.c", name: "Ben" }, address: {} });
  expect(app.selectAddresses()).toMatchObject({ billing: { id: 7, company: "Fernweh" }, shipping: null });

  // The failure must leave the shipping address empty and take back the `IsUpdated` that the
  // earlier save had set to true.
  expect(await app.doUpdateAddress(9, { ...billing, address_type: 1 }, true)).toEqual({ message: "Down" });
  expect(app.selectAddresses().shipping).toBeNull();
  expect(app.selectAddressesBundleFetchStatus()).toBe(fetchStatus.FAILED);
  expect(app.selectAddressesBundle()).toMatchObject({ IsUpdating: false, IsUpdated: false });
});

// The second column lists the expected requests. In both rows there is a single POST: the address
// found by the GET is updated with a PUT. In the second row the first GET fails too, so the search
// is repeated when the learner saves again.
test.each([
  ["at once", ["POST addresses", "GET addresses", "PUT addresses/5"], false],
  ["with the next press", ["POST addresses", "GET addresses", "GET addresses", "PUT addresses/5"], true],
])("if the response is lost, a new address is found %s and not stored twice", async (_, asked, isDown) => {
  let stored: object[] = [];
  let isReachable = true;
  // The POST stores the address and still returns undefined, which imitates a response that is
  // lost after the server has done its work.
  const { app, sent } = openApp((request, body) => {
    if (request === "POST addresses") {
      stored = [{ id: 5, ...(body as { address: object }).address }];
      isReachable = !isDown;
      return undefined;
    }
    if (request === "GET addresses") return isReachable ? stored : undefined;
    return body;
  }, 101);
  const save = (city: string) =>
    app.doUpdateAddress(undefined, { address: { ...billing, city }, address_type: 0 }, true);
  if (isDown) expect(await save("Kochi")).toEqual({ message: "Down" });
  isReachable = true;
  expect(await save("Kollam")).toBeUndefined();
  expect(sent).toEqual(asked);
  expect(app.selectAddresses().billing).toMatchObject({ id: 5, city: "Kollam" });
});

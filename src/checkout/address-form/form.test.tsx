/*
 * Tests the address form's hook against an app whose server answers are faked. `openForm` opens
 * the page and renders the hook inside the store's provider, and each test then drives the form
 * through its callbacks. The assertions look at the requests that were sent, at the store, or at
 * the data that the hook returns.
 */
import { act, renderHook } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { StoreProvider } from "@/core/store";
import { loadPageTexts } from "@/i18n";
import { writePlace } from "../addresses/places";
import { countries, openApp } from "../bundles/address/testing";
import { type FormParams, useAddressForm } from "./useAddressForm";

beforeAll(loadPageTexts);
beforeEach(() => void jest.spyOn(console, "log").mockImplementation());
afterEach(() => jest.restoreAllMocks());

const places = {
  state: writePlace({ key: "IN-KL", value: "Kerala" }),
  country: writePlace({ key: "IN", value: "India" }),
};
const held = {
  ...places,
  name: "Dana",
  mobile: "9811198111",
  street_address1: "1 Mill Road",
  street_address2: "Near the lake",
  city: "Kochi",
  pincode: 682001,
};
/**
 * There is no street address here, so verification leaves both address lines to the learner.
 */
const company = {
  ...places,
  gstin: "27BQWPK5912H2ZX",
  company: "Fernweh",
  city: "Mumbai",
  pincode: "400013",
};

/** Opens the address form for a learner with the given addresses. */
async function openForm(params: Partial<FormParams>, addresses: object[]) {
  // Other writes are answered with the saved address itself. A new address is wrapped in `address`
  // within the body, while an update is the bare record, hence the fallback to `body`.
  const opened = openApp((request, body) => {
    if (request === "GET addresses") return addresses;
    if (request === "POST verify") return { details: company };
    return request.startsWith("GET") ? countries : ((body as { address?: object }).address ?? body);
  }, 113);
  await opened.goTo("addressForm");
  const wrapper = ({ children }: { children: ReactNode }) => (
    <StoreProvider store={opened.app}>{children}</StoreProvider>
  );
  const given = { flag: 0, addressConfig: 1, courseId: 0, ...params };
  const { result } = renderHook(() => useAddressForm(given), { wrapper });
  // `form` is a function because every render replaces `result.current`. A copy taken earlier
  // would hold outdated texts and callbacks.
  return { ...opened, form: () => result.current };
}

test("copying the billing address updates an existing shipping address", async () => {
  const list = [
    { ...held, id: 1, address_type: 0 },
    { ...held, id: 2, address_type: 1, city: "Goa" },
  ];
  const { form, sent, bodies, app } = await openForm({ flag: 1 }, list);
  await act(async () => void (await form().callbacks.useBillingAsShipping()));
  expect(sent.at(-1)).toBe("PUT addresses/2");
  // The values come from the billing address (Kochi instead of Goa), but the id and the type
  // remain those of the shipping address.
  expect(bodies.at(-1)).toMatchObject({ id: 2, address_type: 1, city: "Kochi", state_name: "Kerala" });
  expect(app.selectAddresses()).toMatchObject({ billing: { id: 1 }, shipping: { id: 2, city: "Kochi" } });
});

test("the learner can still edit the company data that the tax office doesn't have", async () => {
  const { form, bodies } = await openForm({}, []);
  const type = (field: "gstin" | "address1" | "city", text: string) =>
    act(() => form().callbacks.onChangeAddressInputValue(field, text));
  // Each change has its own `act`, so the hook renders again before `form()` is read for the next
  // one.
  type("gstin", company.gstin);
  type("address1", "Unit 5");
  type("city", "Kochi");
  await act(async () => void (await form().callbacks.onVerifyGstin()));
  expect(form().data.verifiedFields).toEqual(["city", "zip", "country", "state"]);
  // The typed city gives way to the verified one, whereas "Unit 5" stays because the answer has no
  // `street_address1`.
  expect(form().data.texts).toMatchObject({ address1: "Unit 5", city: "Mumbai", company: "Fernweh" });

  await act(async () => void (await form().callbacks.onSaveAddressFormChanges()));
  // The verified company has no id, so saving sends a new address, wrapped in `address`.
  expect(bodies.at(-1)).toMatchObject({
    address: { street_address1: "Unit 5", city: "Mumbai", gstin: company.gstin, company: "Fernweh" },
  });
  expect(form().data.changesMade).toBe(false);
});

test("selecting another country replaces the list of states, which may be empty", async () => {
  const { form } = await openForm({}, [{ ...held, id: 1, address_type: 0 }]);
  expect(form().data).toMatchObject({ selectedState: { key: "IN-KL" }, isStateNeeded: true });
  act(() => form().callbacks.onSelectCountry({ key: "GI", value: "Gibraltar" }));
  // The stored Kerala must not reappear under the new country, although the held address still
  // contains it.
  expect(form().data).toMatchObject({ selectedState: { value: "" }, isStateNeeded: false, stateList: [] });
});

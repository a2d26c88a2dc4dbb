/*
 * Checks how prices from product pages and prices from product lists combine. The tests pass the
 * map that one call returns into the next call as `held`, so the order of calls plays the part of
 * a learner who moves between pages and lists. Whether a record survives a new list depends on
 * `isFromPage`, which `updatePricingModel` sets and `asListed` clears.
 */
import { getCustomerConfig, replaceConfig } from "@/core/config-state";
import { asListed, setPricingModel } from "./setPricingModel";
import { setSelectedVariablePricing, updatePricingModel } from "./updatePricingModel";

// The spread keeps the other settings. The currency is fixed because the expected texts contain
// its sign.
beforeEach(() => replaceConfig({ customerConfig: { ...getCustomerConfig(), CURRENCY: 2 } as never }));

const plan = { id: 5, price: "1000", discount_price: 750, validity: 30 };
const catalogue = (...ids: number[]) => ({
  courses: ids.map((id) => ({ id, price: 1234 as number, validity: 10 })),
  enrolled_courses: [],
});

test("a discounted plan has the amounts to pay and to save, and no texts for missing amounts", () => {
  // With 1000 and 750, `discountedPrice` is the 250 saved, while `payableAmount` is the 750 to
  // pay.
  const { 7: price } = updatePricingModel({ id: 7, variable_prices: [plan], default_pricing_id: 5 }, {});
  expect(price.selctedVariablePrice).toMatchObject({
    priceId: 5,
    discountPercentage: 25,
    discountedPrice: 250,
    payableAmount: 750,
    localizedPayableAmount: "₹ 750",
  });
  // Without a default or renewal id there is no wanted plan, so the selection is an empty object,
  // not undefined.
  const { 7: full } = updatePricingModel({ id: 7, variable_prices: [{ ...plan, discount_price: 0 }] }, {});
  expect(full.variablePrices[0]).toMatchObject({ discountedPrice: null, payableAmount: 1000 });
  expect(full.variablePrices[0].localizedDiscountedPrice).toBeUndefined();
  expect(full.variablePrices[0].localizedInstalmentPrice).toBeUndefined();
  expect(full.selctedVariablePrice).toEqual({});
});

test("a new product list keeps the plans and the selected plan from a product page", () => {
  const second = { ...plan, id: 6 };
  const detailed = updatePricingModel({ id: 7, variable_prices: [plan, second], default_pricing_id: 5 }, {});
  const held = setSelectedVariablePricing(detailed[7].variablePrices[1], 7, detailed);
  // Product 7 is skipped because its record comes from a page, so even the object stays the same.
  // Product 8 is built from the list.
  const next = setPricingModel(catalogue(7, 8), held);
  expect(next[7]).toBe(held[7]);
  expect(next[8]).toMatchObject({ localizedActualPrice: "₹1234", courseValidityDays: 10 });
  expect(next[8].selctedVariablePrice.localizedPayableAmount).toBe("₹ 1,234");
  // A price from a product page is kept if the new list doesn't contain the product. A price from an old list is
  // dropped.
  expect(Object.keys(setPricingModel(catalogue(9), held))).toEqual(["7", "9"]);
  expect(Object.keys(setPricingModel(catalogue(9), asListed(held)))).toEqual(["9"]);

  const dearer = catalogue(7, 8);
  for (const course of dearer.courses) course.price = 1500;
  const prices = (from: typeof next) => [7, 8].map((id) => setPricingModel(dearer, from)[id].actualPrice);
  // The page price of 7 hides the new 1500 until `asListed` clears the mark. After that, the price
  // is replaced, but the loaded plans and the selection are carried over.
  expect(prices(next)).toEqual([next[7].actualPrice, 1500]);
  expect(prices(asListed(next))).toEqual([1500, 1500]);
  const { variablePrices, selctedVariablePrice } = next[7];
  expect(setPricingModel(dearer, asListed(next))[7]).toMatchObject({ variablePrices, selctedVariablePrice });
});

test("a renewal plan is the last plan, and is selected", () => {
  // The renewal's id 9 isn't among the plans, so it is appended, and it takes precedence over the
  // default id 5.
  const renewal = { id: 9, price: 400 };
  const product = { id: 7, variable_prices: [plan], default_pricing_id: 5, renew_pricing_plan: renewal };
  const { 7: price } = updatePricingModel(product, {});
  expect(price.variablePrices.map(({ priceId }) => priceId)).toEqual([5, 9]);
  expect([price.selctedVariablePrice.priceId, price.renewPricingPlan?.priceId]).toEqual([9, 9]);
});

// The columns are the case, the picked id and the expected `priceId`. Pick 0 finds no default plan
// here and gives an empty selection, which doesn't fall back to the renewal. Pick 7 matches
// nothing and does.
test.each([
  ["a plan", 6, 6],
  ["the default plan", 5, 5],
  ["the usual price", 0, undefined],
  ["a plan that no longer exists", 7, 9],
  ["nothing", undefined, 9],
])("after %s was picked, new prices select the right plan, with its new price", (_, pick, selected) => {
  const product = {
    id: 7,
    variable_prices: [plan, { ...plan, id: 6 }],
    default_pricing_id: 5,
    renew_pricing_plan: { id: 9, price: 750 },
  };
  const { 7: price } = updatePricingModel(product, {}, {}, {}, pick);
  const { priceId, payableAmount } = price.selctedVariablePrice;
  expect([priceId, payableAmount]).toEqual([selected, selected && 750]);
});

test("a product that is sold in the phone's app store has the store's price and no plans", () => {
  const product = {
    id: 7,
    validity: 90,
    variable_prices: [plan],
    in_app_purchases: { product_id: "a", price: "9" },
  };
  // The store's details are looked up by the entry's `product_id`, and their text is used as it
  // is.
  const { 7: price } = updatePricingModel(product, {}, { a: { localizedPrice: "9,00 €" } });
  expect(price).toMatchObject({
    productId: "a",
    pricingType: 0,
    actualPrice: 9,
    localizedActualPrice: "9,00 €",
  });
  expect(price.variablePrices).toEqual([]);
  // The selection is built from the store entry, which has no validity, so the 90 days come from
  // the product.
  expect(price.selctedVariablePrice).toMatchObject({ priceId: 0, actualPrice: 9, validity: 90 });
});

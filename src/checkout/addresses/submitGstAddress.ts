import { AddressConfiguration, ServerAddressType } from "@/core/enums";
import type { AppStore } from "@/core/store";
import type { Place } from "../models/addresses";
import { orderAgain } from "../payment/orderAgain";
import { constructFormObject } from "./constructFormObject";
import { writePlace } from "./places";

/**
 * If the product needs an address only to calculate the tax, this saves the Indian state in which the buyer lives. If
 * the learner had no address before, the order is created again, so that its price includes the tax.
 */
export async function submitGstAddress(app: AppStore, state: Place) {
  if (app.selectOrderSummaryData()?.addressConfig !== AddressConfiguration.GST) return undefined;
  const { billing, shipping } = app.selectAddresses();
  const country = { key: "IN", value: app.selectCountryList()?.IN?.name ?? "" };
  const values = {
    ...billing,
    name: billing?.name || app.selectSharedUserName(),
    country: writePlace(country),
    state: writePlace(state),
  };
  const slot = {
    kind: ServerAddressType.SERVER_BILLING,
    current: billing,
    userId: app.selectSharedUserId(),
  };
  const body = constructFormObject(values, slot);
  const refusal = await app.doUpdateAddress(billing?.id, body, app.selectSharedIsUserLoggedIn());
  if (refusal || billing || shipping) return refusal;
  await orderAgain(app);
  return undefined;
}

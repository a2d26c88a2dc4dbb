import { AddressConfiguration as needs } from "@/core/enums";
import type { AppStore } from "@/core/store";
import { readPlace } from "../addresses/places";
import { findBuyer } from "./buyerRecord";

/** The state in the buyer's address, which the tax depends on. It is sent to the gateway with the order. */
export function getStateDetails(app: AppStore): string {
  const { addressConfig } = app.selectCheckoutCourseData();
  const { billing, shipping } = app.selectAddresses();
  if (addressConfig === needs.FULL || addressConfig === needs.BOTH) return readPlace(billing?.state).value;
  return addressConfig === needs.ONLY_SHIPPING
    ? readPlace(shipping?.state).value
    : (findBuyer().address?.value ?? "");
}

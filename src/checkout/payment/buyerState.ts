import type { AppStore } from "@/core/store";
import { isRecord, safeJsonParse } from "@/core/utils";
import { AddressConfiguration as needs } from "@/ui-mobile/enums";
import { findBuyer } from "./buyerRecord";

type Stored = Record<string, { state?: unknown } | null | undefined>;

/** A state is stored as the JSON text of its code and name. */
function nameOf(state: unknown): string {
  const read = typeof state === "string" ? safeJsonParse(state) : state;
  return isRecord(read) && typeof read.value === "string" ? read.value : "";
}

const addressesOf = (app: AppStore) =>
  (app as { selectAddresses?: () => Stored }).selectAddresses?.() ?? ({} as Stored);

/** The state that a purchase is taxed in, for the gateway's notes. */
export function getStateDetails(app: AppStore): string {
  const { addressConfig } = app.selectCheckoutCourseData();
  const { billing, shipping } = addressesOf(app);
  if (addressConfig === needs.FULL || addressConfig === needs.BOTH) return nameOf(billing?.state);
  return addressConfig === needs.ONLY_SHIPPING ? nameOf(shipping?.state) : (findBuyer().address?.value ?? "");
}

/*
 * Holds the state of the address form and offers the callbacks that change, verify and save it.
 * What the form shows is the stored address overlaid with the learner's typed texts and picked
 * places, so only the differences are kept in local state. Edits mark the form as changed and a
 * successful save clears that mark. Verifying a tax number puts the company's data into the
 * store's billing address, after which the overlay is trimmed so that this data shows through.
 */
import { useState } from "react";
import { ServerAddressType as kinds, AddressConfiguration as needs } from "@/core/enums";
import { useAppStore, useStore } from "@/core/store";
import { navigateBack } from "@/navigation";
import { constructFormObject } from "../addresses/constructFormObject";
import { isGstinAsked } from "../addresses/needs";
import { readPlace, writePlace } from "../addresses/places";
import type { Address, Place } from "../models/addresses";
import { type Field, messageFor, type Texts, textsOf, toValues } from "./fields";
import { type Picks, resolvePlaces } from "./resolvePlaces";
import { useReadiness } from "./useReadiness";
import { verifyGstin } from "./verifyGstin";

export interface FormParams {
  /** Billing or shipping address: one of `ServerAddressType`. */
  flag: number;
  addressConfig: number;
  /** The id of the product that is being bought. */
  courseId: number;
}

/** Fields that become read-only if the tax office's data about the company has a valid value for them. */
const OF_THE_PLACE = ["address1", "address2", "city", "zip"] as const;

/**
 * A shipping address gets the full form whatever `addressConfig` says, so the short tax layout is
 * never combined with it.
 */
function constructLayout({ flag, addressConfig }: FormParams) {
  const isShipping = flag === kinds.SERVER_SHIPPING;
  return {
    isBillingAddressType: flag === kinds.SERVER_BILLING,
    shouldGetAllAddress: isShipping || addressConfig === needs.FULL || addressConfig === needs.BOTH,
    shouldGetGstAddress: !isShipping && addressConfig === needs.GST,
  };
}

export function useAddressForm(params: FormParams) {
  const app = useAppStore();
  const { addresses, countryList, checkoutCourseData } = useStore(
    "selectAddresses",
    "selectCountryList",
    "selectCheckoutCourseData",
  );
  // `retry` is split off because it belongs to the callbacks, while the rest is spread into the
  // data.
  const { retry, ...readiness } = useReadiness();
  const [typed, setTyped] = useState<Partial<Texts>>({});
  const [picks, setPicks] = useState<Picks>({});
  const [hasChanges, setChanges] = useState(false);
  const [verifiedFields, setVerifiedFields] = useState<readonly string[]>([]);
  const { billing, shipping } = addresses;
  const held = params.flag === kinds.SERVER_BILLING ? billing : shipping;
  const places = resolvePlaces(picks, held, countryList);
  // Typed texts win, even empty ones: with "Goa" stored, clearing the city gives "" and doesn't
  // bring "Goa" back.
  const texts: Texts = { ...textsOf(held), ...typed };

  const change = (apply: () => void) => {
    if (app.selectAddressBundleIsUpdated()) app.doUpdateInitiaied();
    setChanges(true);
    apply();
  };
  const save = async (
    values: Parameters<typeof constructFormObject>[0],
    kind: number,
    current: Address | null,
  ) => {
    const body = constructFormObject(values, { kind, current, userId: app.selectSharedUserId() });
    const refusal = await app.doUpdateAddress(current?.id, body, app.selectSharedIsUserLoggedIn());
    // After a refusal the form still counts as changed, so the learner can try to save again.
    if (!refusal) setChanges(false);
    return refusal;
  };
  // Merges the verified company data into the form. It expects the store to hold that data
  // already, since it only removes what would cover it.
  const takeVerified = (address: Address | null) => {
    const known = textsOf(address);
    // A verified value that is empty or too short isn't taken over, and its field stays editable.
    const told: Field[] = OF_THE_PLACE.filter((field) => !messageFor(field, known[field]));
    const hasState = Boolean(readPlace(address?.state).value);
    // Starts from `texts` rather than `typed`, so stored texts that were on display before the
    // verification survive too. If "Kochi" was typed and the verified city is "Mumbai", the typed
    // city is dropped and "Mumbai" appears.
    const own = Object.entries(texts).filter(
      ([field]) => field !== "company" && !told.includes(field as Field),
    );
    setTyped(Object.fromEntries(own));
    // `resolvePlaces` prefers picks to the stored places, so they have to go for the verified
    // state to show. Without a verified state the learner's picks remain.
    if (hasState) setPicks({});
    setVerifiedFields(hasState ? [...told, "country", "state"] : told);
    // The merged form has to be savable even if the learner edits nothing more.
    setChanges(true);
  };

  return {
    data: {
      ...constructLayout(params),
      ...readiness,
      ...places,
      texts,
      billing,
      shouldShowSameAsBillingAddress:
        params.flag === kinds.SERVER_SHIPPING && Boolean(billing?.street_address1),
      isGstinFieldRequired: isGstinAsked(params.courseId ? checkoutCourseData : undefined),
      verifiedFields,
      hasChanges,
      // The preselected country of a new address isn't stored on the school's server yet, so it counts as a change.
      changesMade: hasChanges || !readPlace(held?.country).value,
    },
    callbacks: {
      onChangeAddressInputValue: (field: Field, text: string) =>
        change(() => setTyped((now) => ({ ...now, [field]: text }))),
      // Replaces all picks, which drops a state of the previous country. `resolvePlaces` then
      // shows no state instead of the stored one.
      onSelectCountry: (country: Place) => change(() => setPicks({ country })),
      onSelectState: (state: Place) => change(() => setPicks((now) => ({ ...now, state }))),
      onSaveAddressFormChanges: () => {
        // Name and mobile can be empty here because the tax layout skips the text checks; the
        // learner's own are used then. The form has no field for the landmark, so the stored one
        // is passed on, or else an update would blank it.
        const own = {
          ...toValues(texts),
          name: texts.name || app.selectSharedUserName(),
          mobile: texts.mobile || app.selectSharedUserMobileNum(),
          landmark: held?.landmark,
          country: writePlace(places.selectedCountry),
          state: writePlace(places.selectedState),
        };
        return save(own, params.flag, held);
      },
      // The billing address supplies the values and `shipping` decides the target: its id makes
      // this an update, and without one a new address is created.
      useBillingAsShipping: () => save({ ...billing }, kinds.SERVER_SHIPPING, shipping),
      onVerifyGstin: async () => {
        const refusal = await verifyGstin(app, texts, params.courseId);
        // Reads the store again, because `billing` from this render is older than the answer.
        if (!refusal) takeVerified(app.selectAddresses().billing);
        return refusal;
      },
      goBack: () => {
        app.doUpdateClosed();
        navigateBack();
      },
      retry,
    },
  };
}

export type AddressFormProps = ReturnType<typeof useAddressForm>;

import { nowhere, readPlace } from "../addresses/places";
import type { Address, CountryList, Place } from "../models/addresses";

/** The country and state that the learner has picked since the form was opened. */
export interface Picks {
  country?: Place;
  state?: Place;
}

const INDIA: Place = { key: "IN", value: "India" };

/** The selected country and state, and the lists to choose from. A new address starts with India. */
export function resolvePlaces({ country, state }: Picks, held: Address | null, list: CountryList | null) {
  const countries = Object.entries(list ?? {});
  const heldCountry = readPlace(held?.country);
  const selectedCountry = country ?? (heldCountry.value ? heldCountry : INDIA);
  const isOwn = Boolean(country || state);
  const found =
    countries.find(([key]) => key === selectedCountry.key) ??
    countries.findLast(([, { name }]) => name === selectedCountry.value);
  const divisions = Object.entries(found?.[1].divisions ?? {});
  return {
    selectedCountry,
    selectedState: isOwn ? (state ?? nowhere) : readPlace(held?.state),
    countryList: countries.map(([key, { name }]): Place => ({ key, value: name })),
    isStateNeeded: divisions.length > 0,
    stateList: divisions.map(([key, value]): Place => ({ key, value })),
  };
}

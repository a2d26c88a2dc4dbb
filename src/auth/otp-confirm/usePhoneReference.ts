import { useState } from "react";
import { type Country, fullNumberOf } from "@/ui-mobile/phone-input";
import type { PhoneReference } from "./models";

/**
 * The typed number and its country. This hook stores them, because the phone number field is unmounted while a request
 * is pending.
 */
export function usePhoneReference() {
  const [number, setNumber] = useState("");
  const [country, setCountry] = useState<Country>();
  const reference: PhoneReference = {
    getValue: () => fullNumberOf({ country, number }).replaceAll(" ", ""),
    setValue: setNumber,
  };
  const field = {
    value: number,
    selectedCountry: country,
    onChangePhoneNumber: setNumber,
    onSelectCountryCallback: (next?: Country) => {
      if (next) setCountry(next);
    },
  };
  return { reference, field };
}

/*
 * Checks how phone numbers are parsed, grouped and searched, first through the plain functions and
 * then through the rendered input. The component tests cover both ways of storing the number:
 * inside the input, where the form reads it through a ref, and in the caller's own state. In both,
 * a later default value may fill an empty field but must not replace a typed number.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { createRef, useState } from "react";
import { type Country, countries, findCountry, searchCountries } from "./countries";
import { PhoneInput, type PhoneInputHandle, phoneInputVariant } from "./PhoneInput";
import { changePhone, fullNumberOf, readPhone, startingPhone } from "./phoneNumber";

// With +1, Canada is kept if it is already selected, and otherwise the leading country US wins.
// "+9" and "+999123" fit no calling code, so the text and the country stay. The last row is cut
// from 20 to 13 digits, and those beyond the mask join the last group.
test.each([
  ["9822012345", "IN", "IN", "98220 12345"],
  ["98220-12345", "IN", "IN", "98220 12345"],
  ["+44 7400 123456", "IN", "GB", "7400 123456"],
  ["+1 506 234 5678", "CA", "CA", "506 234 5678"],
  ["+1 506 234 5678", "IN", "US", "506 234 5678"],
  ["+9", "IN", "IN", "+9"],
  ["+999123", "IN", "IN", "+999123"],
  ["12345678901234567890", "IN", "IN", "12345 67890123"],
])("%s typed with the country %s is parsed as %s %s", (typed, selected, country, number) => {
  const phone = readPhone(typed, findCountry(selected));
  expect([phone.country?.cca2, phone.number]).toEqual([country, number]);
});

test("a stored number keeps its digits in the field, for every country", () => {
  for (const { callingCode, mask } of countries) {
    // Each "#" becomes a 5, which gives "+915555555555" for India. Only digits are compared, so it
    // doesn't matter which country is chosen when several share a calling code.
    const stored = callingCode + mask.replace(/#/g, "5").replaceAll(" ", "");
    expect(fullNumberOf(startingPhone("in", stored)).replaceAll(" ", "")).toBe(stored);
  }
  // `toEqual` ignores undefined properties, so this expects an empty number and no country.
  expect(startingPhone("in", "9822012345")).toEqual({ number: "" });
});

test.each([
  ["cote", ["CI"]],
  ["+91", ["IN"]],
  ["de", "DE"],
  ["nowhere", []],
])("searching for %s finds %s", (text, found) => {
  const codes = searchCountries(text).map(({ cca2 }) => cca2);
  // "de" is also part of some countries' names, so the result only has to include Germany, which
  // is found by its code.
  if (typeof found === "string") expect(codes).toContain(found);
  else expect(codes).toEqual(found);
});

test("an edit in the middle of the number doesn't group the digits again", () => {
  const [india, number] = [findCountry("IN"), "98220 12345"];
  expect(changePhone({ country: india, number }, "9820 12345").number).toBe("9820 12345");
  expect(changePhone({ country: india, number }, "98220 1234").number).toBe("98220 1234");
  // A digit added at the end does group the number again.
  expect(changePhone({ country: india, number: "98220" }, "982201").number).toBe("98220 1");
  expect(changePhone({ country: india, number }, "+44 7400").country?.cca2).toBe("GB");
});

test("the form can read the number and the country through the ref, and selecting another country clears the number", () => {
  const handle = createRef<PhoneInputHandle>();
  const onBlur = jest.fn();
  const fieldWith = (defaultValue?: string) => (
    <PhoneInput
      phoneInputVariant={phoneInputVariant.WITHREF}
      forwardRef={handle}
      initialCountry="IN"
      defaultValue={defaultValue}
      placeholder="Phone"
      onBlurTextInput={onBlur}
    />
  );
  const { rerender } = render(fieldWith());
  expect(handle.current?.getSelectedCountry()?.callingCode).toBe("+91");
  // The field is still empty, so the default value that arrives late is taken over.
  rerender(fieldWith("+919822012345"));
  expect(handle.current?.getFullPhoneNumber()).toBe("+91 98220 12345");

  fireEvent.changeText(screen.getByLabelText("Phone"), "98220 5555");
  // The learner has typed a number by now, so this new default must be ignored.
  rerender(fieldWith("+447400123456"));
  expect(handle.current?.getValue()).toBe("98220 5555");
  // The space has moved, as after an edit in the middle. It stays there until the blur groups the
  // digits again.
  fireEvent.changeText(screen.getByLabelText("Phone"), "9822 05555");
  fireEvent(screen.getByLabelText("Phone"), "blur", {});
  expect(handle.current?.getValue()).toBe("98220 5555");
  expect(onBlur).toHaveBeenCalledTimes(1);

  // The button is found by the country's name in its label, and pressing it opens the sheet.
  fireEvent.press(screen.getByLabelText(/India/));
  fireEvent.changeText(screen.getByPlaceholderText("Search"), "norw");
  fireEvent.press(screen.getByText("Norway"));
  expect([handle.current?.getValue(), handle.current?.getSelectedCountry()?.cca2]).toEqual(["", "NO"]);
});

test("a caller that stores the number itself receives the initial value and each change", () => {
  const seen: [string, string | undefined][] = [];
  function Form({ defaultValue }: { defaultValue?: string }) {
    const [number, setNumber] = useState("");
    const [country, setCountry] = useState<Country>();
    // Records what each render receives, so the last entry is the state after all updates have
    // settled.
    seen.push([number, country?.cca2]);
    return (
      <PhoneInput
        value={number}
        selectedCountry={country}
        onChangePhoneNumber={setNumber}
        onSelectCountryCallback={setCountry}
        initialCountry="in"
        defaultValue={defaultValue}
        placeholder="Phone"
        modalDisabled
      />
    );
  }
  const { rerender } = render(<Form defaultValue="+919822012345" />);
  expect(seen.at(-1)).toEqual(["98220 12345", "IN"]);
  // The calling code moves into the country, so the caller is told about both GB and "7400".
  act(() => fireEvent.changeText(screen.getByLabelText("Phone"), "+447400"));
  expect(seen.at(-1)).toEqual(["7400", "GB"]);
  rerender(<Form defaultValue="+4912" />);
  expect(seen.at(-1)).toEqual(["7400", "GB"]);
  fireEvent.press(screen.getByLabelText(/United Kingdom/));
  // `modalDisabled` blocks the press, so the sheet with its search field must not open.
  expect(screen.queryByPlaceholderText("Search")).toBeNull();
});

import { type RefObject, useImperativeHandle, useLayoutEffect, useRef, useState } from "react";
import { StyleSheet, type TextInput, View } from "react-native";
import { Text } from "@/ui-mobile/text";
import type { Country } from "./countries";
import { PhoneField, type PhoneFieldProps } from "./PhoneField";
import { fullNumberOf, type Phone, startingPhone } from "./phoneNumber";

export const phoneInputVariant = Object.freeze({ WITHREF: "withref", WITHOUTREF: "withoutref" } as const);

/** The ref handle from which a form reads the number and the country of an uncontrolled phone input. */
export interface PhoneInputHandle {
  /** The grouped number without its calling code. */
  value: string;
  fullPhoneNumber: string;
  selectedCountry?: Country;
  getValue(): string;
  getFullPhoneNumber(): string;
  getSelectedCountry(): Country | undefined;
  focus(): void;
}

type PassedOn = "placeholder" | "autoFocus" | "disabled" | "modalDisabled" | "isRefused" | "onBlurTextInput";

interface CommonProps extends Pick<PhoneFieldProps, PassedOn> {
  /** Two-letter country code, in upper or lower case. */
  initialCountry?: string;
  /** A number with its calling code. */
  defaultValue?: string;
  /** Shows a link after the field, with the text `editText`. A press on it calls `editPhoneInput`. */
  shouldEditPhoneInput?: boolean;
  editText?: string;
  editPhoneInput?: () => void;
}

export interface PhoneInputWithRefProps extends CommonProps, Pick<PhoneFieldProps, "onChange"> {
  forwardRef: RefObject<PhoneInputHandle | null>;
}

export interface PhoneInputWithoutRefProps extends CommonProps {
  value?: string;
  selectedCountry?: Country;
  onChangePhoneNumber: (number: string) => void;
  onSelectCountryCallback: (country: Country | undefined) => void;
}

function Row({ field, props }: { field: PhoneFieldProps; props: CommonProps }) {
  const { placeholder, autoFocus, disabled, modalDisabled, isRefused, onBlurTextInput } = props;
  return (
    <View style={styles.row}>
      <PhoneField
        {...field}
        {...{ placeholder, autoFocus, disabled, modalDisabled, isRefused, onBlurTextInput }}
      />
      {props.shouldEditPhoneInput && (
        <Text category="p2" status="primary" role="button" onPress={() => props.editPhoneInput?.()}>
          {props.editText ?? ""}
        </Text>
      )}
    </View>
  );
}

/**
 * Fills in the learner's country and number as soon as the app knows them, which can be after the first render. A
 * number that the learner has already typed is never overwritten.
 */
function useStart({ initialCountry, defaultValue }: CommonProps, held: Phone, take: (start: Phone) => void) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: must only run when the initial values change
  useLayoutEffect(() => {
    if (!held.number) take(startingPhone(initialCountry, defaultValue));
  }, [initialCountry, defaultValue]);
}

const handleOf = (phone: Phone, input: RefObject<TextInput | null>): PhoneInputHandle => ({
  value: phone.number,
  fullPhoneNumber: fullNumberOf(phone),
  selectedCountry: phone.country,
  getValue: () => phone.number,
  getFullPhoneNumber: () => fullNumberOf(phone),
  getSelectedCountry: () => phone.country,
  focus: () => input.current?.focus(),
});

/** A phone input that stores the number and the country in its own state. The form reads them through `forwardRef`. */
export function PhoneInputWithRef(props: PhoneInputWithRefProps) {
  const { forwardRef, onChange, initialCountry, defaultValue } = props;
  const [phone, setPhone] = useState(() => startingPhone(initialCountry, defaultValue));
  const inputRef = useRef<TextInput>(null);
  useStart(props, phone, setPhone);
  useImperativeHandle(forwardRef, () => handleOf(phone, inputRef), [phone]);
  return <Row field={{ phone, onPhoneChange: setPhone, onChange, inputRef }} props={props} />;
}

/** A phone input whose number and country are stored by the caller. The caller is notified of each change. */
export function PhoneInputWithoutRef(props: PhoneInputWithoutRefProps) {
  const { value = "", selectedCountry, onChangePhoneNumber, onSelectCountryCallback } = props;
  const phone = { country: selectedCountry, number: value };
  const report = (next: Phone) => {
    if (next.country !== selectedCountry) onSelectCountryCallback(next.country);
    if (next.number !== value) onChangePhoneNumber(next.number);
  };
  useStart(props, phone, (start) => {
    if (!selectedCountry || start.number) report(start);
  });
  return <Row field={{ phone, onPhoneChange: report }} props={props} />;
}

type PhoneInputProps =
  | ({ phoneInputVariant: typeof phoneInputVariant.WITHREF } & PhoneInputWithRefProps)
  | ({ phoneInputVariant?: typeof phoneInputVariant.WITHOUTREF } & PhoneInputWithoutRefProps);

export const PhoneInput = (props: PhoneInputProps) =>
  props.phoneInputVariant === phoneInputVariant.WITHREF ? (
    <PhoneInputWithRef {...props} />
  ) : (
    <PhoneInputWithoutRef {...props} />
  );

const styles = StyleSheet.create({ row: { flexDirection: "row", alignItems: "center", gap: 12 } });

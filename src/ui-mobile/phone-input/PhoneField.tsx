/*
 * Edits a phone number that its caller stores. Typing, leaving the field and picking a country all
 * end in `onPhoneChange` with a complete phone, and the result is shown only when the caller
 * passes it back as `phone`. The component itself remembers just whether the field has the focus
 * and whether the country sheet is open.
 */
import { type ReactNode, type Ref, useState } from "react";
import { StyleSheet, TextInput, type TextInputProps, View } from "react-native";
import { typefaces } from "@/ui-mobile/text";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";
import { CountryButton } from "./CountryButton";
import { CountryPicker } from "./CountryPicker";
import type { Country } from "./countries";
import { changePhone, type Phone, readPhone } from "./phoneNumber";
import { phoneStyles } from "./phoneStyles";

export interface PhoneFieldProps extends Pick<TextInputProps, "placeholder" | "autoFocus" | "onChange"> {
  phone: Phone;
  /**
   * Receives the country and the number together, since typing a calling code can change both. It
   * is also called on each blur, even if nothing has changed.
   */
  onPhoneChange: (phone: Phone) => void;
  /** Blocks typing and the selection of another country. */
  disabled?: boolean;
  /** Blocks the selection of another country, but not typing. */
  modalDisabled?: boolean;
  /** Whether the form has rejected the number. */
  isRefused?: boolean;
  onBlurTextInput?: TextInputProps["onBlur"];
  inputRef?: Ref<TextInput>;
}

/**
 * The first state that applies decides the look: refused, locked, focused, then plain. This calls
 * hooks, so it must run on every render.
 */
function useFrame(isFocused: boolean, isLocked: boolean, isRefused = false) {
  const { borderRadius, borderWidth } = useTheme().theme.textField;
  const { container, onFocusContainerStyle, locked, refused } = phoneStyles(useKittenTheme());
  const look = isLocked ? locked : isFocused ? onFocusContainerStyle : container;
  return [styles.frame, { borderRadius, borderWidth }, isRefused ? refused : look];
}

/** A text field that groups the digits of a phone number, beside a button to select the country. */
export function PhoneField(props: PhoneFieldProps): ReactNode {
  const { phone, onPhoneChange, disabled = false, modalDisabled, onBlurTextInput, inputRef } = props;
  const [isFocused, setFocused] = useState(false);
  const [isPicking, setPicking] = useState(false);
  const theme = useKittenTheme();
  const pick = (country: Country) => {
    // The sheet doesn't close itself after a pick.
    setPicking(false);
    // The old digits were entered and grouped for the previous country, so they are dropped
    // instead of being carried over.
    onPhoneChange({ country, number: "" });
  };
  return (
    <View style={useFrame(isFocused, disabled, props.isRefused)}>
      <CountryButton
        country={phone.country}
        disabled={disabled || Boolean(modalDisabled)}
        onPress={() => setPicking(true)}
      />
      <TextInput
        allowFontScaling={false}
        ref={inputRef}
        value={phone.number}
        onChange={props.onChange}
        onChangeText={(text) => onPhoneChange(changePhone(phone, text))}
        accessibilityLabel={props.placeholder}
        placeholder={props.placeholder ?? ""}
        placeholderTextColor={theme["text-hint-color"]}
        autoFocus={props.autoFocus}
        editable={!disabled}
        keyboardType="phone-pad"
        autoComplete="tel-national"
        textContentType="telephoneNumber"
        onFocus={() => setFocused(true)}
        onBlur={(event) => {
          // While the learner types, an edit in the middle leaves the grouping as it is. Parsing
          // the number again here tidies it: with India selected, "9822 05555" becomes "98220
          // 5555". The caller's own blur handler runs after this.
          onPhoneChange(readPhone(phone.number, phone.country));
          onBlurTextInput?.(event);
          setFocused(false);
        }}
        style={[styles.input, phoneStyles(theme).input, disabled && phoneStyles(theme).lockedText]}
      />
      {isPicking && (
        <CountryPicker selected={phone.country} onPick={pick} onClose={() => setPicking(false)} />
      )}
    </View>
  );
}

/**
 * `overflow` on the frame clips the country button's background to the rounded corners. `minWidth:
 * 0` lets the input become narrower than its default width in browsers.
 */
const styles = StyleSheet.create({
  frame: { flex: 1, flexDirection: "row", minHeight: 44, overflow: "hidden" },
  // The frame shows the focus, so the browser's outline isn't needed. With the default outline style, browsers ignore
  // `outlineWidth`.
  input: {
    ...typefaces.p1,
    flex: 1,
    minWidth: 0,
    paddingHorizontal: 12,
    outlineWidth: 0,
    outlineStyle: "solid",
  },
});

/*
 * Renders the inputs of an address from props alone, without any state of its own. Two helpers
 * build the props that text fields and selectors have in common, and each input adds its label and
 * its exceptions after them. Typed text leaves through `onChange` together with the field's name,
 * while the country and state only ask the parent to open a picker. A field is locked either
 * because the whole form is read-only or because its value has been verified.
 */
import { StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { TextField, type TextFieldProps } from "@/ui-mobile/fields";
import { ListSelector } from "@/ui-mobile/links";
import { Button } from "@/ui-mobile/text";
import { useTheme } from "@/ui-mobile/theme";
import type { Place } from "../models/addresses";
import type { Field, Texts } from "./fields";

export interface ProfileAddressFormProps {
  /**
   * Starting texts of the fields. They are passed as default values, so a field keeps its own text
   * from then on.
   */
  texts: Texts;
  /**
   * Error messages by field. A field without one looks normal.
   */
  messages: Texts;
  isReadOnly: boolean;
  /** Fields with values from the tax office, which the learner can't change. */
  verifiedFields: readonly string[];
  showsGstin: boolean;
  showsCompany: boolean;
  /**
   * The complete place is needed here, because its key selects the keyboard for the postal code.
   * For the state, the displayed name is enough.
   */
  selectedCountry: Place;
  selectedState: string;
  isCountryNotSet: boolean;
  isStateNotSet: boolean;
  /**
   * Controls only whether the state is marked as required. Whether its absence is an error comes
   * in through `isStateNotSet`.
   */
  isStateNeeded: boolean;
  /**
   * Disables the verify button, separately from `isReadOnly`, which locks the inputs.
   */
  isVerifying: boolean;
  onChange: (field: Field, text: string) => void;
  onCountryModal: () => void;
  onStateModalChange: () => void;
  onVerify: () => void;
}

/** Address lines grow with their text. */
const lines: Partial<TextFieldProps> = { multiline: true };

export function ProfileAddressForm(props: ProfileAddressFormProps) {
  const { texts, messages, isReadOnly, verifiedFields } = props;
  const { t } = useTranslation("payment");
  const { sx } = useTheme();
  // For example, with `verifiedFields` of ["state"] the state selector is locked while the city
  // can still be edited. With `isReadOnly` both are locked.
  const isLocked = (name: string) => isReadOnly || verifiedFields.includes(name);
  // Spread this first in a field, so that the props after it can override it. The company relies
  // on this to be disabled at all times. The error status and icon are added only if there is a
  // message, because spreading an empty value adds no props.
  const fieldOf = (field: Field): TextFieldProps => ({
    defaultValue: texts[field],
    disabled: isLocked(field),
    onChangeCallback: (text) => props.onChange(field, text),
    caption: messages[field],
    captionWidth: "95%",
    ...(messages[field] && { status: "error", captionIconName: iconConstants.alertCircular }),
  });
  const isMissing = { country: props.isCountryNotSet, state: props.isStateNotSet };
  // The name serves as the key of the label, of the lock and of the message, so a missing state
  // shows `common:stateValidation`. The state overrides `isRequired`, since some addresses don't
  // need one.
  const selectorOf = (name: "country" | "state") => ({
    isRequired: true,
    isSelectorLabel: true,
    label: t(name).toUpperCase(),
    disabled: isLocked(name),
    shouldShowError: isMissing[name],
    defaultPlaceholder: t(isMissing[name] ? `common:${name}Validation` : "common:notSelected"),
  });
  return (
    <View style={sx({ gap: 2 })}>
      <TextField
        {...fieldOf("name")}
        isRequired
        label={t("name")}
        placeholder={t("namePlaceholder")}
        autoCapitalize="none"
      />
      <TextField
        {...fieldOf("mobile")}
        isRequired
        label={t("mobile")}
        placeholder={t("mobileNoPlaceholder")}
        keyboardType="phone-pad"
      />
      {props.showsGstin && (
        <View style={[styles.row, sx({ gap: 3 })]}>
          <View style={styles.wide}>
            <TextField
              {...fieldOf("gstin")}
              label={t("gstin")}
              placeholder="EX: 27BQWPK5912H2ZX"
              autoCapitalize="none"
            />
          </View>
          <Button
            text={t("verify").toUpperCase()}
            disabled={props.isVerifying}
            onPress={props.onVerify}
            style={sx({ marginTop: 6 })}
          />
        </View>
      )}
      {props.showsCompany && (
        <TextField
          {...fieldOf("company")}
          disabled
          label={t("company")}
          placeholder={t("companyNamePlaceholder")}
        />
      )}
      <TextField
        {...fieldOf("address1")}
        {...lines}
        isRequired
        label={t("address1")}
        placeholder={t("address1Placeholder")}
      />
      <TextField
        {...fieldOf("address2")}
        {...lines}
        isRequired
        label={t("address2")}
        placeholder={t("address2Placeholder")}
      />
      <ListSelector
        {...selectorOf("country")}
        selectedValue={props.selectedCountry.value}
        onPress={props.onCountryModal}
      />
      <ListSelector
        {...selectorOf("state")}
        isRequired={props.isStateNeeded}
        selectedValue={props.selectedState}
        onPress={props.onStateModalChange}
      />
      <TextField {...fieldOf("city")} isRequired label={t("city")} placeholder={t("cityPlaceholder")} />
      <TextField
        {...fieldOf("zip")}
        isRequired
        label={t("zip")}
        placeholder={t("zipPlaceholder")}
        // Postal codes of other countries may contain letters.
        keyboardType={props.selectedCountry.key === "IN" ? "numeric" : "default"}
      />
    </View>
  );
}

/**
 * Aligning to the top keeps the verify button in place when an error caption makes the GSTIN field
 * taller. `wide` gives that field the width that the button leaves.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-start" },
  wide: { flex: 1 },
});

/*
 * Draws the fields for the buyer's details at the fast checkout. The values, faults and locks live
 * in the `form` object; the components here read from it and report changes back, without state of
 * their own. Typed fields report the text while it changes and then tell the form when they are
 * left, whereas the state and the birth date are reported as one finished choice. `needs` decides
 * which of the optional fields appear.
 */
import { useRef } from "react";
import { StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { DatePicker, Select, TextField, type TextFieldProps } from "@/ui-mobile/fields";
import { StatusIcon } from "@/ui-mobile/icons";
import { PhoneInputWithoutRef } from "@/ui-mobile/phone-input";
import { Text } from "@/ui-mobile/text";
import type { StateItem } from "../payment/buyerRecord";
import type { BuyerNeeds } from "./buyerChecks";
import type { BuyerForm } from "./useBuyerDetails";

interface BuyerDetailsProps {
  form: BuyerForm;
  needs: BuyerNeeds;
  firstCountry: string;
  states: readonly StateItem[];
}

/**
 * Appears only as an example in the placeholder and is never used as a value.
 */
const SAMPLE_PAN = "BKRPM4026H";

/**
 * Used for the phone number, whose input is told just that it was refused. The other fields show
 * their fault in their own caption.
 */
function FaultLine({ text }: { text: string }) {
  return (
    <View style={styles.fault}>
      <StatusIcon name={iconConstants.alertCircular} status="error" />
      <Text category="c1" status="error">
        {text}
      </Text>
    </View>
  );
}

type TypedField = "name" | "email" | "pan";
/**
 * `label` and `fault` are translation keys, not texts. They are looked up in the "payment"
 * namespace unless they have a prefix such as `common:`. A new typed field needs an entry here as
 * well as in `TypedField`.
 */
const typed: Record<TypedField, { label: string; fault: string; more: Partial<TextFieldProps> }> = {
  name: { label: "namePlaceholder", fault: "common:enterName", more: { autoComplete: "name" } },
  email: {
    label: "emailPlaceholder",
    fault: "emailErrorMessage",
    more: { keyboardType: "email-address", autoComplete: "email" },
  },
  pan: { label: "panCard", fault: "panErrorMessage", more: { placeholder: `EX: ${SAMPLE_PAN}` } },
};

/**
 * Draws one row of the `typed` table. `more` is spread first, so the shared props win if both set
 * the same one. The text is passed as `defaultValue`, so the input keeps its own text while typing
 * and reports it under the field's name: for "pan", `form.type` gets `{ pan: text }`.
 */
function Typed({ form, field }: { form: BuyerForm; field: TypedField }) {
  const { t } = useTranslation("payment");
  const { label, fault, more } = typed[field];
  const isRefused = Boolean(form.faults[field]);
  return (
    <TextField
      {...more}
      label={t(label as "name")}
      isRequired
      autoCapitalize="none"
      autoCorrect={false}
      defaultValue={form.buyer[field]}
      disabled={form.isLocked(field)}
      onChangeCallback={(text) => form.type({ [field]: text })}
      onBlur={() => form.leave(field)}
      status={isRefused ? "error" : "basic"}
      caption={isRefused ? t(fault as "emailErrorMessage") : ""}
      captionIconName={isRefused ? iconConstants.alertCircular : undefined}
      captionWidth="100%"
    />
  );
}

/**
 * The number and the country are stored separately, and a change of one reports only that one. The
 * label's asterisk follows `isMobileNeeded`, but the field itself is shown in both cases.
 */
function Mobile({ form, needs, firstCountry }: Omit<BuyerDetailsProps, "states">) {
  const { t } = useTranslation("payment");
  const isLocked = form.isLocked("mobile");
  // The keyboard opens automatically only while the form is still empty.
  const isFirst = useRef(!form.buyer.mobile && !form.buyer.name).current;
  return (
    <View style={styles.field}>
      <Text category="label">
        {t("mobileNoPlaceholder").toUpperCase()} {needs.isMobileNeeded ? "*" : ""}
      </Text>
      <PhoneInputWithoutRef
        initialCountry={firstCountry}
        defaultValue={form.profileMobile ?? undefined}
        placeholder={t("mobileNoPlaceholder")}
        value={form.buyer.mobile}
        selectedCountry={form.buyer.country}
        autoFocus={isFirst && !isLocked}
        disabled={isLocked}
        isRefused={form.faults.mobile}
        onChangePhoneNumber={(mobile) => form.type({ mobile })}
        onSelectCountryCallback={(country) => form.type({ country })}
        onBlurTextInput={() => form.leave("mobile")}
      />
      {form.faults.mobile && <FaultLine text={t("pleaseEnterValidMobile")} />}
    </View>
  );
}

/**
 * The form stores the whole chosen item, while the select is preset with its key alone. A choice
 * is complete at once, so it goes to `choose` with the field's name and needs no blur.
 */
function GstState({ form, states }: Pick<BuyerDetailsProps, "form" | "states">) {
  const { t } = useTranslation("payment");
  const isRefused = Boolean(form.faults.gstState);
  return (
    <Select
      selectLabel={t("selectGstState").toUpperCase()}
      isRequired
      placeholder={t("selectGstState")}
      items={states}
      defaultValue={form.buyer.gstState?.key}
      onChange={(gstState) => form.choose("gstState", { gstState })}
      status={isRefused ? "error" : "basic"}
      caption={isRefused ? t("pleaseEnterValidState").toUpperCase() : ""}
      captionIconName={isRefused ? iconConstants.alertCircular : undefined}
    />
  );
}

/**
 * The day is stored as text without a time, such as "Thu Mar 05 2026". An empty `dob` is passed on
 * as undefined, since it isn't a date, and `max` rules out days in the future.
 */
function BirthDate({ form }: Pick<BuyerDetailsProps, "form">) {
  const { t } = useTranslation("payment");
  const isRefused = Boolean(form.faults.dob);
  return (
    <DatePicker
      label={t("dob").toUpperCase()}
      isRequired
      defaultValue={form.buyer.dob || undefined}
      max={new Date()}
      disabled={form.isLocked("dob")}
      onDateChangeCallback={(day) => form.choose("dob", { dob: day.toDateString() })}
      status={isRefused ? "error" : "basic"}
      caption={isRefused ? t("dobErrorMessage") : ""}
      captionIconName={isRefused ? iconConstants.alertCircular : undefined}
    />
  );
}

/**
 * Name, email and mobile number are shown for any product. A field that isn't needed is left out
 * completely, not just disabled.
 */
export function BuyerDetails(props: BuyerDetailsProps) {
  const { form, needs } = props;
  return (
    <View style={styles.fields}>
      <Typed form={form} field="name" />
      <Typed form={form} field="email" />
      <Mobile {...props} />
      {needs.isStateNeeded && <GstState {...props} />}
      {needs.isPanNeeded && <Typed form={form} field="pan" />}
      {needs.isDobNeeded && <BirthDate form={form} />}
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 12 },
  field: { gap: 8 },
  fault: { flexDirection: "row", alignItems: "center", gap: 6 },
});

import { useState } from "react";
import { Keyboard, ScrollView, StyleSheet, View } from "react-native";
import { showToast } from "@/core/services";
import { useTranslation } from "@/i18n";
import { useBackKey } from "@/navigation";
import { useCall } from "@/ui-mobile/calls";
import { BottomScreenActionBar } from "@/ui-mobile/cards";
import { CheckBox, Layout } from "@/ui-mobile/controls";
import { KeyboardFrame } from "@/ui-mobile/keyboard";
import { ListSelector } from "@/ui-mobile/links";
import { Loading } from "@/ui-mobile/loading";
import { Snackbar } from "@/ui-mobile/overlay";
import { ErrorComponent } from "@/ui-mobile/states";
import { Button, Text } from "@/ui-mobile/text";
import { useTheme } from "@/ui-mobile/theme";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import { readPlace } from "../addresses/places";
import { ModalPicker } from "./ModalPicker";
import { ProfileAddressForm } from "./ProfileAddressForm";
import type { AddressFormProps } from "./useAddressForm";
import { useSaving } from "./useSaving";

type Saving = ReturnType<typeof useSaving>;
type Picker = "country" | "state" | undefined;

function SaveBar({ saving }: { saving: Saving }) {
  const { t } = useTranslation("payment");
  const text = t(saving.isDone ? "changesSaved" : "common:save");
  const spinner = () => <Loading size="tiny" status="control" />;
  return (
    <BottomScreenActionBar style={styles.bar}>
      <Button
        size="small"
        text={saving.isBusy ? "" : text}
        accessoryLeft={saving.isBusy ? spinner : undefined}
        disabled={!saving.canSave}
        onPress={() => {
          Keyboard.dismiss();
          void saving.save();
        }}
      />
    </BottomScreenActionBar>
  );
}

interface FieldsProps extends AddressFormProps {
  saving: Saving;
  openPicker: (picker: Picker) => void;
}

/** The state alone, by which the tax is reckoned. */
function StateField({ data, saving, openPicker }: FieldsProps) {
  const { t } = useTranslation("payment");
  return (
    <ListSelector
      isRequired
      isSelectorLabel
      label={t("state").toUpperCase()}
      selectedValue={data.selectedState.value}
      shouldShowError={saving.missing.state}
      disabled={saving.isBusy}
      defaultPlaceholder={t(saving.missing.state ? "common:stateValidation" : "common:notSelected")}
      onPress={() => openPicker("state")}
    />
  );
}

function AllFields({ data, callbacks, saving, openPicker }: FieldsProps) {
  const { t } = useTranslation("payment");
  const verifying = useCall(callbacks.onVerifyGstin);
  const { billing, isBillingAddressType, isGstinFieldRequired } = data;
  const showsGstin = isBillingAddressType && isGstinFieldRequired;
  const { isSameAsBilling, isBusy } = saving;
  const verify = async () => {
    const { state, message } = await verifying.start();
    if (state === "success") showToast(t("gstinVerified"));
    if (state === "error") Snackbar.show(message || t("gstinVerificationFailed"));
  };
  return (
    <ProfileAddressForm
      // Another address is another form: its fields keep their own texts.
      key={String(isSameAsBilling)}
      texts={saving.texts}
      messages={saving.messages}
      isReadOnly={isSameAsBilling || isBusy || verifying.isLoading}
      verifiedFields={data.verifiedFields}
      showsGstin={showsGstin}
      showsCompany={showsGstin && Boolean(billing?.company && billing.gstin)}
      selectedCountry={isSameAsBilling ? readPlace(billing?.country).value : data.selectedCountry.value}
      selectedState={isSameAsBilling ? readPlace(billing?.state).value : data.selectedState.value}
      isCountryNotSet={saving.missing.country}
      isStateNotSet={saving.missing.state}
      isVerifying={isBusy || verifying.isLoading}
      onChange={(field, text) => {
        callbacks.onChangeAddressInputValue(field, text);
        saving.recheck(field, text);
      }}
      onCountryModal={() => openPicker("country")}
      onStateModalChange={() => openPicker("state")}
      onVerify={verify}
    />
  );
}

function Form(props: AddressFormProps & { saving: Saving }) {
  const { data, callbacks, saving } = props;
  const { t } = useTranslation("payment");
  const { sx } = useTheme();
  const [picker, openPicker] = useState<Picker>();
  const close = () => openPicker(undefined);
  return (
    <>
      <ModalPicker
        visible={picker === "country"}
        title={t("selectCountry")}
        listData={data.countryList}
        selectedKey={data.selectedCountry.key}
        selectedValue={data.selectedCountry.value}
        emptyDataMessage={t("noCountry")}
        onItemSelect={callbacks.onSelectCountry}
        onCloseModal={close}
      />
      <ModalPicker
        visible={picker === "state"}
        title={t("selectState")}
        listData={data.stateList}
        selectedKey={data.selectedState.key}
        selectedValue={data.selectedState.value}
        emptyDataMessage={t("noState")}
        onItemSelect={callbacks.onSelectState}
        onCloseModal={close}
      />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={sx({ padding: 4, gap: 4 })}
      >
        {data.shouldShowSameAsBillingAddress && (
          <CheckBox
            checked={saving.isSameAsBilling}
            disabled={saving.isCopied || saving.isBusy}
            onChange={saving.toggleSameAsBilling}
          >
            {t("sameAsBillingAddress")}
          </CheckBox>
        )}
        <Text category="c1" appearance="hint">
          {t("common:mandatoryFieldsNote")}
        </Text>
        {data.shouldGetAllAddress && <AllFields {...props} openPicker={openPicker} />}
        {data.shouldGetGstAddress && <StateField {...props} openPicker={openPicker} />}
      </ScrollView>
      <SaveBar saving={saving} />
    </>
  );
}

/** What stands in the form's place until there are countries to choose from and the learner's addresses. */
function Waiting({ data, callbacks }: AddressFormProps) {
  const { t } = useTranslation("payment");
  if (data.isAddressFormFailed)
    return (
      <View style={styles.page}>
        <ErrorComponent errorBody={data.addressErrorMessage} refresh={callbacks.retry} />
      </View>
    );
  return <Loading status="primary" useThemeBackground message={t("gettingAddressDetails")} />;
}

/** Where a learner fills in or changes one address. */
export function AddressForm(props: AddressFormProps) {
  const { data, callbacks } = props;
  const { t } = useTranslation("payment");
  const saving = useSaving(props);
  const title = data.isBillingAddressType ? t("billingAddress") : t("shippingAdrs");
  // What is being saved may still be refused, and is then to be seen.
  const leave = () => {
    if (!saving.isBusy) callbacks.goBack();
    return true;
  };
  useBackKey(leave);
  return (
    <Layout level="4" style={styles.page}>
      <KeyboardFrame>
        <TopNavBar
          alignment="center"
          title={data.shouldGetAllAddress ? title : t("selectGSTAddress")}
          navigationIcon="back"
          navigationAction={leave}
        />
        {data.isAddressFormLoading || data.isAddressFormFailed ? (
          <Waiting {...props} />
        ) : (
          <Form {...props} saving={saving} />
        )}
      </KeyboardFrame>
    </Layout>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, bar: { position: "relative" } });

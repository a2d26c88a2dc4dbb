/*
 * Lays out the fields, the save bar and the two full-screen pickers, and connects them to the data
 * and the callbacks. Fields ask for a picker through `openPicker`, the picker reports the saved
 * choice to the callbacks, and the new selection comes back through `data`. What is shown depends
 * on the flags in `data`: the complete address, the state alone, and the checkbox for reusing the
 * billing address.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useTranslation } from "@/i18n";
import { PageScroll } from "@/ui-mobile/column";
import { CheckBox } from "@/ui-mobile/fields";
import { Loading } from "@/ui-mobile/loading";
import { topNavBar } from "@/ui-mobile/sizes";
import { Text } from "@/ui-mobile/text";
import { useTheme } from "@/ui-mobile/theme";
import { AllFields, type Picker, StateField } from "./FormFields";
import { ModalPicker } from "./ModalPicker";
import { SaveBar } from "./SaveBar";
import type { AddressFormProps } from "./useAddressForm";
import type { Saving } from "./useSaving";

export function Form(props: AddressFormProps & { saving: Saving }) {
  const { data, callbacks, saving } = props;
  const { t } = useTranslation("payment");
  const { sx } = useTheme();
  // One value for both pickers means that they can't be open at the same time. Undefined means
  // that both are closed.
  const [picker, openPicker] = useState<Picker>();
  const close = () => openPicker(undefined);
  // The pickers stay rendered and only their `visible` prop changes. In the scroll view, "handled"
  // lets a tap on a button work while the keyboard is open, instead of only closing the keyboard.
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
      <PageScroll
        column="form"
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
      </PageScroll>
      <SaveBar saving={saving} />
      {data.isVerifyingGstin && (
        // The loading state covers the fields instead of replacing them, so that they stay mounted and keep the typed
        // text.
        <View style={styles.cover}>
          <Loading status="primary" useThemeBackground message={t("gettingGstinDetails")} />
        </View>
      )}
    </>
  );
}

/**
 * `Form` returns a fragment, so the cover has no box of its own to fill and shares its parent with
 * the navigation bar. The top offset leaves the bar visible and usable. The cover is rendered
 * last, which puts it above the fields and the save bar.
 */
const styles = StyleSheet.create({
  cover: { position: "absolute", top: topNavBar.HEIGHT, bottom: 0, start: 0, end: 0 },
});

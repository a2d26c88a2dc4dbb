import { View } from "react-native";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { ListSelector } from "@/ui-mobile/links";
import { Loading } from "@/ui-mobile/loading";
import { Button, Text } from "@/ui-mobile/text";
import { useTheme } from "@/ui-mobile/theme";
import type { CheckoutAddressData } from "./summary";

type OpenForm = () => void;

/** Removes the spaces and commas that missing parts leave in the text of an address. */
const tidy = (text: string) =>
  text
    .trim()
    .replace(/[\s,]+$/, "")
    .replace(/\s+/g, " ");

export interface AddressNavigatorProps {
  addressData: CheckoutAddressData;
  addressCallbacks: {
    onBillingAddressChange: OpenForm;
    onShippingAddressChange: OpenForm;
    fetchAgain: () => void;
  };
  /** True after the learner has tried to pay. Missing addresses are then marked. */
  showErrorForAddress?: boolean;
  /** Called before the learner leaves the screen for an address form. */
  onNavigationChange?: () => void;
  /**
   * Set this if the addresses are shown in a modal, which has to close before the address form opens. The
   * callback closes the modal and then calls `openForm`.
   */
  navigateWithCallback?: (openForm: OpenForm) => void;
}

/** The addresses that a purchase needs. Each row opens an address form. */
export function AddressNavigator(props: AddressNavigatorProps) {
  const { addressData: data, addressCallbacks: open, showErrorForAddress } = props;
  const { t } = useTranslation("payment");
  const { sx } = useTheme();
  if (data.isAddressNotAvailable) return null;
  if (data.isAddressBundleFetching)
    return (
      <View style={sx({ height: 15 })}>
        <Loading size="small" status="primary" useThemeBackground />
      </View>
    );
  if (data.isAddressUnknown)
    return (
      <View style={sx({ gap: 2, alignItems: "flex-start" })}>
        <Text category="p2">{t("addressBundleFetchFailed")}</Text>
        <Button appearance="ghost" size="small" text={t("common:tryAgain")} onPress={open.fetchAgain} />
      </View>
    );
  const leave = (openForm: OpenForm) => () => {
    props.onNavigationChange?.();
    if (props.navigateWithCallback) props.navigateWithCallback(openForm);
    else openForm();
  };
  return (
    <>
      {data.billingAddressEnabled && (
        <ListSelector
          isRequired
          label={t("billingAddress")}
          labelIconName={iconConstants.pin}
          selectedValue={tidy(data.billingAddressText)}
          defaultPlaceholder={t("noBillingAddress")}
          shouldShowError={showErrorForAddress}
          onPress={leave(open.onBillingAddressChange)}
        />
      )}
      {data.shippingAddressEnabled && (
        <ListSelector
          isRequired
          label={t("shippingAdrs")}
          labelIconName={iconConstants.shoppingCart}
          selectedValue={tidy(data.shippingAddressText)}
          defaultPlaceholder={t("noShippingAddress")}
          shouldShowError={showErrorForAddress}
          onPress={leave(open.onShippingAddressChange)}
        />
      )}
    </>
  );
}

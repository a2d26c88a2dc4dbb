/*
 * Frames the address form with a navigation bar and decides whether the learner sees the loading
 * state, the error with a retry, or the form. The data and callbacks come from the parent, while
 * the state of saving is created here and passed down. The back button in the bar and the back key
 * share one function, so both follow the same rules for leaving.
 */
import { useEffect } from "react";
import { Keyboard, StyleSheet, View } from "react-native";
import { showToast } from "@/core/services";
import { t as say, useTranslation } from "@/i18n";
import { useBackKey } from "@/navigation";
import { KeyboardFrame } from "@/ui-mobile/keyboard";
import { Layout } from "@/ui-mobile/layout";
import { Loading } from "@/ui-mobile/loading";
import { alert } from "@/ui-mobile/overlay";
import { ErrorComponent } from "@/ui-mobile/states";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import { Form } from "./Form";
import type { AddressFormProps } from "./useAddressForm";
import { useSaving } from "./useSaving";

/** Shown instead of the form until the country list and the learner's addresses have loaded. */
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

/**
 * Runs `leave` only if the learner confirms. The cancel button has no handler and just closes the
 * alert. The texts come from the plain `t` function, because hooks can't be used outside a
 * component.
 */
const askFirst = (leave: () => unknown) =>
  alert(say("product:discardchangesTitle"), say("product:discardchangesMessage"), [
    { text: say("payment:cancel"), style: "cancel" },
    { text: say("product:yesDiscard"), onPress: () => void leave() },
  ]);

export function AddressForm(props: AddressFormProps) {
  const { data, callbacks } = props;
  const { t } = useTranslation("payment");
  // Kept here and not in `Form`, because `leave` needs to know whether a request is running.
  const saving = useSaving(props);
  const title = data.isBillingAddressType ? t("billingAddress") : t("shippingAdrs");
  // The learner can't leave while the address is being saved, because the request may fail and the form shows
  // the error.
  const leave = () => {
    // Every path returns true, which for React Native's back key means that the press has been
    // handled. Otherwise the system would also go back by itself.
    if (saving.isBusy) return true;
    if (data.hasChanges) askFirst(callbacks.goBack);
    else callbacks.goBack();
    return true;
  };
  useBackKey(leave);
  // The keyboard of the checkout may still be open and would cover the form.
  useEffect(() => Keyboard.dismiss(), []);
  const { isRefreshFailed, addressErrorMessage } = data;
  // A failed refresh is reported in a toast. The dependencies keep the toast from appearing again
  // on each render while the failure lasts.
  useEffect(() => {
    if (isRefreshFailed) showToast(addressErrorMessage);
  }, [isRefreshFailed, addressErrorMessage]);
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

const styles = StyleSheet.create({ page: { flex: 1 } });

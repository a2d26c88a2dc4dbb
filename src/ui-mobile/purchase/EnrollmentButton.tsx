import { useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { fetchStatus } from "@/core/constants";
import { useTranslation } from "@/i18n";
import { Loading } from "@/ui-mobile/loading";
import { Snackbar } from "@/ui-mobile/overlay";
import { Button, Text } from "@/ui-mobile/text";
import { useTavoroCtx } from "@/ui-mobile/theme";
import { InView } from "@/ui-mobile/viewport";
import type { PurchaseCallbacks, PurchaseData, PurchaseMode } from "./models";
import { purchaseRules } from "./purchaseRules";
import { StorePurchaseDone } from "./StorePurchaseDone";

export interface EnrollmentButtonProps {
  data: PurchaseData;
  callbacks: PurchaseCallbacks;
  mode?: PurchaseMode;
  /** Id of the selected plan. The default is the plan that is selected in `coursePricing`. */
  currentPriceId?: number;
  onViewportEnter?: () => void;
  onViewportLeave?: () => void;
}

const Spinner = () => <Loading size="tiny" status="control" />;

function usePresses(props: EnrollmentButtonProps, isOwnedTelegram: boolean) {
  const { data, callbacks, mode, currentPriceId } = props;
  const { t } = useTranslation("product");
  // Id of the price that is shown beside the button. The learner pays this price, even if another plan was selected in
  // the checkout before.
  const shownPriceId = currentPriceId ?? data.courseData.coursePricing?.selctedVariablePrice?.priceId;
  const isDarkMode = Boolean(useTavoroCtx().isDarkMode);
  const tell = () => void Snackbar.show(t("notInSubscription"));
  const buy = (priceId?: number) =>
    mode === "single"
      ? callbacks.onBuyNow(null, priceId)
      : callbacks.checkSigninAndGoToCheckout(null, tell, priceId, isOwnedTelegram, isDarkMode);
  return {
    enrol: () => callbacks.checkSinginAndEnrolUserToCourse(shownPriceId, isDarkMode),
    tryOut: () => callbacks.checkSinginAndEnrolUserToCourse(currentPriceId),
    buy: () => buy(shownPriceId),
    // Called after a visitor has signed in. Without a price id, the purchase continues with the plan that the page
    // stored when the visitor pressed "Buy".
    resume: () => buy(mode === "single" ? currentPriceId : undefined),
  };
}

/** The phone's app store can report a purchase at any time, so the page listens for purchases while it is mounted. */
function useStorePurchases({ addPurchaseListner, removePurchaseListner }: PurchaseCallbacks): void {
  useEffect(() => {
    addPurchaseListner();
    return removePurchaseListner;
  }, [addPurchaseListner, removePurchaseListner]);
}

function useResumedPurchase({ data, callbacks }: EnrollmentButtonProps, resume: () => void): void {
  const isDue = data.courseAccessData.isUserActionBuyNotPurchased;
  const latest = useRef({ callbacks, resume });
  latest.current = { callbacks, resume };
  useEffect(() => {
    if (isDue) latest.current.callbacks.onResumePurchase(() => latest.current.resume());
  }, [isDue]);
}

type Rules = ReturnType<typeof purchaseRules>;

function MainButton(props: EnrollmentButtonProps & { rules: Rules; presses: ReturnType<typeof usePresses> }) {
  const { data, mode, rules, presses } = props;
  const { t } = useTranslation("product");
  const size = mode === "bar" || mode === "player" ? "small" : "medium";
  const shared = { size, disabled: rules.isDisabled } as const;
  if (rules.isEnrolDue) return <Button {...shared} text={t(rules.enrolLabel)} onPress={presses.enrol} />;
  if (data.paymentDataFetchStatus === fetchStatus.IN_PROGRESS)
    return <Button {...shared} accessoryLeft={Spinner} onPress={presses.buy} />;
  const isOverdue = mode === "player" && data.instalmentDueExpired;
  const label = isOverdue ? t("payment:payNow") : t(rules.buyLabel).toUpperCase();
  return <Button {...shared} text={label} onPress={presses.buy} />;
}

function NotOnThisDevice({ mode }: EnrollmentButtonProps) {
  const { t } = useTranslation("product");
  if (mode === "player") return <Button disabled size="small" text={t("common:notAvailableButton")} />;
  return (
    <Text status="error" style={styles.notice}>
      {t("sell_on_device_error", { device: "Android" })}
    </Text>
  );
}

/**
 * Buttons to enrol in a product, try it out or buy it. They are only shown once the app knows whether the learner
 * already has the product.
 */
export function EnrollmentButton(props: EnrollmentButtonProps) {
  const { t } = useTranslation();
  const { ownership } = props.data.courseAccessData;
  if (ownership === "awaited") return <Loading size="small" />;
  if (ownership === "unknown")
    return <Button text={t("common:tryAgain")} onPress={props.callbacks.checkOwnership} />;
  return <SaleButtons {...props} />;
}

function SaleButtons(props: EnrollmentButtonProps) {
  const { data, callbacks, mode = "page" } = props;
  const { t } = useTranslation("product");
  const rules = purchaseRules(data, mode);
  const presses = usePresses(props, rules.isOwnedTelegram);
  useStorePurchases(callbacks);
  useResumedPurchase(props, presses.resume);

  if (data.courseAccessData.currentCourseHasAccessToPlayOnCurrentDevice === false)
    return <NotOnThisDevice {...props} />;
  const main = <MainButton {...props} rules={rules} presses={presses} />;
  if (mode === "single" || mode === "player") return main;
  if (mode === "bar")
    return (
      <View style={styles.row}>
        {!rules.isEnrolDue && rules.hasTrialInBar && (
          <Button size="small" appearance="ghost" text={t("enrollNow")} onPress={presses.enrol} />
        )}
        {main}
      </View>
    );
  return (
    <View style={styles.column}>
      <InView onViewportEnter={props.onViewportEnter} onViewportLeave={props.onViewportLeave}>
        {main}
      </InView>
      {rules.notice && (
        <Text category="p2" appearance="hint" style={styles.notice}>
          {t(rules.notice)}
        </Text>
      )}
      {!rules.isEnrolDue && rules.hasTrialOnPage && (
        <Button appearance="ghost" text={t("startAFreeTrial").toUpperCase()} onPress={presses.tryOut} />
      )}
      {!data.sharedIsUserLoggedIn && data.paymentData.showIosRedirectModal && (
        <StorePurchaseDone callbacks={callbacks} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 8 },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  notice: { textAlign: "center" },
});

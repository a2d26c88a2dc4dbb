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
  /** The plan to buy by; without it the product's own. */
  currentPriceId?: number;
  onViewportEnter?: () => void;
  onViewportLeave?: () => void;
}

const Spinner = () => <Loading size="tiny" status="control" />;

function usePresses({ callbacks, mode, currentPriceId }: EnrollmentButtonProps, isOwnedTelegram: boolean) {
  const { t } = useTranslation("product");
  const isDarkMode = Boolean(useTavoroCtx().isDarkMode);
  const tellNotInSubscription = () => void Snackbar.show(t("notInSubscription"));
  const buy = (priceId?: number) =>
    mode === "single"
      ? callbacks.onBuyNow(null, priceId)
      : callbacks.checkSigninAndGoToCheckout(
          null,
          tellNotInSubscription,
          priceId,
          isOwnedTelegram,
          isDarkMode,
        );
  return {
    enrol: () => callbacks.checkSinginAndEnrolUserToCourse(undefined, isDarkMode),
    tryOut: () => callbacks.checkSinginAndEnrolUserToCourse(currentPriceId),
    buy: () => buy(mode === "single" ? currentPriceId : undefined),
    resume: () => buy(currentPriceId),
  };
}

/** The phone's store may report a purchase at any time while something is on sale. */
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

/** The one control by which a learner enrols in a product, tries it out or buys it. */
export function EnrollmentButton(props: EnrollmentButtonProps) {
  const { data, callbacks, mode = "page" } = props;
  const { t } = useTranslation("product");
  const rules = purchaseRules(data, mode);
  const presses = usePresses(props, rules.isOwnedTelegram);
  useStorePurchases(callbacks);
  useResumedPurchase(props, presses.resume);

  if (data.courseAccessData.currentCourseHasAccessToPlayOnCurrentDevice === false)
    return (
      <Text status="error" style={styles.notice}>
        {t("sell_on_device_error", { device: "Android" })}
      </Text>
    );
  const isEnrolling = data.courseAccessData.showEnrollButton && mode !== "single";
  const isPaying = !isEnrolling && data.paymentDataFetchStatus === fetchStatus.IN_PROGRESS;
  const size = mode === "bar" ? "small" : "medium";
  const label = isEnrolling ? t(rules.enrolLabel) : t(rules.buyLabel).toUpperCase();
  const main = (
    <Button
      size={size}
      disabled={rules.isDisabled}
      text={isPaying ? "" : label}
      accessoryLeft={isPaying ? Spinner : undefined}
      onPress={isEnrolling ? presses.enrol : presses.buy}
    />
  );
  if (mode === "single") return main;
  if (mode === "bar")
    return (
      <View style={styles.row}>
        {!isEnrolling && rules.hasTrialInBar && (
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
      {!isEnrolling && rules.hasTrialOnPage && (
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

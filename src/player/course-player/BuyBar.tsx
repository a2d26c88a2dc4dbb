import { StyleSheet, View } from "react-native";
import { getCustomerConfig } from "@/core/config";
import { fetchStatus, navigatorScreens as screens } from "@/core/constants";
import { useAppStore, useStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { navigate } from "@/navigation";
import { Layout } from "@/ui-mobile/controls";
import { CourseType, EnrollmentState, userEnrollActionType } from "@/ui-mobile/enums";
import { Loading } from "@/ui-mobile/loading";
import { Button, Text } from "@/ui-mobile/text";
import { navigateToFastCheckout } from "../navigation";

/** Enrols or leads to the checkout; visitors sign in first. */
export function useEnrollment() {
  const app = useAppStore();
  const productId = () => app.selectCurrentBundleId() || app.selectCurrentCourseId();
  const signIn = (action: 1 | 2) => {
    app.doSetUserEnrollAction(productId(), action, app.selectAllBundleCourseIds());
    navigate(screens.SIGN_IN_AUTH, { navigationId: Date.now() });
  };
  return {
    enrol: () => {
      if (!app.selectSharedIsUserLoggedIn()) return signIn(userEnrollActionType.ENROLL);
      if (app.selectIsEnrolling()) return;
      void app.doEnrollToCourse(productId(), app.selectAllBundleCourseIds());
    },
    buy: () => {
      if (!app.selectSharedIsUserLoggedIn()) return signIn(userEnrollActionType.BUY);
      navigateToFastCheckout(app.selectCurrentBundleId(), app.selectCurrentCourseId());
    },
  };
}

function buyLabel(isBundle: boolean, kind: CourseType | undefined) {
  if (getCustomerConfig().pricing_model !== "one_time_payment") return "product:goPremium" as const;
  if (kind === CourseType.BATCH) return "product:buyBatch" as const;
  return isBundle ? ("product:buyBundle" as const) : ("product:buyNow" as const);
}

const Spinner = () => <Loading size="tiny" status="control" />;

function EnrollmentButton({ instalmentDueExpired }: { instalmentDueExpired: boolean }) {
  const { t } = useTranslation();
  const { enrol, buy } = useEnrollment();
  const store = useStore(
    "selectShowEnrollButton",
    "selectHasAccessToPlay",
    "selectIsEnrolling",
    "selectIsCourseExpired",
    "selectIsCoursePrivate",
    "selectIsSellIndividualEnabled",
    "selectCurrentCoursePricing",
    "selectPaymentFetchStatus",
    "selectCurrentBundleDetails",
    "selectCurrentCourseHasAccessToPlayOnCurrentDevice",
  );
  if (!store.currentCourseHasAccessToPlayOnCurrentDevice)
    return <Button text={t("common:notAvailableButton")} size="small" disabled />;
  const isSoldOnce = getCustomerConfig().pricing_model === "one_time_payment";
  const disabled =
    store.isEnrolling ||
    store.isCourseExpired ||
    (isSoldOnce && store.isCoursePrivate) ||
    !store.isSellIndividualEnabled;
  if (store.showEnrollButton && !store.hasAccessToPlay) {
    const idle = store.currentCoursePricing?.actualPrice
      ? ("product:enrollNow" as const)
      : ("product:enrollForFree" as const);
    return (
      <Button
        text={t(store.isEnrolling ? "product:enrolling" : idle)}
        size="small"
        disabled={disabled}
        onPress={enrol}
      />
    );
  }
  if (store.paymentFetchStatus === fetchStatus.IN_PROGRESS)
    return <Button size="small" disabled={disabled} accessoryLeft={Spinner} onPress={buy} />;
  const bundle = store.currentBundleDetails;
  const label = instalmentDueExpired
    ? t("payment:payNow")
    : t(buyLabel(Boolean(bundle), bundle?.courseType)).toUpperCase();
  return <Button text={label} size="small" disabled={disabled} onPress={buy} />;
}

/** Under the lesson of a course that the learner hasn't bought, or has still to pay for. */
export function BuyBar({ instalmentDueExpired }: { instalmentDueExpired: boolean }) {
  const store = useStore("selectUserEnrollmentState", "selectCurrentBundleTitle", "selectCurrentCourseTitle");
  if (store.userEnrollmentState === EnrollmentState.PURCHASED && !instalmentDueExpired) return null;
  return (
    <Layout level="4" style={styles.bar}>
      <View style={styles.title}>
        <Text category="s1" numberOfLines={2} style={styles.bold}>
          {store.currentBundleTitle || store.currentCourseTitle}
        </Text>
      </View>
      <EnrollmentButton instalmentDueExpired={instalmentDueExpired} />
    </Layout>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: 16,
    paddingVertical: 8,
    gap: 12,
  },
  title: { flexShrink: 1, maxWidth: "65%" },
  bold: { fontWeight: "700" },
});

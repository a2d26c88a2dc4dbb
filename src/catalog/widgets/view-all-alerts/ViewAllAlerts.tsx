/*
 * Renders the full page of live classes. `ViewAllAlerts` decides between the loading state, the
 * list and the empty state. `Days` renders the list in the groups made by `byDay`, and `NoAlerts`
 * reads the fetch status from the store to tell an empty result from a failed request.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { fetchStatus } from "@/core/constants";
import { widgetActionTypes } from "@/core/enums";
import { useStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { navigateBack } from "@/navigation";
import { Layout } from "@/ui-mobile/layout";
import { Loading } from "@/ui-mobile/loading";
import { EmptyComponent, ErrorComponent } from "@/ui-mobile/states";
import { Text } from "@/ui-mobile/text";
import { useTheme } from "@/ui-mobile/theme";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import { AlertCard } from "../cards/AlertCard";
import type { WidgetCallbacks, WidgetData } from "../models";
import { byDay } from "./byDay";

export interface ViewAllAlertsProps {
  /** Missing until the widgets' code has loaded. */
  data?: WidgetData["ALERT_WIDGET"];
  callbacks?: WidgetCallbacks["ALERT_WIDGET"];
}

/**
 * `Required` means that this may only be rendered once both data and callbacks are there, which
 * `ViewAllAlerts` checks first.
 */
function Days({ data, callbacks }: Required<ViewAllAlertsProps>) {
  const { sx } = useTheme();
  const open = (alertId: number) => callbacks.onPress(widgetActionTypes.NAVIGATE_ACTION, { alertId });
  // `byDay` returns each title once, so the title can serve as the key.
  return (
    <ScrollView contentContainerStyle={[styles.list, sx({ padding: 4 })]}>
      {byDay(data.alerts).map(([day, alerts]) => (
        <View key={day} style={styles.day}>
          <Text category="h6" role="heading">
            {day}
          </Text>
          {alerts.map((item) => (
            <AlertCard key={item.id} item={item} cardType="fit-screen" onPress={() => open(item.id)} />
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

function NoAlerts() {
  const { t } = useTranslation("product");
  const store = useStore("selectAlertsFetchStatus", "selectAlertsError", "doFetchAlertsData");
  // The data only contains the list, which is empty in both cases, so the status has to come from
  // the store. Any status except `FAILED` shows the empty state.
  if (store.alertsFetchStatus !== fetchStatus.FAILED) return <EmptyComponent title={t("noContent")} />;
  const retry = () => void store.doFetchAlertsData(undefined, true);
  return <ErrorComponent errorBody={store.alertsError?.errorMessage} refresh={retry} />;
}

/** All upcoming live classes, by day. */
export function ViewAllAlerts({ data, callbacks }: ViewAllAlertsProps) {
  const { t } = useTranslation("product");
  // This check also narrows the types: where it holds, `data` and `callbacks` are defined and can
  // be passed to `Days`.
  const isThere = data && callbacks && !data.isLoading;
  // The title contains the number of classes only once it is known. Until the callbacks have
  // loaded, the imported `navigateBack` is used, so the user can leave the page while it is still
  // loading.
  return (
    <Layout level="4" style={styles.page}>
      <TopNavBar
        alignment="center"
        title={isThere ? t("liveNowClasses", { noOfLiveClasses: data.alerts.length }) : t("liveClassesTitle")}
        navigationAction={callbacks?.navigateBack ?? navigateBack}
      />
      <View style={styles.page}>
        {!isThere ? (
          <Loading />
        ) : data.alerts.length > 0 ? (
          <Days data={data} callbacks={callbacks} />
        ) : (
          <NoAlerts />
        )}
      </View>
    </Layout>
  );
}

/**
 * `page` is used for the layout and for the area below the bar, so that the content fills the
 * remaining height.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { alignItems: "center", gap: 24 },
  day: { gap: 12 },
});

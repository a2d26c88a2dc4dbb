/*
 * Shows the notifications page in one of four states: loading, failed, list or empty. The states
 * are tested in that order, and all of them share the same top bar. The data arrives ready from
 * the adapter, including the ids to mark as new, and both the error's retry button and pulling
 * down the list call the same fetch callback.
 */
import { useRef } from "react";
import { StyleSheet, View } from "react-native";
import { fetchStatus } from "@/core/constants";
import { useTranslation } from "@/i18n";
import { navigateBack } from "@/navigation";
import { ListCollections } from "@/ui-mobile/collections";
import { Layout } from "@/ui-mobile/layout";
import { Loading } from "@/ui-mobile/loading";
import { topNavBar } from "@/ui-mobile/sizes";
import { EmptyComponent, ErrorComponent } from "@/ui-mobile/states";
import { TopNavBar, type TopNavBarHandle } from "@/ui-mobile/top-nav-bar";
import { InAppNotificationsCard } from "./InAppNotificationsCard";
import type { InAppNotificationsProps } from "./models";

/**
 * Taken from the data, so that the type follows the store's ids.
 */
type Id = InAppNotificationsProps["data"]["newIds"][number];

const keyOf = (id: Id) => String(id);

/** The school's messages, in the order that the school has set. */
export function InAppNotifications({ data, callbacks }: InAppNotificationsProps) {
  const { inAppNotificationsFetchStatus: status, sharedIsUserLoggedIn: isLoggedIn, newIds } = data;
  const { allIds, byIds } = data.inAppNotificationsData;
  const { t } = useTranslation("common");
  // The bar sits above the list and doesn't scroll with it, so the list passes its scroll events
  // on through this ref.
  const bar = useRef<TopNavBarHandle>(null);

  const header = (
    <TopNavBar ref={bar} title={t("notifications")} alignment="center" navigationAction={navigateBack} />
  );

  // IDLE counts as fetching, because otherwise a signed-in learner would briefly see "no
  // notification" before the first fetch starts. A visitor who isn't signed in skips this state
  // and gets the sign-in hint below.
  const isFetching = status === fetchStatus.IDLE || status === fetchStatus.IN_PROGRESS;
  if (isLoggedIn && isFetching)
    return (
      <Layout level="4" style={styles.full}>
        {header}
        <Loading size="small" status="primary" />
      </Layout>
    );
  // A failure replaces the whole list, even if messages from an earlier fetch are still in the
  // data.
  if (status === fetchStatus.FAILED)
    return (
      <Layout level="4" style={styles.full}>
        {header}
        <View style={[styles.full, styles.belowBar]}>
          <ErrorComponent
            errorBody={data.inAppNotificationsError.message}
            refresh={callbacks.doFetchAppNotifications}
          />
        </View>
      </Layout>
    );
  // `refreshing` can stay false, because a running fetch is shown by the loading state above
  // instead of the list's own spinner.
  return (
    <Layout level="4" style={styles.full}>
      {header}
      {isLoggedIn && allIds.length > 0 ? (
        <ListCollections<Id>
          renderData={allIds}
          keyExtractor={keyOf}
          renderItemCallback={({ item }) => (
            <InAppNotificationsCard
              notification={byIds[item]}
              isNew={newIds.includes(item)}
              callbacks={callbacks}
            />
          )}
          ListHeaderComponent={<View style={styles.underBar} />}
          progressViewOffset={topNavBar.HEIGHT}
          onScroll={(event) => bar.current?.handleScroll(event)}
          refreshing={false}
          onRefresh={callbacks.doFetchAppNotifications}
        />
      ) : (
        <View style={[styles.full, styles.belowBar]}>
          <EmptyComponent title={isLoggedIn ? t("noNotification") : t("community:nologin")} />
        </View>
      )}
    </Layout>
  );
}

/**
 * Content starts beneath the bar. `underBar` is a spacer that scrolls away with the list, while
 * `belowBar` is a fixed padding for the states that don't scroll.
 */
const styles = StyleSheet.create({
  full: { flex: 1 },
  underBar: { height: topNavBar.HEIGHT },
  belowBar: { paddingTop: topNavBar.HEIGHT },
});

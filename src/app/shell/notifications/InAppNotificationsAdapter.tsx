import { type ComponentType, useEffect, useMemo } from "react";
import { useStore } from "@/core/store";
import type { PageRoute } from "@/navigation";
import { constructData } from "./constructData";
import type { InAppNotificationsProps } from "./models";
import { navigateToNotificationsDeepLinkUrl } from "./navigation";

interface Routed {
  route: PageRoute;
}

/**
 * To see the list is to have read it. A page that belongs to the drawer stays there between two looks, and sleeps, so
 * that only the id of the visit tells them apart.
 */
function useLooks({ name }: PageRoute): void {
  const store = useStore(
    "selectNavigationCurrentScreen",
    "selectNavigationCurrentNavId",
    "doUpdateUserLastVisitedTS",
    "doClearNotificationCount",
  );
  const { doUpdateUserLastVisitedTS, doClearNotificationCount } = store;
  const visit = store.navigationCurrentScreen === name ? store.navigationCurrentNavId : null;
  useEffect(() => {
    if (visit === null) return;
    void doUpdateUserLastVisitedTS();
    doClearNotificationCount();
  }, [visit, doUpdateUserLastVisitedTS, doClearNotificationCount]);
}

/** Gives the notifications page what it shows and does. */
export function InAppNotificationsAdapter<Own extends Routed>(
  Page: ComponentType<InAppNotificationsProps & Routed>,
) {
  const InAppNotificationPage = ({ route }: Own) => {
    const store = useStore(
      "selectInAppNotificationsData",
      "selectInAppNotificationsFetchStatus",
      "selectInAppNotificationsError",
      "selectInAppNotificationsPreviousVisit",
      "selectSharedIsUserLoggedIn",
      "doFetchAppNotifications",
    );
    useLooks(route);
    const data = useMemo(() => constructData(store), [store]);
    const callbacks = {
      // Neither a press nor a pull may hand its event on as the batch to ask for.
      doFetchAppNotifications: () => store.doFetchAppNotifications(),
      navigateToNotificationsDeepLinkUrl,
    };
    return <Page route={route} data={data} callbacks={callbacks} />;
  };
  return InAppNotificationPage;
}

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
 * Marks the notifications as read each time the list is opened. A page in the drawer stays mounted between visits, so
 * the navigation id is needed to detect a new visit.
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
      // Ignores its arguments, because a button or a pull-to-refresh passes an event, which is no page number.
      doFetchAppNotifications: () => store.doFetchAppNotifications(),
      navigateToNotificationsDeepLinkUrl,
    };
    return <Page route={route} data={data} callbacks={callbacks} />;
  };
  return InAppNotificationPage;
}

import { type ComponentType, useEffect, useMemo } from "react";
import { useStore } from "@/core/store";
import type { PageRoute } from "@/navigation";
import { constructData } from "./constructData";
import type { InAppNotificationsProps } from "./models";
import { navigateToNotificationsDeepLinkUrl } from "./navigation";

interface Routed {
  route: PageRoute;
}

/** To see the list is to have read it. Where the page belongs to the drawer, it stays there between two looks. */
function useLooks(isInFront: boolean): void {
  const { doUpdateUserLastVisitedTS, doClearNotificationCount } = useStore(
    "doUpdateUserLastVisitedTS",
    "doClearNotificationCount",
  );
  useEffect(() => {
    if (!isInFront) return;
    void doUpdateUserLastVisitedTS();
    doClearNotificationCount();
  }, [isInFront, doUpdateUserLastVisitedTS, doClearNotificationCount]);
}

/** Gives the notifications page what it shows and does. */
export function InAppNotificationsAdapter(Page: ComponentType<InAppNotificationsProps & Routed>) {
  const InAppNotificationPage = ({ route }: Routed) => {
    const store = useStore(
      "selectInAppNotificationsData",
      "selectInAppNotificationsFetchStatus",
      "selectInAppNotificationsError",
      "selectInAppNotificationsPreviousVisit",
      "selectSharedIsUserLoggedIn",
      "selectNavigationCurrentScreen",
      "doFetchAppNotifications",
    );
    useLooks(store.navigationCurrentScreen === route.name);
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

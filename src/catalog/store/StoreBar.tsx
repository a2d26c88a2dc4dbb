/*
 * Puts a notification icon with the latest count into the main bar of the store page, and passes
 * the ref on, so that the parent can reach the bar's handle.
 */
import type { Ref } from "react";
import { NotificationIcon, type TopNavBarHandle } from "@/ui-mobile/top-nav-bar";
import { MainBar } from "../main-screen";
import type { StoreProps } from "./StoreFunction";

interface StoreBarProps extends Pick<StoreProps, "data" | "callbacks"> {
  ref?: Ref<TopNavBarHandle>;
}

export const StoreBar = ({ data, callbacks, ref }: StoreBarProps) => (
  <MainBar ref={ref} data={data} callbacks={callbacks}>
    <NotificationIcon
      onPress={callbacks.navigateToNotifications}
      notificationCount={data.inAppNotificationsLatestCount}
    />
  </MainBar>
);

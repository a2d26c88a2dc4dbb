import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    inAppNotificationsBundle: object;
  }
}

/** The school's messages inside the app. */
export const inAppNotificationBundle = () => stateBundle("inAppNotificationsBundle", {});

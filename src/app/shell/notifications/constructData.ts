import { toDate } from "@/core/utils";

type Selected<Name extends keyof StoreSelectors> = StoreSelectors[Name];

export interface InAppNotificationsInputs {
  inAppNotificationsFetchStatus: Selected<"selectInAppNotificationsFetchStatus">;
  inAppNotificationsData: Selected<"selectInAppNotificationsData">;
  inAppNotificationsError: Selected<"selectInAppNotificationsError">;
  inAppNotificationsPreviousVisit: Selected<"selectInAppNotificationsPreviousVisit">;
  sharedIsUserLoggedIn: boolean;
}

/**
 * Returns the ids of the messages that have arrived since the learner's last visit, or of all messages on the first
 * visit. The stored time of the last visit is in UTC.
 */
function newIds(
  { allIds, byIds }: InAppNotificationsInputs["inAppNotificationsData"],
  previousVisit: string | null,
) {
  const lastLook = previousVisit ? Date.parse(`${previousVisit.replace(" ", "T")}Z`) : 0;
  return allIds.filter((id) => {
    const { createdAt } = byIds[id];
    return createdAt !== null && toDate(createdAt).getTime() > lastLook;
  });
}

export const constructData = (inputs: InAppNotificationsInputs) => ({
  inAppNotificationsFetchStatus: inputs.inAppNotificationsFetchStatus,
  inAppNotificationsData: inputs.inAppNotificationsData,
  inAppNotificationsError: inputs.inAppNotificationsError,
  sharedIsUserLoggedIn: inputs.sharedIsUserLoggedIn,
  newIds: newIds(inputs.inAppNotificationsData, inputs.inAppNotificationsPreviousVisit),
});

type Remove = () => void;

/** What the push client knows of this device, for as long as the process lives. */
export interface NotificationData {
  /** Set as soon as an initialisation starts, so that there is never a second one beside it. */
  isInitCompleted: boolean;
  /** Null until the system has answered, which is no refusal. */
  hasNotificationPermissions: boolean | null;
  fcmToken: string | null;
  messageListener: Remove | null;
  notificationOpenedListener: Remove | null;
  displayEventListener: Remove | null;
  tokenRefreshListener: Remove | null;
  appStateListener: Remove | null;
}

export const notificationData: NotificationData = {
  isInitCompleted: false,
  hasNotificationPermissions: null,
  fcmToken: null,
  messageListener: null,
  notificationOpenedListener: null,
  displayEventListener: null,
  tokenRefreshListener: null,
  appStateListener: null,
};

/**
 * The token that the platform should know: null while notifications are not permitted. Undefined while it can't be
 * told, at the start or after a failure: then what is registered stays registered.
 */
export function currentDeviceToken(): string | null | undefined {
  const { hasNotificationPermissions, fcmToken } = notificationData;
  if (hasNotificationPermissions === false) return null;
  return hasNotificationPermissions && fcmToken ? fcmToken : undefined;
}

type Remove = () => void;

/** The state of the push client on this device. It is kept as long as the process runs. */
export interface NotificationData {
  /**
   * Despite its name, this is true as soon as the initialisation has started, so that it never runs twice at the same
   * time.
   */
  isInitCompleted: boolean;
  /** Null until the system has responded. Null doesn't mean that the permission was denied. */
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
 * The push token that should be registered on the server. Null if notifications are not permitted. Undefined if the
 * token is unknown, at the start or after an error. In this case, the registration on the server isn't changed.
 */
export function currentDeviceToken(): string | null | undefined {
  const { hasNotificationPermissions, fcmToken } = notificationData;
  if (hasNotificationPermissions === false) return null;
  return hasNotificationPermissions && fcmToken ? fcmToken : undefined;
}

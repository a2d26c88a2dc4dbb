/** The service that hosts a live lesson (its `provider`). */
export const liveProviders = Object.freeze({
  EXTERNAL_LIVE: 4,
  ZOOM_MEETING: 7,
  ZOOM_WEBINAR: 10,
} as const);

/** Commands that the app sends over the web socket, for example to join a virtual room or to send a message there. */
export const WEB_SOCKET_COMMANDS = Object.freeze({
  JOIN_ROOM: 1,
  LEAVE_ROOM: 2,
  SEND_MSG: 3,
  ONLINE_USER_COUNT: 4,
  ONLINE_USERS: 5,
  MSG_HISTORY: 6,
  UNREAD_MSG_COUNT: 7,
  ROOM_PARTICIPANTS: 8,
  DELETE_MSG: 9,
  MARK_MSG_READ: 10,
  HEART_BEAT: 11,
  HAND_RAISED: 100,
  MIC_MUTED: 101,
  MIC_UNMUTED: 102,
  ADMIN_MUTED_MIC: 103,
  ADMIN_MUTED_ALL: 104,
  ADMIN_UNMUTED_MIC: 105,
  ADMIN_UNMUTED_ALL_MIC: 106,
  HAND_LOWERED: 107,
} as const);

export const TAVORO_SOCKET_ROOM_TYPE = Object.freeze({
  LIVE_CLASS_CHAT: 1,
  ONE_TO_ONE_CHAT: 2,
  COMMUNITY: 3,
  INAPP_NOTIFICATION: 4,
  LIVE_PAYMENT_DASHBOARD: 5,
  WHATS_APP_INBOX: 6,
  CODE_LAB: 7,
} as const);

/** Events in a virtual room, which the server sends over the web socket on the "notification" channel. */
export const TAVORO_SOCKET_NOTIFICATIONS = Object.freeze({
  USER_JOINED: 1,
  USER_LEFT: 2,
  NEW_MESSAGE: 3,
  USER_DISCONNECTED: 4,
  MSG_DELETED: 9,
  HAND_RAISED: 100,
  MIC_MUTED: 101,
  MIC_UNMUTED: 102,
  ADMIN_MUTED_MIC: 103,
  ADMIN_MUTED_ALL: 104,
  ADMIN_UNMUTED_MIC: 105,
  ADMIN_UNMUTED_ALL_MIC: 106,
  HAND_LOWERED: 107,
} as const);

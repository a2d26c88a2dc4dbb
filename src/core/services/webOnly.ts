// Services of the web build. Screens that also run on the phone call these functions there, too, but they do nothing.
const ignore = (..._: unknown[]): undefined => undefined;

export const socketService = Object.freeze({
  getInstance: ignore,
  getSocket: ignore,
  handleSocketActions: ignore,
  clearSocket: ignore,
});

/** Returns information about the browser in web builds. */
export const detect = ignore;
export const sendReloadNotificationForOtherTabs = ignore;

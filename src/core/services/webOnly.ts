// Services of the web build. Shared screens also call them on the phone, where they do nothing.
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

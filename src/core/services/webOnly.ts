// Stand-ins for services that only exist in web builds. Screens that run both in web builds and in this app call these
// functions, which do nothing in this app.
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

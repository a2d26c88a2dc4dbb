// Stand-ins for services of the school's web classroom, a separate website that shares code with this app. In
// this app, they do nothing.
const ignore = (..._: unknown[]): undefined => undefined;

export const socketService = Object.freeze({
  getInstance: ignore,
  getSocket: ignore,
  handleSocketActions: ignore,
  clearSocket: ignore,
});

/** Returns information about the browser in the web classroom, and undefined in this app. */
export const detect = ignore;
export const sendReloadNotificationForOtherTabs = ignore;

// Stand-ins for services of the school's website, which shares code with this app. In this app, they do nothing.
const ignore = (..._: unknown[]): undefined => undefined;

export const socketService = Object.freeze({
  getInstance: ignore,
  getSocket: ignore,
  handleSocketActions: ignore,
  clearSocket: ignore,
});

/** On the school's website, this returns information about the browser. In this app, it returns undefined. */
export const detect = ignore;
export const sendReloadNotificationForOtherTabs = ignore;

// Services of the web build that shared screens call on the phone as well, where they do nothing.
const ignore = (..._: unknown[]): undefined => undefined;

export const socketService = Object.freeze({
  getInstance: ignore,
  getSocket: ignore,
  handleSocketActions: ignore,
  clearSocket: ignore,
});

/** Describes the browser, where there is one. */
export const detect = ignore;
export const sendReloadNotificationForOtherTabs = ignore;

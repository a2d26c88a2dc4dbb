/*
 * Requests that come before a presenter exists wait in a queue, which is handed over in order when
 * one is set. Later requests go straight to the presenter.
 */
import type { AlertRequest, Alerts } from "./contract";

export type { AlertButton, AlertOptions, AlertRequest } from "./contract";

let present: ((request: AlertRequest) => void) | undefined;
let waiting: AlertRequest[] = [];

export const alerts: Alerts = {
  alert: (title, text, buttons = [{ text: "OK" }], options = {}) => {
    const request = { ...options, title, text, buttons };
    if (present) present(request);
    else waiting.push(request);
  },
  setPresenter: (presenter) => {
    present = presenter;
    const early = waiting;
    waiting = [];
    early.forEach(presenter);
    return () => {
      // A presenter that was already replaced must not remove its successor.
      if (present === presenter) present = undefined;
    };
  },
};

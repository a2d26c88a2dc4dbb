type Listener = () => void;

/** Shows one toast in place of the one on screen, at the bottom unless told otherwise. */
export type ShowToast = (
  message: string,
  onShow?: Listener,
  onShown?: Listener,
  onHide?: Listener,
  onHidden?: Listener,
  position?: number,
) => unknown;

let present: ShowToast = (message) => console.log("No toast can be shown yet:", message);

/** The layer that draws toasts stands above this one and registers itself at the start. */
export const setToastPresenter = (presenter: ShowToast): void => {
  present = presenter;
};

export const showToast: ShowToast = (...toast) => present(...toast);

/** The call that screens use which also run on the web; the phone has one position and one look. */
export const Toast = ({ message = "" }: { message?: string; [other: string]: unknown }): void => {
  showToast(message);
};

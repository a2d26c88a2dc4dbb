export interface Size {
  width: number;
  height: number;
}

/** What the system's bars leave of the window. A keyboard takes nothing of it. */
export type UseWindowSize = () => Size;

export interface Device {
  isIos: boolean;
  isIpad: boolean;
  /** The system's release as it names itself, such as "7.1.2". */
  osRelease: string;
  getWindowSize(): Size;
  /** The whole screen, with the system's bars. */
  getScreenSize(): Size;
  /** An id of this installation; another one after the app was installed anew. */
  getUniqueId(): Promise<string>;
  createUuid(): string;
  /** Hides or shows the system's navigation bar. */
  setImmersive(isOn: boolean): void;
  setStatusBarHidden(isHidden: boolean): void;
  /** Light buttons in the system's navigation bar, or dark ones, where it has any. */
  setButtonsLight(isLight: boolean): void;
}

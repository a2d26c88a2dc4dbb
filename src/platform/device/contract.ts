export interface Size {
  width: number;
  height: number;
}

/** Size of the window without the system bars. An open keyboard doesn't change this size. */
export type UseWindowSize = () => Size;

export interface Device {
  isIos: boolean;
  isIpad: boolean;
  /** The version number that the system reports, such as "7.1.2". */
  osRelease: string;
  getWindowSize(): Size;
  /** Size of the whole screen, including the system bars. */
  getScreenSize(): Size;
  /** Identifies this installation of the app. The id may change when the app is reinstalled. */
  getUniqueId(): Promise<string>;
  createUuid(): string;
  /** Hides or shows the system's navigation bar. */
  setImmersive(isOn: boolean): void;
  setStatusBarHidden(isHidden: boolean): void;
  /** Sets the colour of the buttons in the system's navigation bar, if there is one. */
  setButtonsLight(isLight: boolean): void;
}

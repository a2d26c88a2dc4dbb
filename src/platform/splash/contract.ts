/** The picture that shows while the app starts: the school's, or in a browser the shapes of a first screen. */
export interface Splash {
  /** Keeps it until `hide`, called before anything is drawn. */
  keep(): void;
  hide(): void;
  /** Has the next start begin in the colours of the screens that it leads to. */
  prepareNext(ground: string, isDark: boolean): void;
}

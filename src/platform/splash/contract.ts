/** The splash screen. Phones show the school's picture, and browsers show a placeholder for the first screen. */
export interface Splash {
  /** Keeps the splash screen visible until `hide` is called. Must be called before the first render. */
  keep(): void;
  hide(): void;
  /** Stores the background colour and the colour mode for the splash screen of the next start. */
  prepareNext(ground: string, isDark: boolean): void;
}

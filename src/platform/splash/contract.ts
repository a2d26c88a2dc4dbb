/** The picture that the system shows while the app starts. */
export interface Splash {
  /** Keeps it until `hide`, called before anything is drawn. */
  keep(): void;
  hide(): void;
}

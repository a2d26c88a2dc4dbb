export interface Keys {
  /** Lets a keyboard press all that a finger can. Called once, before any view is drawn. */
  supplyPresses(): void;
}

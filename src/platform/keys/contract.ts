export interface Keys {
  /** Makes everything that can be pressed with a finger work with a keyboard. Called once, before the first render. */
  supplyPresses(): void;
}

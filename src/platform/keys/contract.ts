export interface Keys {
  /** Lets keyboard users press everything that can be tapped. Must be called once, before the first render. */
  supplyPresses(): void;
}

/** The hardware back key. */
export interface Back {
  /** The handler added last is asked first; true consumes the press. Returns the way to remove it. */
  subscribe(handler: () => boolean): () => void;
  exitApp(): void;
}

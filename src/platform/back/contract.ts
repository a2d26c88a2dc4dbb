/** The hardware back key. */
export interface Back {
  /** The handler that was added last is called first. A handler that returns true stops the others. */
  subscribe(handler: () => boolean): () => void;
  exitApp(): void;
}

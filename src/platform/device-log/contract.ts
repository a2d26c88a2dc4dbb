export interface LogAnswer {
  /** "success", or the kind of failure. */
  result: string;
  params?: { nativeLogs?: string };
}

export interface DeviceLog {
  /** Throws if the native module is missing. The log is passed to the listeners. */
  collect(request: { numOfLines: number }): void;
  /** Returns a function to unsubscribe. */
  listen(listener: (answer: LogAnswer) => void): () => void;
}

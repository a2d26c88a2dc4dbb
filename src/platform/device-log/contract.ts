export interface LogAnswer {
  /** "success", or the kind of failure. */
  result: string;
  params?: { nativeLogs?: string };
}

export interface DeviceLog {
  /** Starts to read the log, which is later passed to the listeners. Throws if the native module is missing. */
  collect(request: { numOfLines: number }): void;
  listen(listener: (answer: LogAnswer) => void): () => void;
}

export interface LogAnswer {
  /** "success", or how it went wrong. */
  result: string;
  params?: { nativeLogs?: string };
}

export interface DeviceLog {
  /** Throws where the phone's half is missing. The answer comes to whoever listens. */
  collect(request: { numOfLines: number }): void;
  /** Returns the way to unsubscribe. */
  listen(listener: (answer: LogAnswer) => void): () => void;
}

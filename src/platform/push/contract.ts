export interface PushMessage {
  /** The values that the sender has added to the message, if any. */
  data?: Record<string, string>;
}

type Listener = (message: PushMessage) => void;

export interface Push {
  isPermitted(): Promise<boolean>;
  /** Asks the learner for the permission. Resolves to whether notifications are allowed now. */
  requestPermission(): Promise<boolean>;
  getToken(): Promise<string | null>;
  /** Calls the listener for each message that arrives while the app is in the foreground. */
  onMessage(listener: Listener): () => void;
  /** Calls the listener when a press on a notification has brought the app back to the foreground. */
  onOpened(listener: Listener): () => void;
  onTokenRefresh(listener: (token: string) => void): () => void;
  /** The message of the notification whose press has started the app. */
  getInitialMessage(): Promise<PushMessage | null>;
  /**
   * Sets the handler for messages that arrive while the app is in the background or has no screen. The entry file must
   * call this before the first render.
   */
  setBackgroundHandler(handler: (message: PushMessage) => Promise<unknown>): void;
}

export interface PushMessage {
  /** A flat record; the sender may leave it out. */
  data?: Record<string, string>;
}

type Listener = (message: PushMessage) => void;

/** The push-messaging service. Each listener's call returns the way to remove it. */
export interface Push {
  isPermitted(): Promise<boolean>;
  /** Asks the learner; tells whether notifications are granted now. */
  requestPermission(): Promise<boolean>;
  getToken(): Promise<string | null>;
  /** A message that arrives while the app is in front. */
  onMessage(listener: Listener): () => void;
  /** A press on a notification that brought the app back to the front. */
  onOpened(listener: Listener): () => void;
  onTokenRefresh(listener: (token: string) => void): () => void;
  /** The press that started the app. */
  getInitialMessage(): Promise<PushMessage | null>;
  /** Runs without any screen; registered by the entry, before the app is drawn. */
  setBackgroundHandler(handler: (message: PushMessage) => Promise<unknown>): void;
}

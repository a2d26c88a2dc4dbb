export interface AlertButton {
  text?: string;
  onPress?: () => void;
  style?: "default" | "cancel" | "destructive";
}

export interface AlertOptions {
  /** Whether a press outside or the back key closes the alert. */
  cancelable?: boolean;
  onDismiss?: () => void;
}

export interface AlertRequest extends AlertOptions {
  title: string;
  text?: string;
  buttons: AlertButton[];
}

export interface Alerts {
  alert(title: string, text?: string, buttons?: AlertButton[], options?: AlertOptions): void;
  /**
   * Registers what draws alerts where the system has none of its own; alerts asked for earlier are handed
   * over at once. Returns the way to take the presenter back. On the phone it is never called.
   */
  setPresenter(presenter: (request: AlertRequest) => void): () => void;
}

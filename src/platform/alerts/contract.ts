export interface AlertButton {
  text?: string;
  onPress?: () => void;
  style?: "default" | "cancel" | "destructive";
}

export interface AlertOptions {
  /** Whether the learner can close the alert with the back key or by pressing outside it. */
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
   * Sets the function that renders alerts in browsers. Alerts that were requested earlier are passed to it
   * immediately. Does nothing on phones.
   */
  setPresenter(presenter: (request: AlertRequest) => void): () => void;
}

export interface Typing {
  /** Whether a text field has the focus. */
  isTyping: () => boolean;
  /** Scrolls the focused text field back into view after the size of its page has changed. */
  showField: () => void;
}

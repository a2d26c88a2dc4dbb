export interface Typing {
  /** Whether somebody is writing at this moment. */
  isTyping: () => boolean;
  /** Brings the field that is written in back into sight, after its page has got another size. */
  showField: () => void;
}

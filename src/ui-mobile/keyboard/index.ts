export { KeyboardFrame } from "./KeyboardFrame";
export { useKeyboardGap } from "./useKeyboardGap";

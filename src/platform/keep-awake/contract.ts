/** Keeps the screen on. Returns a function that lets the screen sleep again. */
export type KeepAwake = () => () => void;

/** Keeps the screen on. Returns the way to let it sleep again. */
export type KeepAwake = () => () => void;

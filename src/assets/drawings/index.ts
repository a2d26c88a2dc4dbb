/** All illustrations as SVG texts. They are in a chunk of their own, so that they don't delay the first screen. */
export * from "./scenes/actions";
export * from "./scenes/community";
export * from "./scenes/empty";
export * from "./scenes/errors";

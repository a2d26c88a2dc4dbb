/** All state drawings as SVG texts. A module of its own: it is loaded when a drawing is first needed. */
export * from "./scenes/actions";
export * from "./scenes/community";
export * from "./scenes/empty";
export * from "./scenes/errors";

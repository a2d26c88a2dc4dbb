/** All illustrations as SVG texts, in a chunk of their own that is loaded when an illustration is first needed. */
export * from "./scenes/actions";
export * from "./scenes/community";
export * from "./scenes/empty";
export * from "./scenes/errors";

import type { BuildValues } from "./contract";

/** The values of a school's file. An empty text counts as missing, so that readers can fall back with `??`. */
export const givenValues = (values: BuildValues): BuildValues =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => value !== ""));

import type { BuildValues } from "./contract";

/** Removes empty values of a school's file, so that readers can fall back with `??`. */
export const givenValues = (values: BuildValues): BuildValues =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => value !== ""));

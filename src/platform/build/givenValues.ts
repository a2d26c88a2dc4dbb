import type { BuildValues } from "./contract";

/** Removes the empty values from a school's build settings, so that code can use `??` to fall back to a default. */
export const givenValues = (values: BuildValues): BuildValues =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => value !== ""));

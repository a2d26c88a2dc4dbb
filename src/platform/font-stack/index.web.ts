/*
 * Lists fallback fonts after the family, so `Body` becomes `Body, system-ui, sans-serif`.
 */
import type { FontStack } from "./contract";

export const fontStack: FontStack = (family) => `${family}, system-ui, sans-serif`;

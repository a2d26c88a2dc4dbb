/*
 * Derives a CSS shadow: elevation 4 gives a 2px offset and 6px blur.
 */
import type { ElevationStyle } from "./contract";

export const elevationStyle: ElevationStyle = (elevation) => ({
  boxShadow: elevation ? `0 ${elevation / 2}px ${elevation * 1.5}px rgba(16, 20, 38, 0.2)` : "none",
});

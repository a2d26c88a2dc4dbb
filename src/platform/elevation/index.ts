/*
 * Passes the number through as React Native's own `elevation` style.
 */
import type { ElevationStyle } from "./contract";

export const elevationStyle: ElevationStyle = (elevation) => ({ elevation });

import { Dimensions } from "react-native";

const DESIGN_WIDTH = 350;
/** Screen width up to which sizes grow. Without this limit, everything would be twice as large in a desktop window. */
const WIDEST_SCALED = 480;

/**
 * Scales a size from the design to a screen of this width. With a `factor` of 0 the size stays the same, and with 1 it
 * grows in proportion to the width.
 */
export const scaleFor = (shortSide: number, size: number, factor = 0.5) =>
  size + size * (Math.min(shortSide, WIDEST_SCALED) / DESIGN_WIDTH - 1) * factor;

const { width, height } = Dimensions.get("window");
const shortSide = Math.min(width, height);

/** Scales a size from the design to this device. The result doesn't change when the window is resized. */
export const moderateScale = (size: number, factor?: number) => scaleFor(shortSide, size, factor);

import { Dimensions } from "react-native";

const DESIGN_WIDTH = 350;
/** Beyond this a screen shows more, not larger, things: a desktop window would double every size. */
const WIDEST_SCALED = 480;

/** A design size moved part of the way (`factor`) to the size it has on a screen this wide. */
export const scaleFor = (shortSide: number, size: number, factor = 0.5) =>
  size + size * (Math.min(shortSide, WIDEST_SCALED) / DESIGN_WIDTH - 1) * factor;

const { width, height } = Dimensions.get("window");
const shortSide = Math.min(width, height);

/** A design size for this device; it does not follow later changes of the window. */
export const moderateScale = (size: number, factor?: number) => scaleFor(shortSide, size, factor);

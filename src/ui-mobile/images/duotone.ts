import { parseColor } from "@/ui-mobile/theme";

// How much red, green and blue contribute to the perceived brightness of a colour.
const brightness = [0.2126, 0.7152, 0.0722];

/**
 * The rows of a colour matrix that renders an image in two colours: `light` for its bright parts and `dark` for its
 * dark parts. Each row computes one channel from red, green, blue, alpha and a constant.
 */
export function duotoneMatrix([light, dark]: readonly [string, string]): number[] {
  const [bright, dim] = [light, dark].map((color) => (parseColor(color) ?? [0, 0, 0]).slice(0, 3));
  const rows = dim.map((low, channel) => {
    const reach = (bright[channel] - low) / 255;
    return [...brightness.map((share) => share * reach), 0, low / 255];
  });
  return [...rows.flat(), 0, 0, 0, 1, 0];
}

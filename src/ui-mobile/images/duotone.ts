import { parseColor } from "@/ui-mobile/theme";

// How bright red, green and blue light look to the eye.
const brightness = [0.2126, 0.7152, 0.0722];

/**
 * Rows of a colour matrix that paints a picture in two tones: `light` where it is bright, `dark` where it is dark.
 * Each row makes one channel of the result from red, green, blue, opacity and a constant.
 */
export function duotoneMatrix([light, dark]: readonly [string, string]): number[] {
  const [bright, dim] = [light, dark].map((color) => (parseColor(color) ?? [0, 0, 0]).slice(0, 3));
  const rows = dim.map((low, channel) => {
    const reach = (bright[channel] - low) / 255;
    return [...brightness.map((share) => share * reach), 0, low / 255];
  });
  return [...rows.flat(), 0, 0, 0, 1, 0];
}

/**
 * Illustrations use this colour as a placeholder for the school's colour. The same value in lower case is an ordinary
 * blue, which isn't replaced.
 */
const BRAND_MARK = "#407BFF";

const COLOUR = /^(#[\da-f]{3,8}|[a-z]+|(rgb|hsl)a?\([\d\s.,%/-]+\))$/i;

/**
 * Inserts the school's colour into an illustration. If `colour` isn't a valid colour, the illustration stays unchanged,
 * because any other text could add code to the SVG.
 */
export function convertSvgPrimaryColorsToBrandColor(svg: string | null | undefined, colour: string): string {
  const text = svg ?? "";
  return COLOUR.test(colour) ? text.replaceAll(BRAND_MARK, () => colour) : text;
}

export function convertHexToRGBA(hex: string, alpha?: number | string): string {
  const parts = [1, 3, 5].map((start) => Number.parseInt(hex.slice(start, start + 2), 16)).join(", ");
  return Number(alpha) ? `rgba(${parts}, ${alpha})` : `rgb(${parts})`;
}

/** The one colour of a drawing that stands for the school's; written in lower case it is a plain blue. */
const BRAND_MARK = "#407BFF";

const COLOUR = /^(#[\da-f]{3,8}|[a-z]+|(rgb|hsl)a?\([\d\s.,%/-]+\))$/i;

/** Recolours a drawing. What does not read as a colour is never written into it: the drawing then stays as it is. */
export function convertSvgPrimaryColorsToBrandColor(svg: string | null | undefined, colour: string): string {
  const text = svg ?? "";
  return COLOUR.test(colour) ? text.replaceAll(BRAND_MARK, () => colour) : text;
}

export function convertHexToRGBA(hex: string, alpha?: number | string): string {
  const parts = [1, 3, 5].map((start) => Number.parseInt(hex.slice(start, start + 2), 16)).join(", ");
  return Number(alpha) ? `rgba(${parts}, ${alpha})` : `rgb(${parts})`;
}

export interface Picture {
  file: string;
  width: number;
  height: number;
  svg: string;
}

/** A picture of `width` by `height` pixels, drawn in its own coordinate system. */
export const picture = (
  file: string,
  [width, height]: number[],
  grid: number[],
  ...shapes: string[]
): Picture => ({
  file,
  width,
  height,
  svg: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${grid[0]} ${grid[1]}" width="${width}" height="${height}">${shapes.join("")}</svg>`,
});

export interface SvgPictureProps {
  /** An SVG document of known shapes only: whoever passes outside text on filters it first. */
  xml: string;
  width: number;
  height: number;
}

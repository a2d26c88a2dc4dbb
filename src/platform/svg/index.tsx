import { SvgXml } from "react-native-svg";
import type { SvgPictureProps } from "./contract";

export type { SvgPictureProps } from "./contract";

/** Draws an SVG text, fitted into a box. A text that cannot be read draws nothing. */
export const SvgPicture = (props: SvgPictureProps) => <SvgXml {...props} onError={() => undefined} />;

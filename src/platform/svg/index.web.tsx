import { Image } from "react-native";
import type { SvgPictureProps } from "./contract";

export type { SvgPictureProps } from "./contract";

/** As a picture the document runs no scripts and loads nothing. */
export const SvgPicture = ({ xml, width, height }: SvgPictureProps) => (
  <Image
    aria-hidden
    resizeMode="contain"
    source={{ uri: `data:image/svg+xml,${encodeURIComponent(xml)}` }}
    style={{ width, height }}
  />
);

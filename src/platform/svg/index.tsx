import { useId } from "react";
import { FeColorMatrix, Filter, Image, Svg, SvgUri, SvgXml } from "react-native-svg";
import { fitOf, type MatrixPictureProps, type SvgImageProps, type SvgPictureProps } from "./contract";

/** Renders an SVG string, scaled to fit a box. An invalid string renders nothing. */
export const SvgPicture = (props: SvgPictureProps) => <SvgXml {...props} onError={() => undefined} />;

/** Fills its parent with a picture whose colours are changed by a matrix. */
export function MatrixPicture({ source, matrix, resizeMode, onLoad }: MatrixPictureProps) {
  const filter = useId();
  return (
    <Svg width="100%" height="100%">
      <Filter id={filter}>
        <FeColorMatrix type="matrix" values={[...matrix]} />
      </Filter>
      <Image
        href={source}
        width="100%"
        height="100%"
        preserveAspectRatio={fitOf(resizeMode)}
        filter={`url(#${filter})`}
        onLoad={onLoad}
      />
    </Svg>
  );
}

/** Renders the SVG document at a URL, scaled to fit a box. */
export const SvgImage = ({ isCropped, ...props }: SvgImageProps) => (
  <SvgUri {...props} {...(isCropped && { preserveAspectRatio: fitOf("cover") })} />
);

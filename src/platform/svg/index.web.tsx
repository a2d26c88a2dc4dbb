import { Asset } from "expo-asset";
import { useId } from "react";
import { Image } from "react-native";
import type { MatrixPictureProps, SvgImageProps, SvgPictureProps } from "./contract";

/**
 * Renders an SVG string as an image, because browsers run no scripts in an image and load no other files for it.
 */
export const SvgPicture = ({ xml, width, height }: SvgPictureProps) => (
  <Image
    aria-hidden
    resizeMode="contain"
    source={{ uri: `data:image/svg+xml,${encodeURIComponent(xml)}` }}
    style={{ width, height }}
  />
);

const addressOf = (source: MatrixPictureProps["source"]): string | undefined => {
  const [first] = Array.isArray(source) ? source : [source];
  return typeof first === "number" ? Asset.fromModule(first).uri : first?.uri;
};

const whole = { position: "absolute", width: "100%", height: "100%" } as const;
const fits: Readonly<Record<string, "contain" | "fill">> = {
  contain: "contain",
  center: "contain",
  stretch: "fill",
};

/** Fills its parent with a picture whose colours are changed by a matrix. */
export function MatrixPicture({ source, matrix, resizeMode, onLoad }: MatrixPictureProps) {
  const filter = useId();
  return (
    <>
      <svg aria-hidden width="0" height="0" style={{ position: "absolute" }}>
        {/* Without this attribute, browsers apply the matrix in another colour space than phones. */}
        <filter id={filter} colorInterpolationFilters="sRGB">
          <feColorMatrix type="matrix" values={matrix.join(" ")} />
        </filter>
      </svg>
      {/* An `<img>` is used, because an `<image>` inside the `<svg>` above would never crop an SVG file. */}
      <img
        alt=""
        src={addressOf(source)}
        style={{ ...whole, objectFit: fits[resizeMode ?? ""] ?? "cover", filter: `url("#${filter}")` }}
        onLoad={onLoad}
      />
    </>
  );
}

export const SvgImage = ({ uri, width, height, isCropped, onError }: SvgImageProps) => (
  <Image
    aria-hidden
    resizeMode={isCropped ? "cover" : "contain"}
    source={{ uri }}
    style={{ width, height }}
    onError={onError}
  />
);

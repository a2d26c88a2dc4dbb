import { useEffect, useState } from "react";
import { Image, type ImageResizeMode } from "react-native";

/** The picture's own height; only asked for where it decides something. */
function useNaturalHeight(address: string | null | undefined): number {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    if (!address) return;
    let isCurrent = true;
    Image.getSize(
      address,
      (_, natural) => isCurrent && setHeight(natural),
      () => undefined,
    );
    return () => {
      isCurrent = false;
    };
  }, [address]);
  return height;
}

/**
 * How a picture fills its box, and the corners it then has. Callers who leave the mode empty see the whole picture,
 * unless it has the box's height anyway. A picture that leaves room around itself has no corners to round.
 */
export function useFit(
  address: string | null | undefined,
  mode: ImageResizeMode | "" | null,
  height: number,
  radius: number,
) {
  const naturalHeight = useNaturalHeight(mode ? undefined : address);
  const resizeMode = mode || (naturalHeight === height ? "cover" : "contain");
  return { resizeMode, borderRadius: resizeMode === "contain" ? 0 : radius };
}

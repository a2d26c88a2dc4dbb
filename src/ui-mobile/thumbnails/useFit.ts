import { useEffect, useState } from "react";
import { Image, type ImageResizeMode } from "react-native";

/** Returns the original height of the picture at this address. Without an address, no picture is loaded. */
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
 * Determines how a picture fills its box, and the border radius of the picture. If `mode` is empty, this depends on the
 * picture's original height: if it equals the height of the box, the picture fills the whole box. If it doesn't, the
 * whole picture is scaled to fit into the box, and its corners aren't rounded.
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

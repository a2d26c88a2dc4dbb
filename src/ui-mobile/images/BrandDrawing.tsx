import { useMemo } from "react";
import { useWindowDimensions, View } from "react-native";
import { type Drawing, useDrawing } from "@/assets";
import { SvgPicture } from "@/platform/svg";
import { useKittenTheme } from "@/ui-mobile/theme";
import { convertSvgPrimaryColorsToBrandColor } from "./colours";
import { safeSvg } from "./safeSvg";

interface BrandDrawingProps {
  svg: Drawing;
  width: number;
  height: number;
}

/** Window height below which there is no room for illustrations, for example on a phone in landscape. */
const LOW = 400;

/** An illustration in the school's colour. Its box already takes up its space while the SVG is loading. */
export function BrandDrawing({ svg, width, height }: BrandDrawingProps) {
  const isLow = useWindowDimensions().height < LOW;
  const colour = useKittenTheme()["color-primary-500"];
  const text = useDrawing(svg);
  const xml = useMemo(() => safeSvg(convertSvgPrimaryColorsToBrandColor(text, colour)), [text, colour]);
  if (isLow) return null;
  return (
    <View style={{ width, height }}>
      {xml ? <SvgPicture xml={xml} width={width} height={height} /> : null}
    </View>
  );
}

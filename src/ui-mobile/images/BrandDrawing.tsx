import { useMemo } from "react";
import { View } from "react-native";
import { SvgPicture } from "@/platform/svg";
import { useKittenTheme } from "@/ui-mobile/theme";
import { convertSvgPrimaryColorsToBrandColor } from "./colours";
import { safeSvg } from "./safeSvg";

interface BrandDrawingProps {
  svg: string;
  width: number;
  height: number;
}

/** A drawing in the school's colour, fitted into a box that keeps its place until the drawing is there. */
export function BrandDrawing({ svg, width, height }: BrandDrawingProps) {
  const colour = useKittenTheme()["color-primary-500"];
  const xml = useMemo(() => safeSvg(convertSvgPrimaryColorsToBrandColor(svg, colour)), [svg, colour]);
  return (
    <View style={{ width, height }}>
      {xml ? <SvgPicture xml={xml} width={width} height={height} /> : null}
    </View>
  );
}

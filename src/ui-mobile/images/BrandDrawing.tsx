import { useMemo } from "react";
import { View } from "react-native";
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

/** A drawing in the school's colour, fitted into a box that keeps its place until the drawing is there. */
export function BrandDrawing({ svg, width, height }: BrandDrawingProps) {
  const colour = useKittenTheme()["color-primary-500"];
  const text = useDrawing(svg);
  const xml = useMemo(() => safeSvg(convertSvgPrimaryColorsToBrandColor(text, colour)), [text, colour]);
  return (
    <View style={{ width, height }}>
      {xml ? <SvgPicture xml={xml} width={width} height={height} /> : null}
    </View>
  );
}

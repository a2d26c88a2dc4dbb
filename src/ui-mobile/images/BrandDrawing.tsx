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

/** A phone on its side has no room for a drawing beside what it illustrates. */
const LOW = 400;

/** A drawing in the school's colour, fitted into a box that keeps its place until the drawing is there. */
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

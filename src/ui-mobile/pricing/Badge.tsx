import { type ReactElement, useState } from "react";
import { type ColorValue, Pressable, View } from "react-native";
import { slopFor } from "@/ui-mobile/press";
import { Text, type TextProps } from "@/ui-mobile/text";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";
import { Tooltip, type TooltipProps } from "./Tooltip";

/** Minimum height and width of a badge. The numbers are indexes in the theme's `sizes`, not lengths. */
const badgeSizes = {
  tiny: { height: 3, width: 3 },
  small: { height: 4, width: 4 },
  medium: { height: 5, width: 5 },
  large: { height: 6, width: 6 },
  giant: { height: 11, width: 11 },
};

const radii = { circle: 50, square: 1, rounded: 2 };

interface BoxProps {
  value?: string | number;
  color?: TextProps["status"];
  category?: TextProps["category"];
  /** Colour of the text. By default, it results from the status in `color`. */
  textColor?: ColorValue;
  size?: keyof typeof badgeSizes;
  shape?: keyof typeof radii | (string & {});
  bgColor?: ColorValue;
  isOutlineBadge?: boolean;
  borderColor?: ColorValue;
  /**
   * The following three values override `size` and `shape`. They are indexes in the theme's `sizes` and `radii`, not
   * lengths.
   */
  itemHeight?: number;
  itemWidth?: number;
  itemRadius?: number;
}

export interface BadgeProps
  extends BoxProps,
    Pick<TooltipProps, "placement" | "backdropStyle" | "accessoryLeft" | "accessoryRight"> {
  /** Whether a press on the badge opens a tooltip with the text `tooltipValue`. */
  showToolTip?: boolean;
  tooltipValue?: string;
}

function useFrame({ isOutlineBadge, bgColor, borderColor }: BoxProps) {
  const colors = useKittenTheme();
  return isOutlineBadge
    ? ({
        borderWidth: 1,
        borderColor: borderColor ?? colors["color-basic-500"],
        borderStyle: "solid",
      } as const)
    : { borderWidth: 0, backgroundColor: bgColor ?? colors["color-basic-transparent-200"] };
}

function Box(props: BoxProps) {
  const { value, color = "basic", category = "p1", textColor, size = "medium", shape = "circle" } = props;
  const { height, width } = badgeSizes[size] ?? badgeSizes.medium;
  const radius = Object.hasOwn(radii, shape) ? radii[shape as keyof typeof radii] : radii.circle;
  const { sx } = useTheme();
  const box = sx({
    padding: 1,
    minHeight: props.itemHeight || height,
    minWidth: props.itemWidth || width,
    borderRadius: props.itemRadius || radius,
    alignItems: "center",
    justifyContent: "center",
    ...useFrame(props),
  });
  return (
    <View style={box}>
      <Text category={category} status={color} style={textColor ? { color: textColor } : undefined}>
        {value}
      </Text>
    </View>
  );
}

function WithNote({ box, note }: { box: ReactElement; note: Omit<TooltipProps, "anchor"> }) {
  const [isOpen, setOpen] = useState(false);
  const anchor = (
    <Pressable role="button" hitSlop={slopFor(24)} onPress={() => setOpen(true)}>
      {box}
    </Pressable>
  );
  return <Tooltip {...note} anchor={anchor} visible={isOpen} onBackdropPress={() => setOpen(false)} />;
}

/** A small box with a count, a time or a discount. */
export function Badge(props: BadgeProps) {
  const {
    showToolTip,
    tooltipValue = "",
    placement,
    backdropStyle,
    accessoryLeft,
    accessoryRight,
    ...box
  } = props;
  if (!showToolTip) return <Box {...box} />;
  const note = { placement, backdropStyle, accessoryLeft, accessoryRight, children: tooltipValue };
  return <WithNote box={<Box {...box} />} note={note} />;
}

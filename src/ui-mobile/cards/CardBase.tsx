import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { Card } from "@/ui-mobile/text";
import { isIosDevice, type SxStyle, useKittenTheme, useTavoroCtx, useTheme } from "@/ui-mobile/theme";
import { cardLook } from "./cardLook";

export interface CardBaseProps {
  children?: ReactNode;
  onPress?: () => unknown;
  disabled?: boolean;
  appearance?: "elevated" | "outline" | "filled" | "none" | (string & {});
  /** Style of the card's body. Lengths are in points. */
  style?: StyleProp<ViewStyle>;
  /**
   * Style of the frame around the body. A length can be a step or a name of the theme's scales, for example
   * `margin: 4` or `margin: "layout"`.
   */
  containerStyle?: SxStyle;
}

/** The frame that all cards of the app share. */
export function CardBase(props: CardBaseProps) {
  const { children, onPress, disabled = false, appearance, style, containerStyle } = props;
  const { theme, sx } = useTheme();
  const colors = useKittenTheme();
  const isDark = Boolean(useTavoroCtx().isDarkMode);
  const { card } = theme;
  const look = cardLook(appearance ?? card.appearance, { isDark, isIos: isIosDevice });
  const frame = sx({
    // Android renders no shadow for a view without a background colour.
    ...(look.hasShadow && { ...card.dropShadow, backgroundColor: colors["background-basic-color-1"] }),
    overflow: look.isElevated ? "hidden" : "visible",
    borderRadius: isIosDevice ? 0 : card.borderRadius,
    shadowColor: colors["color-basic-600"],
    ...containerStyle,
  });
  const body = sx({
    padding: 3,
    borderRadius: card.borderRadius,
    backgroundColor: colors["background-basic-color-1"],
  });
  return (
    <View style={frame}>
      <Card appearance={look.cardAppearance} disabled={disabled} onPress={onPress} style={[body, style]}>
        {children}
      </Card>
    </View>
  );
}

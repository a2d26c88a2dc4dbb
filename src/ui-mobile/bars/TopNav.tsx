/*
 * Wraps the navigation bar with defaults for its subtitle and appearance and passes the other
 * props on. The outer view clips its content, and its bottom padding leaves a strip in which the
 * optional shadow can be seen.
 */
import { View } from "react-native";
import { TopNavigation, type TopNavigationProps } from "@/ui-mobile/controls";
import { isAndroidDevice, useTheme } from "@/ui-mobile/theme";

export interface TopNavProps
  extends Pick<TopNavigationProps, "title" | "subtitle" | "alignment" | "appearance" | "style"> {
  /**
   * Declared here as optional, whatever `TopNavigationProps` demands.
   */
  accessoryLeft?: TopNavigationProps["accessoryLeft"];
  accessoryRight?: TopNavigationProps["accessoryRight"];
  /** Shows a shadow below the bar (Android only). */
  bottomShadow?: boolean;
}

/** The simple top bar of dialogs and secondary screens. */
export function TopNav({ subtitle = "", appearance, style, bottomShadow, ...rest }: TopNavProps) {
  const { theme, sx } = useTheme();
  // If this is false or undefined, React Native skips it in the style array.
  const shadow = bottomShadow && isAndroidDevice && sx(theme.depths.smallComponent);
  return (
    <View style={[{ overflow: "hidden" }, sx({ paddingBottom: 1 })]}>
      <TopNavigation
        {...rest}
        subtitle={subtitle}
        appearance={appearance || "default"}
        style={[style, shadow]}
      />
    </View>
  );
}

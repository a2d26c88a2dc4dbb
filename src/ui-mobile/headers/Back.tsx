/*
 * Draws an icon button that lies over the top left corner of its parent and passes the press event
 * to the caller. It doesn't navigate itself: without `backHandler`, a press does nothing but show
 * its feedback.
 */
import { type GestureResponderEvent, Pressable, StyleSheet } from "react-native";
import { type IconName, iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { Icon } from "@/ui-mobile/icons";
import { feedbackOf } from "@/ui-mobile/press";
import { useTheme } from "@/ui-mobile/theme";

export interface BackProps {
  backHandler?: (event: GestureResponderEvent) => unknown;
  iconName?: IconName;
}

/** A back button in the corner, for screens without a top bar. */
export function Back({ backHandler, iconName = iconConstants.left }: BackProps) {
  const { t } = useTranslation("common");
  const { sx, theme } = useTheme();
  return (
    <Pressable
      role="button"
      accessibilityLabel={t("goBack")}
      onPress={(event) => backHandler?.(event)}
      style={(state) => [styles.corner, sx({ padding: 5 }), feedbackOf(state)]}
    >
      <Icon
        name={iconName}
        style={{ height: theme.fontSizes[5], ...sx({ paddingHorizontal: 1, paddingTop: 1 }) }}
      />
    </Pressable>
  );
}

/**
 * The absolute position takes the button out of the layout, so it doesn't push the screen's
 * content down.
 */
const styles = StyleSheet.create({ corner: { position: "absolute", top: 0, left: 0 } });

/*
 * Draws a bell button, with a badge over its corner while there are unread notifications. Screen
 * readers get the count from the button's label, so the badge is hidden from them.
 */
import { StyleSheet, Text, View } from "react-native";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { TopNavigationAction } from "@/ui-mobile/controls";
import { Icon } from "@/ui-mobile/icons";
import { useKittenTheme } from "@/ui-mobile/theme";

export interface NotificationIconProps {
  onPress: () => unknown;
  /** Number of unread notifications. */
  notificationCount: number;
}

export function NotificationIcon({ onPress, notificationCount }: NotificationIconProps) {
  const colors = useKittenTheme();
  const { t } = useTranslation("common");
  // A count of 3 follows the translated word after a space. With 0 no number follows, and `trim`
  // removes the space left by `join`.
  const label = [t("notifications"), notificationCount || ""].join(" ").trim();
  return (
    <View>
      <TopNavigationAction
        accessibilityLabel={label}
        icon={(offered) => <Icon name={iconConstants.bell} {...offered} />}
        onPress={() => onPress()}
      />
      {notificationCount ? (
        <View aria-hidden style={[styles.badge, { backgroundColor: colors["fill-danger-color"] }]}>
          <Text allowFontScaling={false} style={[styles.count, { color: colors["label-danger-color"] }]}>
            {notificationCount}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

/**
 * The badge ignores touches, so a press on it reaches the button below. The count isn't scaled
 * with the system's font size, because the circle around it has a fixed size.
 */
const styles = StyleSheet.create({
  badge: {
    position: "absolute",
    top: 4,
    right: 4,
    width: 16,
    height: 16,
    borderRadius: 8,
    alignItems: "center",
    justifyContent: "center",
    pointerEvents: "none",
  },
  count: { fontSize: 10, textAlign: "center" },
});

/*
 * Builds a top bar from `TopNav`, with the back button and an optional text on the left and the
 * caller's own content on the right. The icon also decides what a screen reader says, and the
 * shadow also decides the background. Navigation is left to `backClicked`.
 */
import { type GestureResponderEvent, StyleSheet, View } from "react-native";
import { type IconName, iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { TopNav, type TopNavProps } from "@/ui-mobile/bars";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";
import { HeaderAction } from "./HeaderAction";

export interface GeneralNavProps extends Pick<TopNavProps, "accessoryRight"> {
  title?: string;
  /**
   * Called only by the icon. A press on `backTitle` doesn't go back, because that text has no
   * handler.
   */
  backClicked?: (event: GestureResponderEvent) => unknown;
  /** Text beside the back icon. */
  backTitle?: string;
  iconName?: IconName;
  hasBottomShadow?: boolean;
}

/** A top bar with a centred title and a back button. */
export function GeneralNav(props: GeneralNavProps) {
  const { title, backClicked, backTitle, hasBottomShadow = false, accessoryRight } = props;
  // Replaces only a missing icon name, so the label below matches the icon that is drawn.
  const { iconName = iconConstants.arrowLeft } = props;
  const { t } = useTranslation("common");
  const { sx } = useTheme();
  const ground = useKittenTheme()["background-basic-color-4"];
  // With the close icon, the button is announced as closing. With another icon, it is announced as
  // going back.
  const label = iconName === iconConstants.close ? t("close") : t("goBack");
  return (
    <TopNav
      title={title}
      alignment="center"
      bottomShadow={hasBottomShadow}
      accessoryRight={accessoryRight}
      // The shadow needs a background colour. Without a shadow, the page's background is visible.
      style={{ backgroundColor: hasBottomShadow ? ground : "transparent" }}
      accessoryLeft={
        <View style={styles.row}>
          <HeaderAction iconName={iconName} label={label} onPress={backClicked} />
          {backTitle ? (
            <Text category="p2" numberOfLines={1} style={sx({ marginTop: 1, marginRight: 3 })}>
              {backTitle}
            </Text>
          ) : null}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({ row: { flexDirection: "row", alignItems: "center" } });

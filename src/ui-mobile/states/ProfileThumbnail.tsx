/*
 * Draws a round picture or, without a usable address, a navigation action with a person icon. Both
 * branches get the same label and press handler from `press`, so either of them is found and
 * pressed in the same way. The caller's `style` comes last and can override the margins and the
 * centring.
 */
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { TopNavigationAction } from "@/ui-mobile/controls";
import { Icon } from "@/ui-mobile/icons";
import { Avatar } from "@/ui-mobile/images";
import { feedbackOf, slopFor } from "@/ui-mobile/press";
import { useTheme } from "@/ui-mobile/theme";

export interface ProfileThumbnailProps {
  imgUrl?: string | null;
  /**
   * Takes entry 5 of the theme's sizes in place of 4. The icon branch doesn't use this size.
   */
  bigImg?: boolean;
  onThumbnailPress?: () => unknown;
  style?: StyleProp<ViewStyle>;
}

/** The learner's picture in a header, or a person icon if there is no picture. */
export function ProfileThumbnail({ imgUrl, bigImg, onThumbnailPress, style }: ProfileThumbnailProps) {
  const { t } = useTranslation("common");
  const { sx, theme } = useTheme();
  const size = theme.sizes[bigImg ? 5 : 4];
  const box = { width: size, height: size };
  const press = { accessibilityLabel: t("profile"), onPress: () => onThumbnailPress?.() };
  // An address without a host means that the learner has no picture yet.
  const hasPicture = imgUrl ? imgUrl.indexOf("/") > 0 : false;
  return (
    <View style={[styles.centred, sx({ borderRadius: 8, marginHorizontal: 3 }), style]}>
      {hasPicture ? (
        <Pressable role="button" hitSlop={slopFor(size)} {...press} style={feedbackOf}>
          <Avatar source={{ uri: imgUrl ?? undefined }} style={[box, styles.circle]} />
        </Pressable>
      ) : (
        <TopNavigationAction
          {...press}
          icon={(offered) => <Icon name={iconConstants.person} {...offered} />}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: "center", justifyContent: "center" },
  circle: { borderRadius: 50 },
});

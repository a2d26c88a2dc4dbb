/*
 * Renders one button per post type in a horizontal strip, either as pills or as circles.
 * `PostTypesList` first drops the promo types unless they are wanted, then hands the remaining
 * list and all other props to one of the two looks. Both looks report presses through the same
 * `onPress`, with the post type's id and content type or with the fixed QR code object. The QR
 * code button depends on the filtered list, so it disappears together with the last post type.
 */
import { useMemo } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { type IconName, iconConstants, iconNamed } from "@/assets";
import { PostContentTypes } from "@/core/enums";
import { useTranslation } from "@/i18n";
import { StatusIcon } from "@/ui-mobile/icons";
import { getPostTypeItemRenderer } from "@/ui-mobile/lesson-icons";
import { feedbackOf } from "@/ui-mobile/press";
import { Text } from "@/ui-mobile/text";
import { TStyleVariant, useKittenTheme, useTavoroCtx, useTheme } from "@/ui-mobile/theme";
import type { NewsfeedPostType } from "../../models/posts";
import type { PressedPostType } from "../callbacks/useWidgetCallbacks";
import { ThumbnailCard } from "../cards/ThumbnailCard";
import { Strip } from "./Strip";

export interface PostTypesListProps {
  newsfeedPostsTypes: readonly NewsfeedPostType[];
  showPromoIconsInPostTypes?: boolean;
  /**
   * Has an effect only if at least one post type is left after the promo types are removed.
   */
  isQrScannerEnabled?: boolean;
  /** With "pills", the post types are rendered as pills. With any other value, they are rendered as circles. */
  styleVariant?: string;
  disabled?: boolean;
  /**
   * Receives `{ id, contentType }` for a post type and `{ navigateToQrcode: true }` for the QR
   * code button, so a handler must accept a press without an id.
   */
  onPress?: (pressed: PressedPostType) => unknown;
}

interface PillProps {
  icon?: IconName;
  title: string;
  disabled?: boolean;
  onPress: () => unknown;
}

function Pill({ icon, title, disabled, onPress }: PillProps) {
  const { sx } = useTheme();
  const colors = useKittenTheme();
  // The ground is read from the theme's palette on each render, so a switch between dark and light
  // mode recolours the pill.
  const ground = colors[useTavoroCtx().isDarkMode ? "color-basic-800" : "color-basic-400"];
  return (
    <Pressable
      role="button"
      disabled={disabled}
      onPress={() => onPress()}
      style={(state) => [
        styles.pill,
        sx({ paddingHorizontal: 3, paddingVertical: 2 }),
        { backgroundColor: ground },
        feedbackOf(state),
      ]}
    >
      {icon ? <StatusIcon name={icon} style={sx({ height: 3 })} /> : null}
      <Text category="s2">{title}</Text>
    </Pressable>
  );
}

const scan = { navigateToQrcode: true };

function Pills({ newsfeedPostsTypes: kinds, isQrScannerEnabled, disabled, onPress }: PostTypesListProps) {
  const { t } = useTranslation("newsfeed");
  // Comparing the length with 0 keeps a bare number out of the JSX below. React Native can't
  // render a 0 outside a text element, whereas it skips `false` and `undefined`.
  const first = isQrScannerEnabled && kinds.length > 0;
  return (
    <Strip>
      {first && <Pill icon="qrCode" title={t("qrCode")} onPress={() => onPress?.(scan)} />}
      {kinds.map(({ id, typeName, iconName, contentType }) => (
        <Pill
          key={id}
          icon={iconNamed(iconName)}
          title={typeName}
          disabled={disabled}
          onPress={() => onPress?.({ id, contentType })}
        />
      ))}
    </Strip>
  );
}

function Circles(props: PostTypesListProps) {
  const { newsfeedPostsTypes: kinds, isQrScannerEnabled, styleVariant, disabled, onPress } = props;
  const { t } = useTranslation("newsfeed");
  const colors = useKittenTheme();
  const plain = colors["color-info-200"];
  // Gives the two colours of a circle's ground. In the `TESSIL_QUARN` variant both are the same,
  // so all circles look alike. Otherwise they depend on the content type, which is undefined for
  // the QR code button.
  const groundOf = (contentType?: string) =>
    styleVariant === TStyleVariant.TESSIL_QUARN
      ? ([plain, plain] as const)
      : getPostTypeItemRenderer(contentType, colors).bgColor;
  return (
    <Strip>
      {isQrScannerEnabled && kinds.length > 0 && (
        <ThumbnailCard
          title={t("qrCode")}
          iconName={iconConstants.grid}
          shape="Circle"
          bgColor={groundOf()}
          disabled={disabled}
          onHandleThumbnail={() => onPress?.(scan)}
        />
      )}
      {kinds.map(({ id, typeName, iconName, contentType }) => (
        <ThumbnailCard
          key={id}
          title={typeName}
          iconName={iconName}
          shape="Circle"
          bgColor={groundOf(contentType)}
          onHandleThumbnail={() => onPress?.({ id, contentType })}
        />
      ))}
    </Strip>
  );
}

/** Buttons for the types of posts. If the QR code scanner is enabled, its button comes first. */
export function PostTypesList({ newsfeedPostsTypes: all, ...props }: PostTypesListProps) {
  const { showPromoIconsInPostTypes, styleVariant = "" } = props;
  // Without promo icons, a list of one promo type and two others shrinks to two, and a list of
  // promo types alone becomes empty. With promo icons, the given array is passed on unchanged.
  const kinds = useMemo(
    () =>
      showPromoIconsInPostTypes
        ? all
        : all.filter(({ contentType }) => contentType !== PostContentTypes.PROMO),
    [all, showPromoIconsInPostTypes],
  );
  // Both looks are components defined at module level, so their identity is stable and React
  // remounts the buttons only when the variant switches between them.
  const Look = styleVariant === "pills" ? Pills : Circles;
  return (
    <View>
      <Look {...props} styleVariant={styleVariant} newsfeedPostsTypes={kinds} />
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { flexDirection: "row", alignItems: "center", gap: 8, borderRadius: 4 },
});

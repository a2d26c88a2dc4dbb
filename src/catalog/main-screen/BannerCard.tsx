/*
 * Renders a message with optional buttons in one of two layouts, which `variant` selects. The bar
 * shows its text, one button and a cross in a single row. The notice can have an icon and two
 * buttons, and shrinks to one row if the caller turns the extras off. Colours come from the theme
 * unless the caller passes its own.
 */
import { type ColorValue, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { type IconName, iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { Icon } from "@/ui-mobile/icons";
import { Divider } from "@/ui-mobile/loading";
import { feedbackOf, slopFor } from "@/ui-mobile/press";
import { bannerThumbnail } from "@/ui-mobile/sizes";
import { Button, Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";

/**
 * Which props have an effect depends on `variant`: the bar reads only `text`, `buttonOneText`,
 * `buttonOneAction`, `onClose` and `style`.
 */
export interface BannerCardProps {
  text?: string;
  /**
   * "listViewBanner" is a notice inside a list, and "gridViewBanner" is a bar above the content. Nothing is rendered
   * for other values.
   */
  variant?: "listViewBanner" | "gridViewBanner" | (string & {});
  /**
   * True by default, but an icon also needs `iconName`.
   */
  showIcon?: boolean;
  iconName?: IconName;
  iconBackgroundColor?: ColorValue;
  iconColor?: ColorValue;
  /**
   * Wins over `showTwoLine` if both are set.
   */
  showSingleLine?: boolean;
  showTwoLine?: boolean;
  showButtonOne?: boolean;
  showButtonTwo?: boolean;
  /** The text of the first button. Without it, the button isn't rendered. */
  buttonOneText?: string;
  buttonTwoText?: string;
  /**
   * The bar leaves its button out without this action, whereas a notice shows the button as soon
   * as it has a text.
   */
  buttonOneAction?: () => unknown;
  buttonTwoAction?: () => unknown;
  /** Closes the banner. Only a "gridViewBanner" can be closed. */
  onClose?: () => unknown;
  style?: StyleProp<ViewStyle>;
}

const Action = ({ text, onPress }: { text: string; onPress?: () => unknown }) => (
  <Button appearance="ghost" size="medium" text={text.toUpperCase()} onPress={onPress} />
);

/**
 * The wrapper around `onPress` keeps the press event from reaching the caller's `onClose`. The
 * cross is small, so `hitSlop` extends the area that reacts to touches.
 */
function Close({ onPress }: { onPress: () => unknown }) {
  const { t } = useTranslation("common");
  const tintColor = useKittenTheme()["text-basic-color"];
  return (
    <Pressable
      role="button"
      accessibilityLabel={t("close")}
      hitSlop={slopFor(CROSS)}
      style={feedbackOf}
      onPress={() => onPress()}
    >
      <Icon name={iconConstants.close} style={{ width: CROSS, height: CROSS, tintColor }} />
    </Pressable>
  );
}

/**
 * `style` comes last, so a caller can override the theme's background.
 */
function Bar({ text, buttonOneText, buttonOneAction, onClose, style }: BannerCardProps) {
  const backgroundColor = useKittenTheme()["background-basic-color-3"];
  return (
    <View style={[styles.bar, { backgroundColor }, style]}>
      <Text category="p1" style={styles.words}>
        {text}
      </Text>
      {buttonOneText && buttonOneAction ? (
        <Button text={buttonOneText} style={styles.rounded} onPress={buttonOneAction} />
      ) : null}
      {onClose && <Close onPress={onClose} />}
    </View>
  );
}

function RoundIcon({ name, color, ground }: { name: IconName; color?: ColorValue; ground?: ColorValue }) {
  const usual = useKittenTheme()["background-basic-color-4"];
  const { THUMBNAIL_SIZE: width, ICON_SIZE: size } = bannerThumbnail;
  // A radius of half the width turns the square into a circle.
  const circle = { width, height: width, borderRadius: width / 2, backgroundColor: ground ?? usual };
  return (
    <View style={[styles.centred, circle]}>
      <Icon name={name} style={{ width: size, height: size, tintColor: color }} />
    </View>
  );
}

function Notice(props: BannerCardProps) {
  const { text, showIcon = true, iconName, showSingleLine, showTwoLine, style } = props;
  const { showButtonOne = true, buttonOneText, showButtonTwo = true, buttonTwoText } = props;
  const first = showButtonOne && buttonOneText && (
    <Action text={buttonOneText} onPress={props.buttonOneAction} />
  );
  // The one-row form needs `showIcon` and `showButtonTwo` to be explicitly false, because both
  // default to true. A second button's text also rules it out, even if that button is hidden. This
  // form has no divider.
  if (!showTwoLine && !showButtonTwo && !buttonTwoText && !showIcon)
    return (
      <View style={[styles.row, style]}>
        <Text category="c1" numberOfLines={1} style={styles.words}>
          {text}
        </Text>
        {first}
      </View>
    );
  // Undefined means no limit, so without either flag the text wraps onto as many lines as it
  // needs.
  const lines = showTwoLine ? 2 : undefined;
  return (
    <View style={style}>
      <View style={styles.row}>
        {showIcon && iconName ? (
          <RoundIcon name={iconName} color={props.iconColor} ground={props.iconBackgroundColor} />
        ) : null}
        <Text category="c1" numberOfLines={showSingleLine ? 1 : lines} style={styles.words}>
          {text}
        </Text>
      </View>
      <View style={styles.actions}>
        {first}
        {showButtonTwo && buttonTwoText ? (
          <Action text={buttonTwoText} onPress={props.buttonTwoAction} />
        ) : null}
      </View>
      <Divider variant="full-bleed" style={styles.line} />
    </View>
  );
}

/** A message with buttons, either inside a list or above a screen's content. */
export function BannerCard(props: BannerCardProps) {
  // The default only replaces undefined. Any other unknown value falls through to null below.
  const { variant = "listViewBanner" } = props;
  if (variant === "gridViewBanner") return <Bar {...props} />;
  return variant === "listViewBanner" ? <Notice {...props} /> : null;
}

/**
 * Width and height of the cross. The components read this constant and `styles` only while
 * rendering, after the module has loaded, so both can stand below them.
 */
const CROSS = 16;

/**
 * `words` takes the space that is left in a row, which pushes buttons to the edge and lets long
 * texts wrap instead of overflowing.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 16,
    padding: 16,
    zIndex: 1,
  },
  rounded: { borderRadius: 4 },
  row: { flexDirection: "row", alignItems: "center", gap: 12, paddingHorizontal: 16 },
  words: { flex: 1 },
  centred: { alignItems: "center", justifyContent: "center" },
  actions: { flexDirection: "row", justifyContent: "flex-end" },
  line: { marginHorizontal: 16 },
});

/*
 * Draws a bar of fixed height with a back button and a text on the left, a text in the middle, and
 * a spinner, a pressable text or nothing on the right. The two sides get equal widths whatever
 * they contain, so the middle text doesn't move when the right side changes. `transparant`
 * switches position, border and text colours together.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { IconButton } from "@/ui-mobile/icons";
import { Spinner } from "@/ui-mobile/loading";
import { topNavBar } from "@/ui-mobile/sizes";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";

export interface CourseDetailsHeaderProps {
  leftOnPress?: () => unknown;
  leftText?: string;
  centerText?: string;
  rightText?: string;
  /**
   * Receives the `currentUserName` and `reviewId` that were given to the header, not values from
   * the press event.
   */
  rightOnPress?: (currentUserName: string, reviewId: number) => unknown;
  currentUserName?: string;
  reviewId?: number;
  /**
   * The spinner takes the place of the right text, which can't be pressed while it shows.
   */
  loading?: boolean;
  /** Whether the header lies over the product's picture. If not, it is above the picture and has a line below it. */
  transparant?: boolean;
}

/** A top bar with texts on the left, in the middle and on the right. */
export function CourseDetailsHeader(props: CourseDetailsHeaderProps) {
  // The defaults ensure that `rightOnPress` gets a string and a number even if the caller omits
  // both.
  const { rightText, currentUserName = "", reviewId = 0, transparant } = props;
  const { t } = useTranslation("common");
  const borderColor = useKittenTheme()["border-basic-color-3"];
  const status = transparant ? "control" : "basic";
  return (
    <View style={[styles.bar, transparant ? styles.over : { borderColor, borderBottomWidth: 1 }]}>
      <View style={[styles.side, styles.row]}>
        <IconButton
          name={iconConstants.arrowLeft}
          size="small"
          appearance="ghost"
          status={status}
          accessibilityLabel={t("goBack")}
          onPress={() => props.leftOnPress?.()}
        />
        <Text status={status} numberOfLines={1} style={styles.words}>
          {props.leftText ?? ""}
        </Text>
      </View>
      <Text status={status} numberOfLines={1} style={styles.words}>
        {props.centerText ?? ""}
      </Text>
      <View style={[styles.side, styles.end]}>
        {props.loading ? (
          <Spinner size="small" />
        ) : rightText ? (
          <Pressable
            role="button"
            hitSlop={12}
            onPress={() => props.rightOnPress?.(currentUserName, reviewId)}
          >
            <Text status={status}>{rightText}</Text>
          </Pressable>
        ) : null}
      </View>
    </View>
  );
}

/**
 * `over` takes the bar out of the layout, so the picture starts at the same top edge. Its `zIndex`
 * keeps the bar above siblings that are drawn after it. `words` lets long texts shrink to one cut
 * line.
 */
const styles = StyleSheet.create({
  bar: { height: topNavBar.HEIGHT, flexDirection: "row", alignItems: "center", paddingRight: 16 },
  over: { position: "absolute", top: 0, left: 0, right: 0, zIndex: 1 },
  row: { flexDirection: "row", alignItems: "center" },
  side: { flex: 1 },
  end: { alignItems: "flex-end" },
  words: { flexShrink: 1 },
});

/*
 * Lays out a picture, a title, an optional subtitle and an optional row of actions in a
 * fixed-width card. `isActionLessCard` selects the smaller set of sizes and text styles, while the
 * row itself depends only on whether an action was passed.
 */
import { Pressable, StyleSheet, View } from "react-native";
import type { IconName } from "@/assets";
import { CardBase } from "@/ui-mobile/cards";
import { StatusIcon } from "@/ui-mobile/icons";
import { feedbackOf } from "@/ui-mobile/press";
import { usePictureGround } from "@/ui-mobile/product-cards";
import { Text } from "@/ui-mobile/text";
import { useTheme } from "@/ui-mobile/theme";
import { Thumbnail } from "@/ui-mobile/thumbnails";

interface CardAction {
  icon?: IconName;
  iconColor?: string;
  text?: string;
  /** The text for screen readers, if it differs from `text`. */
  label?: string;
  /**
   * Called without the press event.
   */
  onClick: () => unknown;
}

export interface MiniTitleCardProps {
  body: {
    title?: string;
    subtitle?: string;
    image?: string | null;
    /**
     * Overrides the default of two lines, or one line on the smaller card.
     */
    linesInTitle?: number;
  };
  onClick: () => unknown;
  actionLeft?: CardAction;
  actionRight?: CardAction;
  /**
   * Changes the card's width only. The picture keeps the size that `isActionLessCard` selects.
   */
  width?: number;
  isActionLessCard?: boolean;
}

/**
 * The picture widths rely on this value: 152 - 2 * 8 = 136, and 120 - 2 * 8 = 104. Change them
 * together, or the picture no longer fills the card's inner width.
 */
const PADDING = 8;

function Action({ action }: { action?: CardAction }) {
  const { sx } = useTheme();
  // The empty view stands in for a missing action. Without it, a lone right action would be the
  // row's only child, and `space-between` would move it to the left edge.
  if (!action) return <View />;
  return (
    <Pressable
      role="button"
      accessibilityLabel={action.label}
      hitSlop={10}
      onPress={() => action.onClick()}
      style={(state) => [styles.row, feedbackOf(state)]}
    >
      {action.icon ? (
        <StatusIcon name={action.icon} color={action.iconColor} style={sx({ height: 2 })} />
      ) : null}
      {action.text ? (
        <Text category="c1" style={sx({ marginLeft: action.icon ? 1 : 0 })}>
          {action.text}
        </Text>
      ) : null}
    </Pressable>
  );
}

/** A small card with a square picture and up to two actions at the bottom. */
export function MiniTitleCard(props: MiniTitleCardProps) {
  const { body, onClick, actionLeft, actionRight, isActionLessCard = false } = props;
  const { sx } = useTheme();
  const width = props.width ?? (isActionLessCard ? 120 : 152);
  // The result also decides whether the title reserves its minimum height, which applies only
  // above one line. A caller who sets `linesInTitle` to 1 therefore gets a lower card.
  const lines = body.linesInTitle ?? (isActionLessCard ? 1 : 2);
  return (
    <CardBase onPress={onClick} containerStyle={{ width }} style={{ padding: PADDING }}>
      <Thumbnail
        source={body.image}
        title={body.title ?? ""}
        width={isActionLessCard ? 104 : 136}
        ratio="1:1"
        borderRadius="small"
        bgColor={usePictureGround()}
      />
      <Text
        category={isActionLessCard ? "p2" : "s1"}
        numberOfLines={lines}
        // Reserves two lines, so that cards with a short title are as high as the others.
        style={[sx({ marginTop: 2 }), lines > 1 && styles.title]}
      >
        {body.title}
      </Text>
      {body.subtitle ? (
        <Text category="c1" appearance="hint" numberOfLines={1}>
          {body.subtitle}
        </Text>
      ) : null}
      {(actionLeft || actionRight) && (
        <View style={[styles.row, styles.foot, sx({ marginTop: 2 })]}>
          <Action action={actionLeft} />
          <Action action={actionRight} />
        </View>
      )}
    </CardBase>
  );
}

/**
 * The `row` style serves both the inside of an action, with its icon and text, and the line that
 * holds the two actions. Only the latter adds `foot`, which pushes them to opposite edges.
 */
const styles = StyleSheet.create({
  title: { minHeight: 40 },
  row: { flexDirection: "row", alignItems: "center" },
  foot: { justifyContent: "space-between" },
});

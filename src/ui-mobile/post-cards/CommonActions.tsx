/*
 * Builds an action bar with two differently made sides. The left list goes to `ActionBar` as it
 * is, while the right list is turned into a row of buttons here and handed over as a render
 * function. Without a right list, no function is passed at all.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { ActionBar, type MenuAction } from "@/ui-mobile/action-bar";
import { StatusIcon } from "@/ui-mobile/icons";
import { feedbackOf, TOUCH_SIZE } from "@/ui-mobile/press";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";

/**
 * The buttons on the right show `title`, so they need no `value`. An entry without an icon is only
 * visible if `disableIconButton` is false.
 */
type RightAction = Omit<MenuAction, "value" | "iconName"> & Partial<Pick<MenuAction, "iconName">>;

export interface CommonActionsProps {
  actionBarLeft?: readonly MenuAction[];
  actionBarRight?: readonly RightAction[];
  /** Hides the labels of the actions on the right. */
  disableIconButton?: boolean;
}

/**
 * The title remains the accessibility label while the words are hidden, so a screen reader can
 * still name a button that only shows an icon.
 */
function SideAction({ entry, hasWords }: { entry: RightAction; hasWords: boolean }) {
  const { sx } = useTheme();
  const { title, iconName, fillColor, action } = entry;
  return (
    <Pressable
      role="button"
      accessibilityLabel={title}
      onPress={() => action?.()}
      style={(state) => [styles.action, sx({ padding: 1 }), feedbackOf(state)]}
    >
      {iconName && (
        <StatusIcon name={iconName} color={fillColor ?? undefined} style={sx({ size: 2, marginRight: 1 })} />
      )}
      {hasWords && (
        <Text category="s2" status="primary" numberOfLines={1}>
          {title}
        </Text>
      )}
    </Pressable>
  );
}

/** The action bar of a community or a notification, with actions on both sides. */
export function CommonActions(props: CommonActionsProps) {
  // Labels on the right are hidden by default; a caller must pass `false` to see them.
  const { actionBarLeft = [], actionBarRight, disableIconButton = true } = props;
  const { sx } = useTheme();
  const color = useKittenTheme()["text-basic-color"];
  // Titles serve as React keys, so two entries on the right must not share one.
  const right = () => (
    // Together with the padding of the bar and the labels, this margin aligns the last action with the card's text.
    <View style={[styles.row, sx({ marginRight: 1 })]}>
      {actionBarRight?.map((entry) => (
        <SideAction key={entry.title} entry={entry} hasWords={!disableIconButton} />
      ))}
    </View>
  );
  return (
    <ActionBar
      iconColor={color}
      accessoryLeftList={actionBarLeft}
      accessoryRight={actionBarRight && right}
      style={sx({ paddingHorizontal: 2 })}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  action: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    minHeight: TOUCH_SIZE,
    minWidth: TOUCH_SIZE,
  },
});

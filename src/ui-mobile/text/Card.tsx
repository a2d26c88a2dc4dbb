/*
 * Draws a framed box with optional header, content and footer, each of which is a slot. The styles
 * depend on the theme, the appearance, the status and whether there is an accent. The same content
 * goes into a plain view or, if there is an `onPress`, into a pressable one, which adds the
 * feedback for a press.
 */
import { Pressable, type PressableProps, type StyleProp, View, type ViewStyle } from "react-native";
import { feedbackOf } from "@/ui-mobile/press";
import { perTheme, useKittenTheme } from "@/ui-mobile/theme";
import { renderSlot, type Slot } from "./slot";
import { getMappedStatus, type Status, type StatusInput } from "./status";

export interface CardProps extends Pick<PressableProps, "disabled"> {
  appearance?: "outline" | "filled";
  /** Status that gives the upper edge its colour. */
  status?: StatusInput;
  header?: Slot;
  footer?: Slot;
  /** Content at the top of the card, in place of the coloured edge. */
  accent?: Slot;
  children?: Slot;
  style?: StyleProp<ViewStyle>;
  onPress?: () => unknown;
}

/**
 * The upper edge is spread in last, so its width of 4 replaces the general border at the top. A
 * "filled" card with a status therefore has a coloured edge but no other border.
 */
const stylesOf = perTheme((theme, appearance: string, status: Status | undefined, hasAccent: boolean) => {
  const line = theme["border-basic-color-4"];
  return {
    card: {
      backgroundColor: theme["background-basic-color-1"],
      borderColor: line,
      borderRadius: 8,
      borderWidth: appearance === "filled" ? 0 : 1,
      padding: 16,
      ...(status && !hasAccent && { borderTopWidth: 4, borderTopColor: theme[`color-${status}-default`] }),
    },
    header: { paddingBottom: 12, marginBottom: 12, borderBottomWidth: 1, borderColor: line },
    footer: { paddingTop: 12, marginTop: 12, borderTopWidth: 1, borderColor: line },
  };
});

export function Card(props: CardProps) {
  const { appearance, status, header, footer, accent, children, style, disabled, onPress } = props;
  // `getMappedStatus` turns a missing status into "primary", so it is only asked when there is
  // one. Otherwise each card would get a coloured edge.
  const edge = status ? getMappedStatus(status) : undefined;
  const styles = stylesOf(useKittenTheme(), appearance || "outline", edge, Boolean(accent));
  const content = (
    <>
      {accent && renderSlot(accent)}
      {header && <View style={styles.header}>{renderSlot(header)}</View>}
      {renderSlot(children)}
      {footer && <View style={styles.footer}>{renderSlot(footer)}</View>}
    </>
  );
  // `disabled` has no effect here, since there is nothing to press.
  if (!onPress) return <View style={[styles.card, style]}>{content}</View>;
  // The card is a link and not a button, because screen readers ignore buttons inside a button.
  return (
    <Pressable
      role="link"
      disabled={disabled}
      onPress={() => onPress()}
      style={(state) => [styles.card, style, feedbackOf(state)]}
    >
      {content}
    </Pressable>
  );
}

/*
 * Draws a framed box with optional parts above and below its content. The same content goes into a
 * plain view or, if the caller passes `onPress`, into a pressable link. The colours come from the
 * current theme.
 */
import { Pressable, type PressableProps, type StyleProp, View, type ViewStyle } from "react-native";
import { perTheme, useKittenTheme } from "@/ui-mobile/theme";
import { feedbackOf } from "./feedback";
import { renderSlot, type Slot } from "./slot";
import type { Status } from "./status";

export interface CardProps extends Omit<PressableProps, "children" | "style"> {
  appearance?: "outline" | "filled";
  /** Colours the upper edge. */
  status?: Status;
  header?: Slot;
  footer?: Slot;
  /** Drawn above everything else, in place of the coloured edge. */
  accent?: Slot;
  children?: Slot;
  style?: StyleProp<ViewStyle>;
}

/**
 * A status adds a thicker upper edge, also to a filled card, whose other edges have no width. The
 * edge properties must come after `borderWidth` and `borderColor`. With an accent or without a
 * status, the spread value is falsy and adds nothing.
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
  const { appearance = "outline", status, header, footer, accent, children, style, onPress, ...rest } = props;
  // The styles depend only on whether there is an accent, not on what it is, so it is reduced to a
  // boolean.
  const styles = stylesOf(useKittenTheme(), appearance, status, Boolean(accent));
  // The header and footer get their wrapper only if they are given. Otherwise an empty card part
  // would still show its line and padding.
  const content = (
    <>
      {accent && renderSlot(accent)}
      {header && <View style={styles.header}>{renderSlot(header)}</View>}
      {renderSlot(children)}
      {footer && <View style={styles.footer}>{renderSlot(footer)}</View>}
    </>
  );
  // Without a handler there is nothing to press, so the card gets neither a role nor press
  // feedback.
  if (!onPress) return <View style={[styles.card, style]}>{content}</View>;
  // A link, not a button: cards lead somewhere, and they may hold buttons of their own.
  return (
    <Pressable
      role="link"
      {...rest}
      onPress={onPress}
      style={(state) => [styles.card, style, feedbackOf(state)]}
    >
      {content}
    </Pressable>
  );
}

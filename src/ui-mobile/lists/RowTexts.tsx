import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { ListItemTypes } from "@/core/enums";
import { Text } from "@/ui-mobile/text";
import { useTheme } from "@/ui-mobile/theme";
import { TextTicker, type TextTickerProps } from "./TextTicker";

export interface RowTextsProps {
  /** "one-line", "two-line" (default) or "three-line". */
  listItemType?: string;
  overlineText?: string;
  primaryText?: ReactNode;
  secondaryText?: ReactNode;
  /** Maximum number of lines of the primary text. */
  numberOfLines?: number;
  /** Whether the primary text moves back and forth if it is too long for one line. */
  enableScrollForPrimaryText?: boolean;
  primaryTextScrollProperties?: Omit<TextTickerProps, "children">;
  justifyContentCenter?: boolean;
}

function PrimaryText(props: RowTextsProps) {
  const { sx } = useTheme();
  const isOneLine = props.listItemType === ListItemTypes.ONE_LINE;
  const text = (
    <Text
      category="s1"
      numberOfLines={props.enableScrollForPrimaryText ? undefined : props.numberOfLines || 1}
      style={[styles.text, sx({ marginBottom: isOneLine ? 0 : 1 })]}
    >
      {props.primaryText}
    </Text>
  );
  return props.enableScrollForPrimaryText ? (
    <TextTicker {...props.primaryTextScrollProperties}>{text}</TextTicker>
  ) : (
    text
  );
}

/** Up to three texts, one below the other. */
export function RowTexts(props: RowTextsProps & { isFirst: boolean }) {
  const { listItemType, overlineText, primaryText, secondaryText, justifyContentCenter } = props;
  const isOneLine = listItemType === ListItemTypes.ONE_LINE;
  const { sx } = useTheme();
  return (
    <View
      style={[
        styles.column,
        sx({ marginStart: props.isFirst ? 0 : 2, marginEnd: 4 }),
        (justifyContentCenter || isOneLine) && styles.centred,
      ]}
    >
      {overlineText ? (
        <Text category="label" appearance="hint" numberOfLines={1} style={sx({ marginBottom: 1 })}>
          {overlineText}
        </Text>
      ) : null}
      {primaryText ? <PrimaryText {...props} /> : null}
      {!isOneLine && secondaryText ? (
        <Text
          category="c1"
          appearance="hint"
          numberOfLines={listItemType === ListItemTypes.TWO_LINE ? 1 : 2}
          style={styles.text}
        >
          {secondaryText}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1 },
  centred: { justifyContent: "center" },
  // Keeps the texts next to the picture. By default, a text in a right-to-left script would be aligned to the right.
  text: { textAlign: "left" },
});

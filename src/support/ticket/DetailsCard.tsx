/*
 * Lays out a title with its age, a slot beside them and a text below. The ticket and its replies
 * share this layout: the ticket puts its status into the slot, and the replies leave it empty.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { getTimeFromNow, type TimeValue, toDate } from "@/core/utils";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";

export interface DetailsCardProps {
  title?: string;
  /**
   * A falsy value leaves out the line with the time.
   */
  lastUpdate?: TimeValue | null;
  text?: string;
  /** Shown beside the title. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/**
 * Rounds down to the full second, so that the milliseconds can't affect the relative time. For
 * example, 1700000000999 becomes 1700000000000.
 */
const wholeSecond = (time: TimeValue) => Math.floor(toDate(time).getTime() / 1000) * 1000;

export function DetailsCard({ title, lastUpdate, text, children, style }: DetailsCardProps) {
  const { theme } = useTheme();
  const color = useKittenTheme()["text-hint-color"];
  return (
    <View style={style}>
      <View style={styles.head}>
        <View style={styles.titles}>
          <Text category="s1">{title}</Text>
          {lastUpdate ? (
            <Text category="c1" style={{ color }}>
              {getTimeFromNow(wholeSecond(lastUpdate))}
            </Text>
          ) : null}
        </View>
        <View style={styles.side}>{children}</View>
      </View>
      <Text style={{ marginVertical: theme.space[4] }}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: "row", justifyContent: "space-between", gap: 12 },
  titles: { flexShrink: 1 },
  side: { alignItems: "center" },
});

/*
 * Provides the two parts from which widgets build a row: a title line with an optional link, and a
 * strip that scrolls sideways.
 */
import type { ReactNode } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { useRail } from "@/ui-mobile/column";
import { feedbackOf } from "@/ui-mobile/press";
import { Text } from "@/ui-mobile/text";
import { useTheme } from "@/ui-mobile/theme";

interface StripHeaderProps {
  title: string;
  category?: "h6" | "s1";
  link?: string;
  /**
   * The link is rendered only if this is given. `link` alone shows nothing.
   */
  onViewAll?: () => unknown;
}

/**
 * Enlarges the touch area of the short link text beyond its bounds, the most to the left, towards
 * the title.
 */
const reach = { top: 20, right: 20, bottom: 20, left: 40 };

/** A widget's title, with a link to the complete list. */
export function StripHeader({ title, category = "h6", link, onViewAll }: StripHeaderProps) {
  const { sx } = useTheme();
  return (
    <View style={useRail([styles.header, sx({ paddingHorizontal: 4, paddingTop: 4, paddingBottom: 2 })])}>
      <Text category={category} role="heading" style={styles.words}>
        {title}
      </Text>
      {onViewAll && (
        <Pressable role="link" hitSlop={reach} onPress={() => onViewAll()} style={feedbackOf}>
          <Text category="p2" status="primary">
            {link}
          </Text>
        </Pressable>
      )}
    </View>
  );
}

/** A horizontal list of cards that extends to both edges of the screen. */
export function Strip({ children }: { children: ReactNode }) {
  const { sx } = useTheme();
  // The padding belongs to the content and not to the scroll view. The first card is therefore
  // indented at rest, but cards aren't clipped at that indent while they scroll.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={useRail([styles.strip, sx({ paddingHorizontal: 4, paddingVertical: 1 })])}
    >
      {children}
    </ScrollView>
  );
}

/**
 * `flexShrink` lets a long title wrap instead of pushing the link out of the row.
 */
const styles = StyleSheet.create({
  header: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  words: { flexShrink: 1 },
  strip: { gap: 12 },
});

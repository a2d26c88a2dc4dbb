/*
 * Lays its children side by side in a horizontal strip with dots below. `useTrack` links the two:
 * its `stripProps` go to the scroll view, and its `active` and `goTo` go to the dots.
 */
import { Children, type ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useKittenTheme } from "@/ui-mobile/theme";
import { Dots } from "./Dots";
import { useTrack } from "./useTrack";

interface PagerProps {
  /**
   * Sets the width of the strip, of each page and of a step in `useTrack`. These must agree,
   * because `pagingEnabled` stops at multiples of the strip's width: at 300, the third page starts
   * at 600.
   */
  width: number;
  children: ReactNode;
}

/** Shows one child at a time. The learner swipes to the next. */
export function Pager({ width, children }: PagerProps) {
  // `toArray` drops null, undefined and booleans, so a child that is rendered conditionally leaves
  // no blank page or extra dot.
  const pages = Children.toArray(children);
  const borderColor = useKittenTheme()["text-primary-color"];
  const { active, goTo, stripProps } = useTrack({ count: pages.length, slideWidth: width, isLooping: false });
  return (
    <View>
      <ScrollView
        {...stripProps}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        style={[styles.strip, { width }]}
      >
        {pages.map((page, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: pages have no id, only a position
          <View key={place} style={{ width }}>
            {page}
          </View>
        ))}
      </ScrollView>
      <Dots
        count={pages.length}
        active={active}
        activeDotColor={borderColor}
        dotStyle={[styles.dot, { borderColor }]}
        onSelect={goTo}
      />
    </View>
  );
}

/**
 * A `ScrollView` grows by default; `flexGrow: 0` prevents this.
 */
const styles = StyleSheet.create({ strip: { flexGrow: 0 }, dot: { width: 8, height: 8 } });

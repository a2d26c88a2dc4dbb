/*
 * Draws thin vertical marks for a player's timeline: both bars pass their positions to one shared
 * component and differ only in top offset, height and colour.
 */
import { View, type ViewStyle } from "react-native";
import { moderateScale } from "@/ui-mobile/sizes";
import { useKittenTheme } from "@/ui-mobile/theme";

const tick = { position: "absolute", width: 2, borderRadius: 3 } as const;

/**
 * Each position is used directly as a `left` offset, so callers must convert times or fractions to
 * layout units first. Touches pass through the marks to what lies beneath.
 */
const Ticks = ({ at, style }: { at: readonly number[]; style: ViewStyle }) => (
  <View pointerEvents="none">
    {at.map((left, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: two marks can have the same position
      <View key={place} style={[tick, style, { left }]} />
    ))}
  </View>
);

export const BookmarkBar = ({ bookmarkPositions }: { bookmarkPositions: readonly number[] }) => (
  <Ticks
    at={bookmarkPositions}
    style={{ top: 7, height: moderateScale(5), backgroundColor: useKittenTheme()["color-warning-500"] }}
  />
);

export const ChapterBar = ({ chapterPositions }: { chapterPositions: readonly number[] }) => (
  <Ticks at={chapterPositions} style={{ top: 8, height: moderateScale(3), backgroundColor: "#000" }} />
);

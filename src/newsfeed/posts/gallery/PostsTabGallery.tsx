/*
 * Lays out items side by side in a strip that snaps to one item at a time, with optional tabs
 * above. `useTrack` holds the active index: swiping, pressing a tab and calling `scrollToIndex`
 * all work through it, and the tabs and the cards are drawn from it. Effects watch that index to
 * report the item in view and to ask for further pages near the end. The width of a slide is
 * computed once per render and shared by the track, the snapping and the side padding, which have
 * to agree.
 */
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef } from "react";
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View, type ViewStyle } from "react-native";
import { breakPoint } from "@/ui-mobile/action-bar";
import { type Pages, useFurtherPages } from "@/ui-mobile/calls";
import { useTrack } from "@/ui-mobile/carousel";
import { Divider } from "@/ui-mobile/loading";

export type GalleryVariant = "postsGalleryList" | "postsCalendarView";

/** Width of a card as a fraction of the window width. */
export function getItemSizeScale(width: number, variant: GalleryVariant): number {
  // Above this width the variant no longer matters. Below it, a window 360 wide gives cards of 306
  // in the calendar and 270 in the gallery list.
  if (width > breakPoint.MEDIUM_PHONE) return 0.9;
  return variant === "postsCalendarView" ? 0.85 : 0.75;
}

export interface GalleryHandle {
  scrollToIndex: (index: number) => void;
}

interface PostsTabGalleryProps<Item> {
  data: readonly Item[];
  keyOf: (item: Item) => string;
  renderItem: (item: Item, isCurrent: boolean) => ReactNode;
  /** If given, a tab for each item is shown above the cards. */
  renderTab?: (item: Item, isCurrent: boolean) => ReactNode;
  /** Called with the first item, and whenever another item comes into view. */
  onSnapToItem?: (index: number, item: Item) => void;
  /** Whether each item is as wide as the window. */
  isPaginated?: boolean;
  variant: GalleryVariant;
  pages: Pages;
  ref?: Ref<GalleryHandle>;
}

// Browsers need these styles for snapping. Phones use `snapToInterval`.
const snapStrip = { scrollSnapType: "x mandatory" } as ViewStyle;
/**
 * `always` makes the browser stop at each item, so one strong swipe doesn't skip several.
 */
const snapItem = { scrollSnapAlign: "center", scrollSnapStop: "always" } as ViewStyle;
/**
 * Number of items at the end of the strip that count as near the end.
 */
const FROM_END = 2;

function Tabs<Item>(
  props: PostsTabGalleryProps<Item> & { active: number; onSelect: (index: number) => void },
) {
  const { data, keyOf, renderTab, active, onSelect } = props;
  const strip = useRef<ScrollView>(null);
  // Left edge of each tab, filled in by `onLayout`. A ref is enough, because the values are read
  // only when scrolling and needn't cause a render.
  const places = useRef<number[]>([]);
  useEffect(() => {
    // Leaves 16 points of the previous tab visible: a tab at 300 scrolls to 284, a tab at 10 to 0.
    // A tab that hasn't been measured counts as 0.
    strip.current?.scrollTo({ x: Math.max(0, (places.current[active] ?? 0) - 16), animated: true });
  }, [active]);
  return (
    <View>
      <ScrollView ref={strip} horizontal showsHorizontalScrollIndicator={false} role="tablist">
        {data.map((item, index) => (
          <Pressable
            key={keyOf(item)}
            role="tab"
            aria-selected={index === active}
            onLayout={({ nativeEvent }) => {
              places.current[index] = nativeEvent.layout.x;
            }}
            onPress={() => onSelect(index)}
          >
            {renderTab?.(item, index === active)}
          </Pressable>
        ))}
      </ScrollView>
      <Divider variant="full-bleed" />
    </View>
  );
}

/** A horizontal gallery with one card in focus. */
export function PostsTabGallery<Item>(props: PostsTabGalleryProps<Item>) {
  const { data, keyOf, renderItem, isPaginated, variant, pages, onSnapToItem } = props;
  const { width } = useWindowDimensions();
  // Rounded so that the snapping positions are whole numbers. In a window 390 wide, a share of
  // 0.85 gives 331.5, rounded to 332, and the padding of 29 on both sides centres the first and
  // last card.
  const slideWidth = isPaginated ? width : Math.round(getItemSizeScale(width, variant) * width);
  const { active, goTo, stripProps } = useTrack({ count: data.length, slideWidth, isLooping: false });
  const { onEndReached } = useFurtherPages(pages, data.length);
  // Without a dependency list, the handle is renewed after every render and sees the current data.
  // An index without an item is ignored, as in an empty gallery.
  useImperativeHandle(props.ref, () => ({ scrollToIndex: (index) => void (data[index] && goTo(index)) }));
  const current = data[active];
  // The effect below depends on the key, not on the index. It therefore also reports an item that
  // takes the place of another at the same index after new data.
  const currentKey = current && keyOf(current);
  // biome-ignore lint/correctness/useExhaustiveDependencies: called when another item comes into view
  useEffect(() => {
    if (current) onSnapToItem?.(active, current);
  }, [currentKey]);
  // With 10 items, this is true from index 8 on. With two items or fewer it is true from the
  // start, so a short first page asks for more at once.
  const isNearEnd = active >= data.length - FROM_END;
  // biome-ignore lint/correctness/useExhaustiveDependencies: called for each card near the end
  useEffect(() => {
    // Repeated when the learner moves between the last cards and when the number of items changes,
    // so one unanswered request doesn't end the paging.
    if (isNearEnd) onEndReached();
  }, [isNearEnd, active, data.length]);
  return (
    <View style={styles.gallery}>
      {props.renderTab && data.length > 0 && <Tabs {...props} active={active} onSelect={goTo} />}
      <ScrollView
        {...stripProps}
        horizontal
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        decelerationRate="fast"
        snapToInterval={slideWidth}
        style={snapStrip}
        contentContainerStyle={{ paddingHorizontal: (width - slideWidth) / 2 }}
      >
        {data.map((item, index) => (
          <View key={keyOf(item)} style={[snapItem, { width: slideWidth }, !isPaginated && styles.lowered]}>
            {renderItem(item, index === active)}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  gallery: { flex: 1 },
  lowered: { alignItems: "center", paddingTop: 24 },
});

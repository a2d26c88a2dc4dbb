/*
 * Shows the slides of a lesson as pages and reports where the learner ends up. A lesson with
 * several slides uses a paging list, and the parent owns the index: a swipe moves the list, the
 * settled page is reported, and the list follows when the parent passes a new index. Drags past
 * either end are reported separately, so that the parent can change the lesson.
 */
import { type ReactElement, useEffect, useRef } from "react";
import { FlatList, type NativeScrollEvent, type NativeSyntheticEvent, View } from "react-native";
import { KvoLogger } from "@/core/log";
import { type DragAim, useEdgeDrags } from "@/platform/edge-drags";
import { GestureRecognizer } from "@/ui-mobile/kit";
import { isOnPage, pageAt } from "./pages";

/** If there is no scroll event for this time, scrolling has ended. */
const SETTLED_MS = 100;
/** Number of slides that are rendered at once, so that the next one is ready for a swipe. */
const BUILT_AT_ONCE = 3;
const full = { flex: 1 } as const;

export interface SwiperProps<Item> {
  data: readonly Item[];
  renderItem: (page: { item: Item; index: number }) => ReactElement;
  /** Index of the current slide. */
  index: number;
  dimensions: { width: number; height: number };
  scrollEnabled: boolean;
  onSettled: (index: number) => void;
  onSwipeBeyondFirstSlide: () => void;
  onSwipeBeyondLastSlide: () => void;
}

/** The slides of a lesson in a horizontal list. */
export function Swiper<Item>(props: SwiperProps<Item>) {
  const { data, renderItem, onSwipeBeyondFirstSlide, onSwipeBeyondLastSlide } = props;
  // With one slide or none there is nothing to scroll, so swipes are recognized as gestures and
  // count as leaving the lesson.
  if (data.length > 1) return <Strip {...props} />;
  return (
    <GestureRecognizer
      style={full}
      onSwipeLeft={onSwipeBeyondLastSlide}
      onSwipeRight={onSwipeBeyondFirstSlide}
    >
      {data.length === 1 && renderItem({ item: data[0], index: 0 })}
    </GestureRecognizer>
  );
}

function Strip<Item>({ data, renderItem, index, dimensions, scrollEnabled, ...reports }: SwiperProps<Item>) {
  const { width } = dimensions;
  const strip = useRef<FlatList<Item>>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const goTo = (page: number, animated: boolean) =>
    strip.current?.scrollToOffset({ offset: page * width, animated });

  // Scrolls to the current slide when the lesson moves to another slide, or when the phone is rotated.
  useEffect(() => {
    // The timer moves the scrolling out of the effect, and the cleanup drops it if the index or
    // width changes first. Slide 2 is at offset 800 with a width of 400, and at 1400 once the
    // width is 700.
    const settle = setTimeout(() =>
      strip.current?.scrollToOffset({ offset: index * width, animated: false }),
    );
    return () => clearTimeout(settle);
  }, [index, width]);
  // Prevents a report about a settled page after the list is gone.
  useEffect(() => () => clearTimeout(timer.current), []);

  const onDrag = (aim: DragAim) => {
    if (!scrollEnabled) return;
    // On the first slide "either" counts as going back, and on the last slide as going on. In
    // between it says nothing about the direction and is ignored.
    if (index === 0 && aim !== "on") reports.onSwipeBeyondFirstSlide();
    else if (index === data.length - 1 && aim !== "back") reports.onSwipeBeyondLastSlide();
    else if (aim !== "either") goTo(index + (aim === "on" ? 1 : -1), true);
  };
  const drags = useEdgeDrags(onDrag);
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { x } = nativeEvent.contentOffset;
    drags.onMoved(x);
    // Each scroll event restarts the wait, so only the last offset of a movement can be reported.
    clearTimeout(timer.current);
    // With a width of 400, resting at 800 reports page 2. Resting at 600 is between two pages and
    // reports nothing.
    timer.current = setTimeout(() => isOnPage(x, width) && reports.onSettled(pageAt(x, width)), SETTLED_MS);
  };
  return (
    <View style={full} {...drags.frame}>
      <FlatList
        ref={strip}
        {...drags.strip}
        horizontal
        pagingEnabled
        data={data}
        renderItem={renderItem}
        keyExtractor={(_, page) => String(page)}
        getItemLayout={(_, page) => ({ length: width, offset: width * page, index: page })}
        initialScrollIndex={index}
        initialNumToRender={BUILT_AT_ONCE}
        maxToRenderPerBatch={BUILT_AT_ONCE}
        extraData={dimensions}
        scrollEnabled={scrollEnabled}
        showsHorizontalScrollIndicator={false}
        keyboardDismissMode="on-drag"
        scrollEventThrottle={16}
        onScroll={onScroll}
        onScrollToIndexFailed={({ index: page }) => {
          KvoLogger.error("lplayer: Swiper", "onScrollToIndexFailed()", `Scrolling to index ${page} failed`);
          // Tries again in a later task by offset, which follows from the page width and doesn't
          // need the page to be rendered.
          setTimeout(() => goTo(page, false));
        }}
      />
    </View>
  );
}

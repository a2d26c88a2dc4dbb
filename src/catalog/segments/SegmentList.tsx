/*
 * Lays out the segment page: header, scrollable cards of the current level, and the button bar.
 * The ids in `choice.level` are resolved to segments here, and a press on a card goes back to
 * `choice.choose`. The scroll position is kept here because the list reports it and the header
 * needs it for its line.
 */
import { useEffect, useMemo, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { ListCollections } from "@/ui-mobile/collections";
import type { ListHandle } from "@/ui-mobile/lists";
import { useScreenOf } from "@/ui-mobile/theme";
import { SegmentBar } from "./SegmentBar";
import type { SegmentData } from "./SegmentDetailsUtils";
import { SegmentHeader } from "./SegmentHeader";
import { SegmentItem, type SegmentLayout } from "./SegmentItem";
import type { SegmentChoice } from "./useSegmentChoice";

interface ContentEntry {
  organism?: string;
  config?: SegmentLayout;
}

export function SegmentList({ data, choice }: { data: SegmentData; choice: SegmentChoice }) {
  const { content } = useScreenOf("segments");
  // Only the first content entry of the template is used. If there is none, the variant is
  // undefined and the layout is empty, so the defaults of the cards apply.
  const { organism, config = {} }: ContentEntry = (Array.isArray(content) && content[0]) || {};
  const { segmentList } = data;
  const { level, selected, choose } = choice;
  // Ids without a segment are dropped: for level [4, 9] with 9 missing, one card is shown. The
  // memo keeps the same array while level and list are unchanged; otherwise each render would
  // scroll the list back to its top.
  const segments = useMemo(() => level.flatMap((id) => segmentList[id] ?? []), [level, segmentList]);
  const [isScrolled, setScrolled] = useState(false);
  // Null while the level is empty, since no list is mounted then. The effect below allows for
  // that.
  const list = useRef<ListHandle>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each level starts at its top
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: true }), [segments]);
  // `extraData` carries the selection because `renderData` remains the same array when only the
  // selected card changes. The bar is told about the segments really found, not about the ids in
  // the level.
  return (
    <>
      <SegmentHeader data={data} isScrolled={isScrolled} />
      <View style={styles.list}>
        {segments.length > 0 && (
          <ListCollections
            variant={organism}
            numColumns={config.numColumns}
            listRef={list}
            renderData={segments}
            extraData={selected}
            keyExtractor={({ id }) => String(id)}
            onScroll={({ nativeEvent }) => setScrolled(nativeEvent.contentOffset.y > 0)}
            renderItemCallback={({ item }) => (
              <SegmentItem
                segment={item}
                isSelected={item.id === selected}
                layout={config}
                onPress={() => choose(item.id)}
              />
            )}
          />
        )}
      </View>
      <SegmentBar data={data} choice={choice} hasSegments={segments.length > 0} />
    </>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });

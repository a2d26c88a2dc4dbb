import { useRef, useState } from "react";
import { type ScrollViewProps, StyleSheet, View, VirtualizedList } from "react-native";
import { ColumnProvider, useColumn } from "@/ui-mobile/column";
import { ScrollArea } from "@/ui-mobile/controls";
import { createViewport, tell, ViewportContext } from "./viewport";

const ONE_ITEM = [0];

/**
 * A page that scrolls, with its content in a column. It notifies each `InView` inside it when the view becomes visible
 * or invisible. Lists inside the page need its scroll position, to render only their visible rows and to load more
 * items as the learner scrolls. A list can only read this position from another list, so the page itself is a list with
 * a single item.
 */
export function ViewportScroll({
  children,
  contentContainerStyle,
  onScroll,
  onLayout,
  onContentSizeChange,
  ...rest
}: ScrollViewProps) {
  const list = useRef<VirtualizedList<undefined>>(null);
  const [viewport] = useState(() =>
    createViewport((offset) => list.current?.scrollToOffset({ offset, animated: false })),
  );
  return (
    <ViewportContext value={viewport}>
      <VirtualizedList
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={32}
        {...rest}
        contentContainerStyle={useColumn("text", contentContainerStyle)}
        ref={list}
        data={ONE_ITEM}
        getItemCount={() => 1}
        getItem={() => undefined}
        keyExtractor={String}
        renderItem={() => (
          <ScrollArea value="vertical">
            <ColumnProvider column="text">{children}</ColumnProvider>
            <View ref={viewport.origin} collapsable={false} style={styles.origin} />
          </ScrollArea>
        )}
        onScroll={(event) => {
          onScroll?.(event);
          tell(viewport, { offset: event.nativeEvent.contentOffset.y });
        }}
        onLayout={(event) => {
          onLayout?.(event);
          tell(viewport, { height: event.nativeEvent.layout.height });
        }}
        onContentSizeChange={(width, height) => {
          onContentSizeChange?.(width, height);
          tell(viewport);
        }}
      />
    </ViewportContext>
  );
}

const styles = StyleSheet.create({ origin: { position: "absolute", top: 0, left: 0, width: 1, height: 0 } });

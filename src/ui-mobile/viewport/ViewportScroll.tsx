import { useState } from "react";
import { ScrollView, type ScrollViewProps, StyleSheet, View } from "react-native";
import { createViewport, tell, ViewportContext } from "./viewport";

/** A page that scrolls and lets each `InView` in it know when it comes into sight and when it leaves. */
export function ViewportScroll({
  children,
  onScroll,
  onLayout,
  onContentSizeChange,
  ...rest
}: ScrollViewProps) {
  const [viewport] = useState(createViewport);
  return (
    <ViewportContext value={viewport}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={32}
        {...rest}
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
      >
        {children}
        <View ref={viewport.origin} collapsable={false} style={styles.origin} />
      </ScrollView>
    </ViewportContext>
  );
}

const styles = StyleSheet.create({ origin: { position: "absolute", top: 0, left: 0, width: 1, height: 0 } });

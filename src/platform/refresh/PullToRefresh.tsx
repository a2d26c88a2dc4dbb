/*
 * Wraps a list and shows a spinner above it while it is pulled or refreshed. `usePull` supplies
 * the offset and the touch handlers and calls `onRefresh` on release.
 */
import { ActivityIndicator, StyleSheet, View } from "react-native";
import type { RefreshControlProps } from "./contract";
import { usePull } from "./usePull";

/** Offset of the spinner during a refresh. */
const RESTING = 32;

/** Browsers don't support pull-to-refresh inside a page, so this component implements it. */
export function PullToRefresh(props: RefreshControlProps) {
  const { refreshing, onRefresh, progressViewOffset = 0, enabled = true, children, style } = props;
  const { pulled, touches } = usePull(() => onRefresh?.());
  const place = refreshing ? RESTING : pulled;
  // Without the handlers, no pull can start during a refresh. The children come first because
  // `usePull` reads the scroll position from the first child element. The spinner starts turning
  // at an offset of 32, which is also where a release refreshes.
  return (
    <View style={style} {...(enabled && !refreshing && touches)}>
      {children}
      {place > 0 && (
        <View aria-hidden style={[styles.sign, { top: progressViewOffset + place - RESTING / 2 }]}>
          <ActivityIndicator animating={refreshing || pulled >= RESTING} hidesWhenStopped={false} />
        </View>
      )}
    </View>
  );
}

export { PullToRefresh as RefreshControl };

const styles = StyleSheet.create({
  sign: {
    position: "absolute",
    alignSelf: "center",
    padding: 8,
    borderRadius: 20,
    backgroundColor: "#FFFFFF",
    boxShadow: "0 1px 4px rgba(16, 20, 38, 0.3)",
    pointerEvents: "none",
  },
});

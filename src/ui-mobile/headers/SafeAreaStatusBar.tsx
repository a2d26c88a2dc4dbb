import { memo, type ReactNode } from "react";
import { Dimensions, StatusBar, StyleSheet } from "react-native";
import { initialWindowMetrics, SafeAreaProvider, SafeAreaView } from "react-native-safe-area-context";
import { useKittenTheme, useTavoroCtx } from "@/ui-mobile/theme";

/** Without edges to begin with, nothing would be drawn until they have been measured. */
const firstMetrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, ...Dimensions.get("window") },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

/**
 * Keeps its content clear of the system's bars, upright and on its side, and gives them the colours of the mode.
 * Android draws its status bar over the app: the area's own background is what shows behind it.
 */
export const SafeAreaStatusBar = memo(({ children }: { children?: ReactNode }) => {
  const backgroundColor = useKittenTheme()["background-basic-color-1"];
  const { isDarkMode } = useTavoroCtx();
  return (
    <SafeAreaProvider initialMetrics={firstMetrics}>
      <SafeAreaView edges={["top", "bottom"]} style={[styles.full, { backgroundColor }]}>
        <StatusBar
          backgroundColor={backgroundColor}
          barStyle={isDarkMode ? "light-content" : "dark-content"}
        />
        {children}
      </SafeAreaView>
    </SafeAreaProvider>
  );
});

const styles = StyleSheet.create({ full: { flex: 1 } });

import { memo, type ReactNode } from "react";
import { StatusBar, StyleSheet } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { ScreenEdges } from "@/ui-mobile/controls";
import { useKittenTheme, useTavoroCtx } from "@/ui-mobile/theme";

/**
 * Keeps its content clear of the system's bars, upright and on its side, and gives them the colours of the mode.
 * Android draws its status bar over the app: the area's own background is what shows behind it.
 */
export const SafeAreaStatusBar = memo(({ children }: { children?: ReactNode }) => {
  const backgroundColor = useKittenTheme()["background-basic-color-1"];
  const { isDarkMode } = useTavoroCtx();
  return (
    <ScreenEdges>
      <SafeAreaView edges={["top", "bottom"]} style={[styles.full, { backgroundColor }]}>
        <StatusBar
          backgroundColor={backgroundColor}
          barStyle={isDarkMode ? "light-content" : "dark-content"}
        />
        {children}
      </SafeAreaView>
    </ScreenEdges>
  );
});

const styles = StyleSheet.create({ full: { flex: 1 } });

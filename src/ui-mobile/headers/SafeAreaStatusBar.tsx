import { memo, type ReactNode } from "react";
import { StatusBar, StyleSheet } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { ScreenEdges } from "@/ui-mobile/controls";
import { useKittenTheme, useTavoroCtx } from "@/ui-mobile/theme";

/**
 * Keeps its content out of the system bars, in portrait and landscape, and sets the bars' colours. Android renders the
 * status bar on top of the app, so the background of this view is visible behind the bar.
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

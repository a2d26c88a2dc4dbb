/*
 * Draws the text of an explanation as a scrolling page around a web view that renders the
 * formulas. The page, the web view and its loading state share one background colour, so no edge
 * shows between them while the content loads.
 */
import { StyleSheet } from "react-native";
import { PageScroll } from "@/ui-mobile/column";
import { MathJaxComponent, writtenStyle } from "@/ui-mobile/html-view";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";

/**
 * Name of a theme colour. The styles need the colour looked up under this name, while the web view
 * component takes the name itself.
 */
export const TEXT_GROUND = "background-basic-color-1";

/** Text of an explanation, with rendered formulas. */
export function DescriptiveAnswerExplanation({ text }: { text: string }) {
  const backgroundColor = useKittenTheme()[TEXT_GROUND];
  const { sx } = useTheme();
  return (
    <PageScroll
      style={[styles.fill, { backgroundColor }]}
      contentContainerStyle={[styles.content, sx({ paddingHorizontal: 4, paddingBottom: 8 })]}
    >
      <MathJaxComponent
        isMathJax
        containerData={text}
        containerCss={writtenStyle}
        zoomValue="1.5"
        containerMargin="8"
        bgColor={TEXT_GROUND}
        // The web view is as high as its content. The `PageScroll` around it scrolls.
        scrollEnabled={false}
        loadingStyle={[styles.loading, { backgroundColor }]}
      />
    </PageScroll>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1 },
  loading: { flex: 1, alignItems: "center", justifyContent: "center" },
});

import { StyleSheet, View } from "react-native";
import { MathJaxComponent, writtenStyle } from "@/ui-mobile/html-view";
import { useKittenTheme, useTavoroCtx } from "@/ui-mobile/theme";

interface ArticleDetailProps {
  /** HTML from the school. HTML from learners must be passed through `safeHtml` first. */
  publishedContent: string;
  /** Font size in CSS pixels. `customPadding` has the same unit. */
  fontSize?: number;
  customPadding?: number;
}

const words = "p, h1, h2, h3, h4, h5, h6, ul, ol, li, div";

const articleCss = (color: string, linkColor: string, { fontSize }: Partial<ArticleDetailProps>) => `<style>
html, body { overflow: hidden; }
a { color: ${linkColor}; }
${words} { color: ${color}; }
${fontSize ? `p, div { font-size: ${fontSize}px; }` : ""}
img { border-radius: 5px; }
td, th { border: 1px solid ${color} !important; }
ol ul, ol ol { padding-left: 8px; }
</style>`;

/** Shows rich text in its full height. It has no scroll area of its own, because the surrounding screen scrolls. */
export function ArticleDetail({ publishedContent, fontSize, customPadding = 24 }: ArticleDetailProps) {
  const colors = useKittenTheme();
  const isDark = Boolean(useTavoroCtx().isDarkMode);
  if (!publishedContent) return null;
  const color = isDark ? "rgba(255,255,255,0.9)" : "rgba(0,0,0,0.9)";
  return (
    <View style={styles.article}>
      <MathJaxComponent
        key={String(isDark)}
        isMathJax
        scrollEnabled={false}
        zoomValue="10"
        bgColor="background-basic-color-4"
        containerData={`<div style="padding: 0 ${customPadding}px">${publishedContent}</div>`}
        containerCss={articleCss(color, colors["color-primary-500"], { fontSize }) + writtenStyle}
        loadingStyle={styles.loading}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  article: { marginTop: 8 },
  loading: { alignItems: "center", justifyContent: "center" },
});

import { useRef, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { pageAssetsUrl, WebFrame, type WebFrameHandle } from "@/platform/webview";
import { isOwnPage } from "@/ui-mobile/html-view";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import { editorPage, readReport, type TextStyleName, textStyles } from "./editorPage";

export interface HtmlEditorProps {
  /** The initial text. Later changes of this prop are ignored. */
  initialHtml: string;
  /** Accessible name of the field, and its placeholder. */
  label: string;
  /** Initial height. The editor grows with its text. */
  height: number;
  onChange: (html: string) => void;
  /** Called when the cursor moves or the text changes, with the distance from the editor's top to the cursor. */
  onCursor?: (offset: number) => void;
}

const signs: Record<TextStyleName, { sign: string; name: string; look: object }> = {
  strikeThrough: { sign: "S", name: "Strikethrough", look: { textDecorationLine: "line-through" } },
  bold: { sign: "B", name: "Bold", look: { fontWeight: "700" } },
  italic: { sign: "I", name: "Italic", look: { fontStyle: "italic" } },
  underline: { sign: "U", name: "Underline", look: { textDecorationLine: "underline" } },
};

interface ToolbarProps {
  /** Whether the editor has loaded. Until then the toolbar is empty, but already takes its space. */
  isReady: boolean;
  active: readonly TextStyleName[];
  onPress: (name: TextStyleName) => void;
}

function Toolbar({ isReady, active, onPress }: ToolbarProps) {
  const colors = useKittenTheme();
  return (
    <View
      style={[styles.toolbar, { borderTopColor: colors["color-basic-transparent-active"] }]}
      role="toolbar"
    >
      {isReady &&
        textStyles.map((name) => {
          const isActive = active.includes(name);
          const backgroundColor = isActive ? colors["color-primary-transparent-200"] : undefined;
          return (
            <Pressable
              key={name}
              role="button"
              aria-pressed={isActive}
              accessibilityLabel={signs[name].name}
              style={[styles.tool, { backgroundColor }]}
              onPress={() => onPress(name)}
            >
              <Text category="s1" style={signs[name].look}>
                {signs[name].sign}
              </Text>
            </Pressable>
          );
        })}
    </View>
  );
}

/** Returns a rich-text field and its toolbar as two elements, which the form renders. The field's value is HTML. */
export function useHtmlEditor({ initialHtml, label, height, onChange, onCursor }: HtmlEditorProps) {
  const colors = useKittenTheme();
  const frame = useRef<WebFrameHandle>(null);
  const [isReady, setReady] = useState(false);
  const [isFocused, setFocused] = useState(false);
  const [active, setActive] = useState<readonly TextStyleName[]>([]);
  const [textHeight, setTextHeight] = useState(0);
  const pageWith = (text: string) =>
    editorPage(text, {
      color: colors["text-basic-color"],
      background: colors["background-basic-color-4"],
      hint: colors["text-hint-color"],
      label,
    });
  const [html, setHtml] = useState(() => pageWith(initialHtml));
  const written = useRef(initialHtml);
  const hear = (text: string) => {
    const report = readReport(text);
    if (!report) return;
    const { event } = report;
    if (event === "ready") setReady(true);
    if (event === "ready" || event === "content") setTextHeight(report.height ?? 0);
    if (event === "content") {
      written.current = report.html ?? "";
      onChange(written.current);
    }
    if (event === "focus" || event === "blur") setFocused(event === "focus");
    if (event !== "styles") return;
    setActive(report.styles ?? []);
    onCursor?.(report.cursor ?? 0);
  };
  return {
    isFocused,
    blur: () => frame.current?.runScript("document.activeElement.blur();"),
    field: (
      <View style={{ height: Math.max(height, textHeight) }}>
        <WebFrame
          ref={frame}
          source={{ html, baseUrl: pageAssetsUrl }}
          onMessage={({ text }) => hear(text)}
          onRestart={() => setHtml(pageWith(written.current))}
          // A press on a link must not open it, because the learner is editing the text.
          shouldOpen={isOwnPage}
        />
      </View>
    ),
    toolbar: (
      <Toolbar
        isReady={isReady}
        active={active}
        onPress={(name) => frame.current?.runScript(`window.mark("${name}");`)}
      />
    ),
  };
}

const styles = StyleSheet.create({
  toolbar: { flexDirection: "row", minHeight: 53, borderTopWidth: 1, padding: 4, gap: 4 },
  tool: { width: 48, height: 44, alignItems: "center", justifyContent: "center", borderRadius: 4 },
});

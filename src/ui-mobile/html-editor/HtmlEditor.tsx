/*
 * Edits formatted text in a web page inside a `WebFrame`, with a native toolbar below it. Data
 * flows in two directions: the page sends text messages, which `hear` turns into state and
 * callbacks, and the toolbar and `blur` run scripts in the page. The page holds the text itself;
 * this component holds only the focus, the active styles and whether the page is ready.
 */
import { type Ref, useImperativeHandle, useRef, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { WebFrame, type WebFrameHandle } from "@/platform/webview";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";
import { editorPage, readReport, type TextStyleName, textStyles } from "./editorPage";

export interface HtmlEditorHandle {
  blur: () => void;
}

export interface HtmlEditorProps {
  /** What stands there at first; later values are not taken over. */
  initialHtml: string;
  /** Names the field. */
  label: string;
  /**
   * Height of the page alone. The toolbar adds 53 below it: 44 for a button, 8 for padding and 1
   * for its border.
   */
  height: number;
  onChange: (html: string) => void;
  onFocusChange?: (isFocused: boolean) => void;
  /** How far below the editor's top the cursor stands. */
  onCursor?: (offset: number) => void;
  ref?: Ref<HtmlEditorHandle>;
}

/**
 * The record type requires an entry for each style name, so a new style can't be added without its
 * sign and its name for screen readers.
 */
const signs: Record<TextStyleName, { sign: string; name: string; look: object }> = {
  strikeThrough: { sign: "S", name: "Strikethrough", look: { textDecorationLine: "line-through" } },
  bold: { sign: "B", name: "Bold", look: { fontWeight: "700" } },
  italic: { sign: "I", name: "Italic", look: { fontStyle: "italic" } },
  underline: { sign: "U", name: "Underline", look: { textDecorationLine: "underline" } },
};

interface ToolbarProps {
  active: readonly TextStyleName[];
  onPress: (name: TextStyleName) => void;
}

/**
 * Keeps no state. A press only asks the page to change the style, and the button looks active once
 * the page has reported it.
 */
function Toolbar({ active, onPress }: ToolbarProps) {
  const colors = useKittenTheme();
  return (
    <View style={[styles.toolbar, { borderTopColor: colors["border-basic-color-4"] }]} role="toolbar">
      {textStyles.map((name) => {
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

/** A field for text with marks, which it gives as HTML. */
export function HtmlEditor(props: HtmlEditorProps) {
  const { initialHtml, label, height, onChange, onFocusChange, onCursor } = props;
  const colors = useKittenTheme();
  const { theme } = useTheme();
  const frame = useRef<WebFrameHandle>(null);
  // The toolbar is hidden until the page reports `ready`, because its buttons call `window.mark`
  // inside the page.
  const [isReady, setReady] = useState(false);
  const [isFocused, setFocused] = useState(false);
  const [active, setActive] = useState<readonly TextStyleName[]>([]);
  // Built once, on the first render. If it followed the props, each edit that the caller stores
  // and passes back would change the source of the page. For the same reason, the page keeps the
  // colours and the placeholder it started with.
  const [html] = useState(() =>
    editorPage(initialHtml, {
      color: colors["text-basic-color"],
      background: colors["background-basic-color-1"],
      placeholder: label,
    }),
  );
  useImperativeHandle(props.ref, () => ({
    // The cursor is inside the page, so the focus must be removed by a script there. Before the
    // frame is mounted, this does nothing.
    blur: () => frame.current?.runScript("document.activeElement.blur();"),
  }));
  const changeFocus = (next: boolean) => {
    setFocused(next);
    onFocusChange?.(next);
  };
  // Handles one message from the page. A message that gives no report is ignored.
  const hear = (text: string) => {
    const report = readReport(text);
    if (report?.event === "ready") setReady(true);
    // A report without HTML counts as an empty text, so the caller gets a string in either case.
    if (report?.event === "content") onChange(report.html ?? "");
    if (report?.event === "focus" || report?.event === "blur") changeFocus(report.event === "focus");
    // Stops here for other events. Otherwise a `content` report, for example, would switch off the
    // active buttons and report a cursor offset of 0.
    if (report?.event !== "styles") return;
    setActive(report.styles ?? []);
    onCursor?.(report.cursor ?? 0);
  };
  const borderColor = colors[isFocused ? "color-primary-500" : "border-basic-color-4"];
  return (
    <View style={[styles.box, { borderColor, borderRadius: theme.radii.mediumComponent as number }]}>
      <WebFrame
        ref={frame}
        source={{ html }}
        style={{ height }}
        onMessage={({ text }) => hear(text)}
        // Links in the text are there to be edited.
        shouldOpen={(url) => url.startsWith("about:")}
      />
      {isReady && (
        <Toolbar active={active} onPress={(name) => frame.current?.runScript(`window.mark("${name}");`)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { borderWidth: 1, overflow: "hidden" },
  toolbar: { flexDirection: "row", borderTopWidth: 1, padding: 4, gap: 4 },
  tool: { width: 48, height: 44, alignItems: "center", justifyContent: "center", borderRadius: 4 },
});

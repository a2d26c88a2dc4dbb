import { useState } from "react";
import {
  type ColorValue,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { Text } from "@/ui-mobile/text";

export interface CodeCellsProps {
  pinCount?: number;
  onCodeChanged?: (code: string) => void;
  cellStyle?: StyleProp<TextStyle>;
  /** Marks the cell that is written next. */
  selectionColor?: ColorValue;
  autoFocusOnLoad?: boolean;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

/** One invisible input over a row of cells: pasting, the phone's suggestions and screen readers work as usual. */
export function CodeCells(props: CodeCellsProps) {
  const { pinCount = 6, onCodeChanged, cellStyle, selectionColor, autoFocusOnLoad, style } = props;
  const [code, setCode] = useState("");
  const [isFocused, setFocused] = useState(false);
  const change = (text: string) => {
    const next = text.replace(/\D/g, "").slice(0, pinCount);
    setCode(next);
    if (next !== code) onCodeChanged?.(next);
  };
  const nextCell = Math.min(code.length, pinCount - 1);
  return (
    <View style={style}>
      <View aria-hidden style={styles.row}>
        {Array.from({ length: pinCount }, (_, cell) => (
          <Text
            // biome-ignore lint/suspicious/noArrayIndexKey: a cell is known by its position
            key={cell}
            style={[
              styles.cell,
              cellStyle,
              isFocused && cell === nextCell && { borderColor: selectionColor },
            ]}
          >
            {code[cell] ?? ""}
          </Text>
        ))}
      </View>
      <TextInput
        allowFontScaling={false}
        accessibilityLabel={props.accessibilityLabel}
        value={code}
        onChangeText={change}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        autoFocus={autoFocusOnLoad}
        keyboardType="number-pad"
        textContentType="oneTimeCode"
        autoComplete="one-time-code"
        selectionColor={selectionColor}
        caretHidden
        style={styles.input}
      />
    </View>
  );
}

const HEIGHT = 46;
/** Six of them fill the line of a phone. */
const WIDEST = 56;

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 8 },
  cell: {
    flex: 1,
    maxWidth: WIDEST,
    height: HEIGHT,
    lineHeight: HEIGHT - 4,
    fontSize: 18,
    textAlign: "center",
  },
  // Drawn without colour rather than transparent as a whole: iOS gives no touches to what can't be seen.
  input: {
    position: "absolute",
    top: 0,
    left: 0,
    right: 0,
    height: HEIGHT,
    color: "transparent",
    outlineStyle: "solid",
    outlineWidth: 0,
  },
});

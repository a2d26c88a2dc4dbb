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
  /** Border colour of the cell for the next digit. */
  selectionColor?: ColorValue;
  autoFocusOnLoad?: boolean;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * A field for a code, with one cell for each digit. The cells only show the digits, which are typed into an invisible
 * text input on top of them. With a separate input for each digit, pasting, the phone's code suggestions and screen
 * readers wouldn't work as usual.
 */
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
            // biome-ignore lint/suspicious/noArrayIndexKey: cells have no id, only a position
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
/** Maximum width of a cell. On phones, six cells fill the row. */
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
  // Only the text is transparent, not the whole input, because iOS sends no touches to a view with an opacity of 0.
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

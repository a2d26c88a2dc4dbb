/*
 * Places a label in capitals above the code cells and gives the cells their colours and border
 * from the theme. Typing and the code itself are left to `CodeCells`, which receives the caller's
 * remaining props.
 */
import { View } from "react-native";
import { moderateScale } from "@/ui-mobile/sizes";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";
import { CodeCells, type CodeCellsProps } from "./CodeCells";

export interface OtpInputProps extends Partial<CodeCellsProps> {
  /** The label is shown in capitals. */
  label?: string;
}

/** Cells for a code that was sent to the learner. */
export function OtpInput({ label = "", style, ...cells }: OtpInputProps) {
  const { sx, theme } = useTheme();
  const colors = useKittenTheme();
  // A radius or width of 0 from the theme is kept, since `??` falls back to 4 only for null or
  // undefined.
  const cell = {
    backgroundColor: colors["background-basic-color-1"],
    borderColor: colors["border-field-color"],
    color: colors["text-basic-color"],
    borderRadius: theme.pinInput?.borderRadius ?? 4,
    borderWidth: theme.pinInput?.borderWidth ?? 4,
  };
  // `cells` is spread after the defaults, so a caller's `cellStyle` replaces the themed style as a
  // whole instead of merging with it. `style` is added after the bottom padding and can override
  // it.
  return (
    <View style={sx({ minHeight: 9 })}>
      <Text category="label" style={sx({ marginBottom: 2 })}>
        {label.toLocaleUpperCase()}
      </Text>
      <CodeCells
        accessibilityLabel={label}
        cellStyle={cell}
        selectionColor={colors["text-basic-color"]}
        autoFocusOnLoad={false}
        {...cells}
        style={[{ paddingBottom: moderateScale(22) }, style]}
      />
    </View>
  );
}

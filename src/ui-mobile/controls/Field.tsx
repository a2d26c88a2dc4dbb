/*
 * Stacks a label, a control and a caption in one view, so that form controls share the same
 * spacing.
 */
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { renderText, type Slot, type StatusInput } from "@/ui-mobile/text";

export interface FieldProps {
  label?: Slot;
  caption?: Slot;
  status?: StatusInput;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Fixed options for the label text. The component renames its `label` prop to `name`, because this
 * constant already has that name.
 */
const label = { category: "label", style: { marginBottom: 8 } } as const;

/** A control with its label above and its caption below. */
export function Field({ label: name, caption, status, style, children }: FieldProps) {
  // An empty string is skipped, so its margin doesn't take up space.
  return (
    <View style={style}>
      {name !== "" && renderText(name, label)}
      {children}
      {caption !== "" &&
        renderText(caption, { category: "c1", appearance: "hint", status, style: { marginTop: 4 } })}
    </View>
  );
}

/*
 * Shows a short note in a popover, with optional accessories on both sides of the text. It adds
 * only colours and content: the remaining props go to `Popover` as they are, and `onBackdropPress`
 * becomes its `onClose`.
 */
import { StyleSheet, View } from "react-native";
import { renderSlot, renderText, type Slot } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import { Popover, type PopoverProps } from "./Popover";

export interface TooltipProps extends Omit<PopoverProps, "onClose" | "tipColor" | "children"> {
  onBackdropPress?: () => void;
  accessoryLeft?: Slot;
  accessoryRight?: Slot;
  children?: Slot;
}

export function Tooltip(props: TooltipProps) {
  const { onBackdropPress, accessoryLeft, accessoryRight, children, style, ...popover } = props;
  const theme = useKittenTheme();
  // One colour for the frame, its border and the tip, so that they look like one piece.
  const ground = theme["background-alternative-color-1"];
  const offered = { style: { width: 14, height: 14, tintColor: theme["text-alternate-color"] } };
  // Comes before the caller's `style`, which can therefore override it.
  const color = { backgroundColor: ground, borderColor: ground };
  return (
    <Popover {...popover} onClose={onBackdropPress} tipColor={ground} style={[color, style]}>
      <View role="tooltip" aria-live="polite" style={styles.note}>
        {renderSlot(accessoryLeft, offered)}
        {renderText(children, { category: "c1", appearance: "alternative", style: styles.text })}
        {renderSlot(accessoryRight, offered)}
      </View>
    </Popover>
  );
}

const styles = StyleSheet.create({
  note: { flexDirection: "row", alignItems: "center", gap: 8, paddingHorizontal: 12, paddingVertical: 8 },
  text: { flexShrink: 1 },
});

/*
 * Draws a bar with a title and subtitle between two accessories. With "start", the flex row places
 * the title between them. With "center", the title lies in a layer over the whole bar, outside the
 * row, so its padding has to be worked out from measured widths: `onLayout` stores them, and the
 * next render uses them. Until then they count as 0.
 */
import { useState } from "react";
import { type LayoutChangeEvent, StyleSheet, View, type ViewProps } from "react-native";
import { renderSlot, renderText, type Slot } from "@/ui-mobile/text";
import { perTheme, useKittenTheme } from "@/ui-mobile/theme";
import { useLayerTitleId } from "./layerTitle";

export interface TopNavigationProps extends ViewProps {
  title?: Slot;
  subtitle?: Slot;
  alignment?: "start" | "center";
  /** "control" is for bars on top of images: no background, light text. */
  appearance?: "default" | "control" | (string & {});
  accessoryLeft?: Slot;
  accessoryRight?: Slot;
}

const stylesOf = perTheme((theme, isControl: boolean) => ({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 56,
    paddingHorizontal: 6,
    backgroundColor: isControl ? "transparent" : theme["background-basic-color-1"],
  },
}));

type Part = "bar" | "left" | "right" | "title";

/** Space between the title and the accessories. */
const GAP = 12;

/**
 * The padding of a centred title. The title is in the middle of the bar if it fits there between the accessories. A
 * longer title takes all the space between them.
 */
function useCentring(isCentered: boolean) {
  const [widths, setWidths] = useState({ bar: 0, left: 0, right: 0, title: 0 });
  // The state hook must stay above this return, because the order of hooks must not change with
  // the alignment.
  if (!isCentered) return { measure: () => undefined, sides: undefined };
  const measure = (part: Part) => (event: LayoutChangeEvent) => {
    const width = Math.round(event.nativeEvent.layout.width);
    // Returning the same object for an unchanged width lets React skip the update, which ends the
    // cycle of measuring and rendering.
    setWidths((known) => (known[part] === width ? known : { ...known, [part]: width }));
  };
  const { bar, left, right, title } = widths;
  const wider = Math.max(left, right) + GAP;
  // The title can't grow beyond the padded space, so one that nearly fills it counts as long. The
  // 2 allows for rounded widths. In a bar of 360 with accessories of 44 and 88, `wider` is 100 and
  // the limit 158. A title of 120 stays centred; one of 160 gets paddings of 56 and 100 and may
  // grow to 204.
  const isLong = title > 0 && title >= bar - 2 * wider - 2;
  const sides = isLong
    ? { paddingLeft: left + GAP, paddingRight: right + GAP }
    : { paddingHorizontal: wider };
  return { measure, sides };
}

export function TopNavigation(props: TopNavigationProps) {
  const { title, subtitle, alignment = "start", appearance = "default", style, ...more } = props;
  const { accessoryLeft, accessoryRight, ...rest } = more;
  const isControl = appearance === "control";
  const isCentered = alignment === "center";
  const { measure, sides } = useCentring(isCentered);
  const { bar } = stylesOf(useKittenTheme(), isControl);
  const status = isControl ? "control" : "basic";
  const line = { numberOfLines: 1, style: isCentered && styles.inTheMiddle };
  // The centred layer also covers the accessories' area. With "box-none", it takes no touches
  // itself.
  return (
    <View {...rest} style={[bar, style]} onLayout={measure("bar")}>
      <View style={styles.accessory} onLayout={measure("left")}>
        {renderSlot(accessoryLeft)}
      </View>
      <View pointerEvents="box-none" style={isCentered ? [styles.centered, sides] : styles.title}>
        <View
          id={useLayerTitleId()}
          pointerEvents="box-none"
          style={isCentered && styles.words}
          onLayout={measure("title")}
        >
          {title !== "" && renderText(title, { category: "s1", status, role: "heading", level: 1, ...line })}
          {subtitle !== "" &&
            renderText(subtitle, {
              category: "c1",
              status,
              appearance: isControl ? "default" : "hint",
              ...line,
            })}
        </View>
      </View>
      <View style={[styles.accessory, styles.atEnd]} onLayout={measure("right")}>
        {renderSlot(accessoryRight)}
      </View>
    </View>
  );
}

/**
 * `atEnd` matters for a centred title: that title takes no space in the row, so the right
 * accessory would otherwise follow directly after the left one.
 */
const styles = StyleSheet.create({
  accessory: { flexDirection: "row", alignItems: "center", zIndex: 1 },
  atEnd: { marginLeft: "auto" },
  title: { flex: 1, paddingHorizontal: 8 },
  words: { maxWidth: "100%" },
  inTheMiddle: { textAlign: "center" },
  centered: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
});

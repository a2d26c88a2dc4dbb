import { useState } from "react";
import { type LayoutChangeEvent, StyleSheet, View, type ViewProps } from "react-native";
import { perTheme, useKittenTheme } from "@/ui-mobile/theme";
import { renderSlot, renderText, type Slot } from "./slot";

export interface TopNavigationProps extends ViewProps {
  title?: Slot;
  subtitle?: Slot;
  alignment?: "start" | "center";
  /** "control" is drawn on pictures: no background, light texts. */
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

/** A centred title keeps clear of the wider of the two accessories. */
function useAccessoryWidth() {
  const [widths, setWidths] = useState({ left: 0, right: 0 });
  const measure = (side: "left" | "right") => (event: LayoutChangeEvent) => {
    const { width } = event.nativeEvent.layout;
    setWidths((known) => (known[side] === width ? known : { ...known, [side]: width }));
  };
  return { width: Math.max(widths.left, widths.right), measure };
}

export function TopNavigation(props: TopNavigationProps) {
  const { title, subtitle, alignment = "start", appearance = "default", style, ...more } = props;
  const { accessoryLeft, accessoryRight, ...rest } = more;
  const isControl = appearance === "control";
  const isCentered = alignment === "center";
  const { width, measure } = useAccessoryWidth();
  const { bar } = stylesOf(useKittenTheme(), isControl);
  const status = isControl ? "control" : "basic";
  return (
    <View {...rest} style={[bar, style]}>
      <View style={styles.accessory} onLayout={isCentered ? measure("left") : undefined}>
        {renderSlot(accessoryLeft)}
      </View>
      <View
        pointerEvents="box-none"
        style={isCentered ? [styles.centered, { paddingHorizontal: width + 12 }] : styles.title}
      >
        {title !== "" && renderText(title, { category: "s1", status, numberOfLines: 1, role: "heading" })}
        {subtitle !== "" &&
          renderText(subtitle, {
            category: "c1",
            status,
            appearance: isControl ? "default" : "hint",
            numberOfLines: 1,
          })}
      </View>
      <View style={[styles.accessory, styles.atEnd]} onLayout={isCentered ? measure("right") : undefined}>
        {renderSlot(accessoryRight)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  accessory: { flexDirection: "row", alignItems: "center", zIndex: 1 },
  atEnd: { marginLeft: "auto" },
  title: { flex: 1, paddingHorizontal: 8 },
  centered: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
});

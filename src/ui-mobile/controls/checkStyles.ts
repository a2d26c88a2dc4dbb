import type { ViewStyle } from "react-native";
import { perTheme, readableFill } from "@/ui-mobile/theme";
import type { Status } from "./status";

const SIDE = 22;

/** The mark of check boxes, radio buttons and switches. */
export const checkStyles = perTheme((theme, status: Status, isChecked: boolean, isDisabled: boolean) => {
  const color = theme[`color-${status === "basic" ? "primary" : status}-default`];
  const fill = readableFill(color, theme["text-control-color"], theme["color-basic-1000"]);
  const edge = status === "control" ? theme["color-control-default"] : theme["color-basic-600"];
  const mark: ViewStyle = {
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 2,
    borderColor: isChecked ? fill.background : edge,
    backgroundColor: isChecked ? fill.background : "transparent",
    opacity: isDisabled ? 0.4 : 1,
  };
  return {
    row: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 44 },
    box: { ...mark, width: SIDE, height: SIDE, borderRadius: 4 },
    ring: { ...mark, width: SIDE, height: SIDE, borderRadius: SIDE / 2, backgroundColor: "transparent" },
    dot: {
      width: 10,
      height: 10,
      borderRadius: 5,
      backgroundColor: isChecked ? fill.background : "transparent",
    },
    track: {
      ...mark,
      alignItems: "flex-start",
      width: 48,
      height: 28,
      borderRadius: 14,
      backgroundColor: isChecked ? fill.background : theme["color-basic-transparent-200"],
    },
    thumb: { width: 18, height: 18, borderRadius: 9, backgroundColor: isChecked ? fill.label : edge },
    tick: { height: 14, tintColor: fill.label } as ViewStyle,
    dash: { width: 10, height: 2, backgroundColor: fill.label },
    label: { flexShrink: 1, ...(isDisabled && { color: theme["text-hint-color"] }) },
  };
});

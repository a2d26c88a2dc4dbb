import type { ViewStyle } from "react-native";
import type { Status } from "@/ui-mobile/text";
import { perTheme } from "@/ui-mobile/theme";

const SIDE = 22;

/**
 * Extra touch area on the left and right of a small control that has no label. Above and below the control,
 * such an area would overlap the neighbouring rows and take their touches.
 */
export const markSlop = { left: 8, right: 8 };

/** Styles of check boxes, radio buttons and switches. */
export const checkStyles = perTheme((theme, status: Status, isChecked: boolean, isDisabled: boolean) => {
  const name = status === "basic" ? "primary" : status;
  const [fill, label] = [theme[`fill-${name}-color`], theme[`label-${name}-color`]];
  const edge = status === "control" ? theme["color-control-default"] : theme["color-basic-600"];
  const mark: ViewStyle = {
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 2,
    borderColor: isChecked ? fill : edge,
    backgroundColor: isChecked ? fill : "transparent",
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
      backgroundColor: isChecked ? fill : "transparent",
    },
    track: {
      ...mark,
      alignItems: "flex-start",
      width: 48,
      height: 28,
      borderRadius: 14,
      backgroundColor: isChecked ? fill : theme["color-basic-transparent-200"],
    },
    thumb: { width: 18, height: 18, borderRadius: 9, backgroundColor: isChecked ? label : edge },
    tick: { height: 14, tintColor: label } as ViewStyle,
    label: { flexShrink: 1, ...(isDisabled && { color: theme["text-hint-color"] }) },
  };
});

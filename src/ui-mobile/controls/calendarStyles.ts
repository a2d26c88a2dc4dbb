import type { ViewStyle } from "react-native";
import { perTheme, readableFill } from "@/ui-mobile/theme";

export const DAY_SIZE = 40;

export const cellStyles = perTheme((theme, isSelected: boolean, isToday: boolean, isMuted: boolean) => {
  const fill = readableFill(
    theme["color-primary-default"],
    theme["text-control-color"],
    theme["color-basic-1000"],
  );
  const cell: ViewStyle = {
    alignItems: "center",
    justifyContent: "center",
    borderRadius: DAY_SIZE / 2,
    borderWidth: 1,
    borderColor: isToday ? theme["text-primary-color"] : "transparent",
    backgroundColor: isSelected ? fill.background : "transparent",
  };
  const plain = theme[isMuted ? "text-disabled-color" : "text-basic-color"];
  return {
    day: { ...cell, width: DAY_SIZE, height: DAY_SIZE },
    choice: { ...cell, width: "33.33%", height: 48 },
    label: { color: isSelected ? fill.label : plain },
  };
});

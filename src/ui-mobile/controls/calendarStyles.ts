/*
 * Works out the look of calendar cells from three flags: for the label, selection wins over
 * muting, while today's border depends on neither.
 */
import type { ViewStyle } from "react-native";
import { perTheme } from "@/ui-mobile/theme";

export const DAY_SIZE = 40;

export const cellStyles = perTheme((theme, isSelected: boolean, isToday: boolean, isMuted: boolean) => {
  // The border is there even when transparent, so that marking today doesn't shift the content.
  const cell: ViewStyle = {
    alignItems: "center",
    justifyContent: "center",
    borderRadius: DAY_SIZE / 2,
    borderWidth: 1,
    borderColor: isToday ? theme["text-primary-color"] : "transparent",
    backgroundColor: isSelected ? theme["fill-primary-color"] : "transparent",
  };
  const plain = theme[isMuted ? "text-disabled-color" : "text-basic-color"];
  return {
    day: { ...cell, width: DAY_SIZE, height: DAY_SIZE },
    choice: { ...cell, width: "33.33%", height: 48 },
    label: { color: isSelected ? theme["label-primary-color"] : plain },
  };
});

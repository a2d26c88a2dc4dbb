import { View } from "react-native";
import { heightOf, nameOf } from "./heights";
import type { ProductWidgetListProps } from "./models";

/** Keeps as much room as the widgets will need, until their code is there. */
export const WidgetsRoom = ({ header = {} }: ProductWidgetListProps) => (
  <View
    style={{
      height: header.order?.reduce((sum, key) => sum + (heightOf(nameOf(key, header)) ?? 0), 0),
    }}
  />
);

import { View, type ViewProps } from "react-native";
import { perTheme, useKittenTheme } from "@/ui-mobile/theme";

const stylesOf = perTheme((theme) => ({
  // See-through, so that it shows on the ground of screens as well as on that of cards.
  line: { height: 1, backgroundColor: theme["color-basic-transparent-active"] },
}));

export function Divider({ style, ...rest }: ViewProps) {
  return <View role="separator" {...rest} style={[stylesOf(useKittenTheme()).line, style]} />;
}

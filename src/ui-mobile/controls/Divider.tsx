import { View, type ViewProps } from "react-native";
import { perTheme, useKittenTheme } from "@/ui-mobile/theme";

const stylesOf = perTheme((theme) => ({
  line: { height: 1, backgroundColor: theme["border-basic-color-3"] },
}));

export function Divider({ style, ...rest }: ViewProps) {
  return <View role="separator" {...rest} style={[stylesOf(useKittenTheme()).line, style]} />;
}

import { type DimensionValue, View } from "react-native";
import type { IconName } from "@/assets";
import { StatusIcon } from "@/ui-mobile/icons";
import { type StatusInput, Text } from "@/ui-mobile/text";
import { useTheme } from "@/ui-mobile/theme";

export interface CaptionProps {
  caption?: string;
  captionIconName?: IconName;
  status?: StatusInput;
  width: DimensionValue;
}

/**
 * An error message or a hint below a field. An empty caption still takes up its height, so that the layout doesn't move
 * when a message appears.
 */
export function Caption({ caption = "", captionIconName, status, width }: CaptionProps) {
  const { sx } = useTheme();
  return (
    <View style={sx({ flexDirection: "row", alignItems: "center", marginTop: 1, minHeight: "iconSize" })}>
      {captionIconName ? <StatusIcon name={captionIconName} status={status ?? undefined} /> : null}
      <Text category="c1" accessibilityLiveRegion="polite" style={[sx({ marginLeft: 1 }), { width }]}>
        {caption}
      </Text>
    </View>
  );
}

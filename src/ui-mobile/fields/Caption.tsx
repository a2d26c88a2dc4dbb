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

/** The line below a field: what is wrong with it, or a hint. */
export function Caption({ caption = "", captionIconName, status, width }: CaptionProps) {
  const { sx } = useTheme();
  return (
    <View style={sx({ flexDirection: "row", alignItems: "center", marginTop: 1 })}>
      {captionIconName ? <StatusIcon name={captionIconName} status={status ?? undefined} /> : null}
      {/* An empty text is as high as a line on phones. */}
      <Text
        category="c1"
        accessibilityLiveRegion="polite"
        style={[sx({ marginLeft: 1 }), { width }, !caption && { height: 0 }]}
      >
        {caption}
      </Text>
    </View>
  );
}

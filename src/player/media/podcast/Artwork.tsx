import { View } from "react-native";
import { Picture } from "@/ui-mobile/images";
import { Text } from "@/ui-mobile/text";
import { linearGradient, useKittenTheme } from "@/ui-mobile/theme";

const centred = { alignItems: "center", justifyContent: "center", padding: 16 } as const;

interface ArtworkProps {
  side: number;
  title: string;
  artwork?: string;
}

/**
 * Artwork of an audio slide. The title is shown on a coloured background until the artwork has loaded, and if the slide
 * has no artwork.
 */
export function Artwork({ side, title, artwork }: ArtworkProps) {
  const colors = useKittenTheme();
  const [light, strong] = [colors["color-primary-200"], colors["color-primary-600"]];
  const size = { width: side, height: side };
  return (
    <View
      style={[
        size,
        centred,
        { borderRadius: 8, overflow: "hidden" },
        linearGradient("to bottom right", artwork ? [strong, strong] : [light, strong]),
      ]}
    >
      <Text category="h5" status="basic" style={{ textAlign: "center" }}>
        {title}
      </Text>
      {artwork && (
        <Picture source={{ uri: artwork }} resizeMode="contain" style={[size, { position: "absolute" }]} />
      )}
    </View>
  );
}

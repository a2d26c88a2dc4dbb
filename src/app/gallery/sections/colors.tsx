/*
 * Shows the theme's palette as labelled swatches, one specimen per colour family and one for the
 * backgrounds. Colours are looked up by token while rendering, so they follow the dark switch.
 */
import { View } from "react-native";
import { Text } from "@/ui-mobile/text";
import { colorNamed, useKittenTheme } from "@/ui-mobile/theme";
import { Row } from "../Row";
import type { GallerySection } from "../section";

const shades = [100, 200, 300, 400, 500, 600, 700, 800, 900];

/**
 * Four swatches fill a cell exactly: 4 × 76 plus 3 gaps of 8 is 328. The label drops a leading
 * "color-" only, so "color-info-100" reads "info-100" and "background-basic-color-1" stays whole.
 */
function Swatches({ tokens }: { tokens: readonly string[] }) {
  const theme = useKittenTheme();
  return (
    <Row>
      {tokens.map((token) => (
        <View key={token} style={{ width: 76, gap: 4 }}>
          <View
            style={{
              height: 32,
              borderRadius: 4,
              borderWidth: 1,
              borderColor: theme["border-basic-color-5"],
              backgroundColor: colorNamed(theme, token),
            }}
          />
          <Text category="c1">{token.replace(/^color-/, "")}</Text>
        </View>
      ))}
    </Row>
  );
}

/**
 * Turns a family name into nine tokens, from "color-primary-100" to "color-primary-900" for
 * "primary".
 */
const family = (name: string) => ({
  name,
  show: <Swatches tokens={shades.map((shade) => `color-${name}-${shade}`)} />,
});

export const colors: GallerySection = {
  title: "Colours",
  specimens: [
    ...["primary", "info", "warning", "success", "danger", "basic"].map(family),
    {
      name: "backgrounds",
      show: <Swatches tokens={[1, 2, 3, 4].map((level) => `background-basic-color-${level}`)} />,
    },
  ],
};

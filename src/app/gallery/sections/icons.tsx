/*
 * Shows every icon the app has a constant for, followed by one icon in six status colours. The
 * first specimen is built from the constants themselves, so a new icon appears without a change
 * here.
 */
import { View } from "react-native";
import { iconConstants } from "@/assets";
import { Icon, StatusIcon } from "@/ui-mobile/icons";
import { Text } from "@/ui-mobile/text";
import { Row } from "../Row";
import type { GallerySection } from "../section";

/**
 * Pairs of constant name and glyph, in the order in which the constants are defined.
 */
const names = Object.entries(iconConstants);

/**
 * The caption is the name of the constant, while the icon is drawn from its value. The name also
 * serves as React key: object keys are unique, whereas two constants may share a glyph.
 */
export const icons: GallerySection = {
  title: "Icons",
  specimens: [
    {
      name: "All names",
      isWide: true,
      show: (
        <Row>
          {names.map(([key, glyph]) => (
            <View key={key} style={{ width: 92, alignItems: "center", gap: 4, paddingVertical: 4 }}>
              <Icon name={glyph} style={{ height: 24 }} />
              <Text category="c1" numberOfLines={1}>
                {key}
              </Text>
            </View>
          ))}
        </Row>
      ),
    },
    {
      name: "Statuses",
      show: (
        <Row>
          {["primary", "secondary", "accent", "success", "error", "basic"].map((status) => (
            <StatusIcon
              key={status}
              name={iconConstants.checkCircleFilled}
              status={status}
              style={{ height: 24 }}
            />
          ))}
        </Row>
      ),
    },
  ],
};

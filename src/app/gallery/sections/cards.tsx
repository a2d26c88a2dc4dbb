/*
 * Shows card frames, a card with header and footer, card statuses, avatars and dividers. The
 * frames all hold the same sample content, so that they differ only in their appearance.
 */
import { View } from "react-native";
import { pictureSource } from "@/assets";
import { CardBase } from "@/ui-mobile/cards";
import { Avatar } from "@/ui-mobile/images";
import { Divider } from "@/ui-mobile/loading";
import { Card, Text } from "@/ui-mobile/text";
import { Row } from "../Row";
import { Surface } from "../Surface";
import type { GallerySection } from "../section";

const nothing = () => undefined;
/**
 * A component rather than a shared element, though it has no state; each frame renders its own
 * instance.
 */
const Lesson = () => (
  <>
    <Text category="s1">Light and shadow</Text>
    <Text category="p2" appearance="hint">
      12 lessons • 3 hours
    </Text>
  </>
);

/**
 * The frame specimens are generated and spread into the list, which gives names such as "Frame:
 * outline" that stay unique as keys. The avatar sizes need `as const`, since a plain array would
 * widen them to `string`, while the card appearances and statuses are passed as plain strings. The
 * dividers lie on a card background, so that they are seen as they would be inside a card.
 */
export const cards: GallerySection = {
  title: "Cards",
  specimens: [
    ...["elevated", "outline", "filled", "none"].map((appearance) => ({
      name: `Frame: ${appearance}`,
      show: (
        <CardBase appearance={appearance} onPress={nothing}>
          <Lesson />
        </CardBase>
      ),
    })),
    {
      name: "Card with header and footer",
      show: (
        <Card
          header={<Text category="s1">Address</Text>}
          footer={<Text category="c1">Used for invoices</Text>}
        >
          <Text>14, Lake Road, Kochi</Text>
        </Card>
      ),
    },
    {
      name: "Statuses",
      show: (
        <View style={{ gap: 8 }}>
          {["primary", "success", "error"].map((status) => (
            <Card key={status} status={status}>
              <Text>{status}</Text>
            </Card>
          ))}
        </View>
      ),
    },
    {
      name: "Avatars",
      show: (
        <Row>
          {(["tiny", "small", "medium", "large", "giant"] as const).map((size) => (
            <Avatar key={size} size={size} source={pictureSource("logo")} />
          ))}
        </Row>
      ),
    },
    {
      name: "Lines",
      show: (
        <Surface>
          <View style={{ gap: 12 }}>
            <Divider variant="full-bleed" />
            <Divider status="primary" size="small" />
            <Divider variant="inset" insetWidth="70%" />
          </View>
        </Surface>
      ),
    },
  ],
};

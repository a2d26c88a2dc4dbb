/*
 * Lists small pieces found around a lesson as ready elements, since none needs state here. The
 * swipe indicator gets a parent with a fixed height of 24, and the press on what comes next does
 * nothing.
 */
import { View } from "react-native";
import { DiscussionAvatar, PlayerTabLabel, SwipeFromBottomIndicator, UpNext } from "@/ui-mobile/player";
import type { GallerySection } from "../section";

export const player: GallerySection = {
  title: "Around lessons",
  specimens: [
    { name: "Somebody without a picture", show: <DiscussionAvatar /> },
    { name: "A tab's name", show: <PlayerTabLabel title="Discussions" /> },
    { name: "What comes next", show: <UpNext onPress={() => undefined} /> },
    {
      name: "What can be swiped up",
      show: (
        <View style={{ height: 24 }}>
          <SwipeFromBottomIndicator />
        </View>
      ),
    },
  ],
};

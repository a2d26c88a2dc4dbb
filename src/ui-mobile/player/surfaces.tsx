/*
 * Provides the themed background of the player, a loading view built on it, and the swipe handle.
 */
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { Layout, type Level } from "@/ui-mobile/layout";
import { Spinner } from "@/ui-mobile/loading";
import { useKittenTheme } from "@/ui-mobile/theme";

/**
 * Fills the parent and centres the content. `PlayerLoader` passes no style and relies on this to
 * keep its spinner in the middle.
 */
const centred = { width: "100%", height: "100%", alignItems: "center", justifyContent: "center" } as const;

interface ContainerProps {
  style?: StyleProp<ViewStyle>;
  level?: Level;
  children?: ReactNode;
}

/**
 * The default style applies just when `style` is left out. A given style replaces it completely,
 * including the full size.
 */
export const PlayerContainer = ({ style = centred, level = "2", children }: ContainerProps) => (
  <Layout level={level} style={style}>
    {children}
  </Layout>
);

export const PlayerLoader = () => (
  <PlayerContainer level="4">
    <Spinner size="medium" status="primary" />
  </PlayerContainer>
);

/** A handle at the bottom of the player. It shows that the list below can be swiped up. */
export const SwipeFromBottomIndicator = () => (
  <View style={[handle, { backgroundColor: useKittenTheme()["text-basic-color"] }]} />
);

/**
 * Positioned absolutely, so the handle takes no room in the layout and sits 5 units above the
 * bottom of its parent.
 */
const handle = {
  position: "absolute",
  bottom: 5,
  alignSelf: "center",
  width: 100,
  height: 3,
  borderRadius: 3,
} as const;

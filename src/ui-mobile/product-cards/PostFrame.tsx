import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { isIosDevice, useKittenTheme, useTheme } from "@/ui-mobile/theme";
import type { PostCardProps } from "./postCard";

type Shown = Pick<PostCardProps, "isElevated" | "showHeader" | "showActionbar" | "onHandleCard">;

interface PostFrameProps extends Shown {
  children: ReactNode;
  /** Below the area that opens the post. */
  actionBar: ReactNode;
  /** Ends a flat card. */
  separator: ReactNode;
}

function useRaisedLook() {
  const { theme, sx } = useTheme();
  const colors = useKittenTheme();
  return sx({
    backgroundColor: colors["background-basic-color-1"],
    borderColor: colors["border-basic-color-5"],
    borderRadius: theme.radii.mediumComponent,
    marginVertical: 2,
    ...(isIosDevice ? { borderWidth: 1 } : theme.card.dropShadow),
  });
}

/** The frame of a post: everything but the action bar opens it. */
export function PostFrame(props: PostFrameProps) {
  const { isElevated, showHeader, showActionbar, onHandleCard, children } = props;
  const { theme, sx } = useTheme();
  const raisedLook = useRaisedLook();
  const edges = sx({ paddingTop: showHeader ? 0 : 4, paddingBottom: showActionbar ? 0 : 4 });
  return (
    <View style={[styles.card, { maxWidth: theme.card.maxWidth }, edges, isElevated && raisedLook]}>
      {onHandleCard ? (
        <Pressable role="link" onPress={() => onHandleCard()}>
          {children}
        </Pressable>
      ) : (
        children
      )}
      {props.actionBar}
      {!isElevated && props.separator}
    </View>
  );
}

const styles = StyleSheet.create({
  // On a tablet or a desk a post keeps the proportions that its picture was made for.
  card: { width: "100%", alignSelf: "center" },
});

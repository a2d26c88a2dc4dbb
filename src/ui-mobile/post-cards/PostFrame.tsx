import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { isIosDevice, useKittenTheme, useTheme } from "@/ui-mobile/theme";
import { PostBody, type PostBodyProps } from "./PostBody";
import { PostMedia } from "./PostMedia";
import type { PostCardProps } from "./postCard";

interface PostFrameProps extends PostCardProps {
  header: ReactNode;
  body: Omit<PostBodyProps, "bodyTitle" | "bodyTitleNumberOfLines" | "bodyDescription">;
  /** Shown below the area that opens the post. */
  actionBar: ReactNode;
  /** A line below the card. It is only shown if the card has no frame. */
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

/** The layout of a post card, from its header to its action bar. A press above the action bar opens the post. */
export function PostFrame(props: PostFrameProps) {
  const { isElevated, showHeader = true, showMedia = true, showBody = true } = props;
  const { showActionbar, onHandleCard } = props;
  const { theme, sx } = useTheme();
  const raisedLook = useRaisedLook();
  const edges = sx({ paddingTop: showHeader ? 0 : 4, paddingBottom: showActionbar ? 0 : 4 });
  const content = (
    <>
      {showHeader && props.header}
      {showMedia && <PostMedia {...props} />}
      {showBody && (
        <PostBody
          {...props.body}
          bodyTitle={props.bodyTitle}
          bodyTitleNumberOfLines={props.bodyTitleNumberOfLines}
          bodyDescription={props.bodyDescription}
        />
      )}
    </>
  );
  return (
    <View style={[styles.card, { maxWidth: theme.card.maxWidth }, edges, isElevated && raisedLook]}>
      {onHandleCard ? (
        <Pressable role="link" onPress={() => onHandleCard()}>
          {content}
        </Pressable>
      ) : (
        content
      )}
      {showActionbar && props.actionBar}
      {!isElevated && props.separator}
    </View>
  );
}

const styles = StyleSheet.create({
  // On tablets and desktops, the card's maximum width is smaller than the screen, so the card is centred.
  card: { width: "100%", alignSelf: "center" },
});

/*
 * Renders a newsfeed post by filling the slots of `PostFrame` with a header, a body padding, the
 * post's actions and a divider. The header shows either the author or the kind of post, and the
 * picture and the title each make that choice from the same props. Callbacks pass through
 * `useNewest` before they reach the memoised card, which hands its props on to the frame, the
 * header and the actions.
 */
import { memo, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { ResponsiveMenu } from "@/ui-mobile/action-bar";
import { Divider } from "@/ui-mobile/loading";
import { useNewest, usePictureGround } from "@/ui-mobile/product-cards";
import { titleCard } from "@/ui-mobile/sizes";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";
import { Thumbnail } from "@/ui-mobile/thumbnails";
import { PostActions, type PostActionsProps } from "./PostActions";
import { PostFrame } from "./PostFrame";
import { PostTile } from "./PostTile";
import { PostTitle } from "./PostTitle";
import type { PostCardProps } from "./postCard";

/**
 * `style`, `column` and `accessoryRight` only affect the action bar, not the card around it.
 */
export interface TitleCardProps extends PostCardProps, PostActionsProps {
  authorName?: string;
  authorImage?: string | null;
  /** Whether the header shows the kind of post in place of the author. */
  headerAsCategoryThumbnail?: boolean;
  postType?: { contentType?: string; name?: string; icon?: string | null; image?: string | null };
  headerDescription?: ReactNode;
}

/**
 * The result is the author's picture, a tile for the kind of post, or nothing if the kind is
 * requested but `postType` is missing.
 */
function HeaderPicture(props: TitleCardProps) {
  const { postType, authorName, thumbnailSize = titleCard.THUMBNAIL_SIZE } = props;
  // This hook must stay above the early return, since React needs the same hooks in the same order
  // when `headerAsCategoryThumbnail` changes.
  const ground = usePictureGround(props.defaultBackgroundImageColor);
  if (!props.headerAsCategoryThumbnail)
    return (
      <View style={{ width: thumbnailSize }}>
        <Thumbnail
          title={authorName}
          thumbnailDefaultTextCount={1}
          source={props.authorImage ?? undefined}
          width={thumbnailSize}
          ratio="1:1"
          borderRadius="circle"
          bgColor={ground}
        />
      </View>
    );
  return postType ? (
    <PostTile
      title={postType.name}
      iconName={postType.icon}
      image={postType.image}
      contentType={postType.contentType}
      colorToken={props.customStyles?.postTypeBgColor}
      size={thumbnailSize}
    />
  ) : null;
}

function Header(props: TitleCardProps) {
  const { authorName = "", postType, headerDescription, menuList = [] } = props;
  const { sx } = useTheme();
  const colors = useKittenTheme();
  // Without a `postType`, the title falls back to the author's name, although `HeaderPicture` then
  // shows no picture. With a `postType` that has no name, the title stays empty.
  const title = props.headerAsCategoryThumbnail && postType ? postType.name : authorName;
  return (
    <View style={[styles.header, sx({ padding: 2 })]}>
      <View style={styles.names}>
        <View style={sx({ padding: 2 })}>
          <HeaderPicture {...props} />
        </View>
        <View style={[styles.words, sx({ paddingVertical: 2 })]}>
          <PostTitle title={title} subtitle={props.headerSubtitle} />
          {headerDescription ? (
            <Text category="c1" appearance="hint" numberOfLines={1} style={sx({ marginTop: 1 })}>
              {headerDescription}
            </Text>
          ) : null}
        </View>
      </View>
      {menuList.length > 0 && (
        <View style={sx({ padding: 2 })}>
          <ResponsiveMenu list={menuList} iconColor={colors["text-hint-color"]} />
        </View>
      )}
    </View>
  );
}

function Separator() {
  const { sx } = useTheme();
  return <Divider variant="full-bleed" style={sx({ marginHorizontal: 4, marginVertical: 2 })} />;
}

/**
 * The header and the actions are created inside the memoised component. If they were passed in as
 * elements, they would be new each time and defeat `memo`.
 */
const SteadyTitleCard = memo(function PostCard(props: TitleCardProps) {
  // The frame has no default of its own and would hide the action bar for undefined, so the
  // resolved value is passed after the spread.
  const { showActionbar = true } = props;
  return (
    <PostFrame
      {...props}
      showActionbar={showActionbar}
      header={<Header {...props} />}
      body={{ paddingBottom: 2 }}
      actionBar={<PostActions {...props} />}
      separator={<Separator />}
    />
  );
});

/** A post of the newsfeed. It renders again if its content changes, but not for new callbacks. */
export const TitleCard = (props: TitleCardProps) => {
  // These results are spread after `props` so that they replace the original callbacks. A callback
  // that is not named here, such as `accessoryRight`, still renders the card again whenever the
  // parent passes a new function.
  const card = useNewest(props, "onHandleCard");
  const actions = useNewest(props, "onHandleLike", "onHandleComment", "onHandleShare", "onHandleBookmark");
  return <SteadyTitleCard {...props} {...card} {...actions} />;
};

/**
 * `names` and `words` may shrink, which leaves room for the menu beside a long name.
 */
const styles = StyleSheet.create({
  header: { flexDirection: "row", justifyContent: "space-between" },
  names: { flexDirection: "row", flexShrink: 1 },
  words: { flexShrink: 1, justifyContent: "center" },
});

/*
 * Turns a post record into the props of a general card: author, type, age, marks, image, text and
 * actions. A hook builds the action bar separately, and its result is spread into the card. For
 * readers who may not take part the hook returns nothing to show, which also switches the bar off.
 * Likes and bookmarks go through a locally shown flag, while the counts are read from the post
 * itself.
 */
import { iconConstants } from "@/assets";
import { communityPostTypeNamesMap } from "@/core/enums";
import { capitaliseText, getTimeFromNow } from "@/core/utils";
import { builtKey, useTranslation } from "@/i18n";
import { useShownFlag } from "@/ui-mobile/calls";
import { CommonTitleCard } from "@/ui-mobile/post-cards";
import { useKittenTheme } from "@/ui-mobile/theme";
import type { CommunityPostRecord } from "../models";

interface CommunityPostCardProps {
  post: CommunityPostRecord;
  /** True for members who are not banned. */
  mayTakePart: boolean;
  /**
   * Leaves out only the like button when false; comments and bookmarks stay.
   */
  hasLikes: boolean;
  onPress: () => unknown;
  onLike: () => Promise<boolean>;
  onBookmark: () => Promise<boolean>;
  onComments: () => unknown;
}

/**
 * Returns an empty object if the reader may not take part. `actionBarLeft` is then undefined, and
 * the card reads that as having no action bar.
 */
function useActions(props: CommunityPostCardProps) {
  const { post, onLike, onBookmark } = props;
  const { t } = useTranslation("discussion");
  const primary = useKittenTheme()["color-primary-500"];
  // The icon and its colour follow this flag, not the post directly. The two flag hooks must run
  // before the early return, because `mayTakePart` can change between renders.
  const [isLiked, flipLike] = useShownFlag(post.isLiked);
  const [isBookmarked, flipBookmark] = useShownFlag(post.isBookmarked);
  if (!props.mayTakePart) return {};
  // The count selects the singular or plural word in the value. The button's title always asks for
  // the form for 2, so it does not change with the number.
  const comments = post.totalDiscussions;
  // Only a count of exactly 1 takes the singular text; 0 and 5 both take the other one.
  const likes = t(post.likeCount === 1 ? "newsfeed:like" : "newsfeed:viewLikes");
  return {
    actionBarLeft: [
      ...(props.hasLikes
        ? [
            {
              title: t("newsfeed:like"),
              value: `${post.likeCount} ${likes}`,
              iconName: isLiked ? iconConstants.heartFill : iconConstants.heart,
              fillColor: isLiked ? primary : undefined,
              // The callback is handed over uncalled, so that `flipLike` can run it together with
              // the change of the flag.
              action: () => flipLike(onLike),
            },
          ]
        : []),
      {
        title: t("comment", { count: 2 }),
        value: `${comments} ${t("comment", { count: comments })}`,
        iconName: iconConstants.message,
        action: props.onComments,
      },
    ],
    actionBarRight: [
      {
        title: t("newsfeed:bookmark"),
        iconName: isBookmarked ? iconConstants.bookmarkFilled : iconConstants.bookmark,
        fillColor: isBookmarked ? primary : undefined,
        action: () => flipBookmark(onBookmark),
      },
    ],
  };
}

export function CommunityPostCard(props: CommunityPostCardProps) {
  const { post } = props;
  const { t } = useTranslation("community");
  const colors = useKittenTheme();
  const actions = useActions(props);
  // A post without a type is looked up as 0. If the map has no name for the type, the card gets no
  // description.
  const kind = communityPostTypeNamesMap[post.postTypeId ?? 0];
  const age = post.createdAt ? getTimeFromNow(post.createdAt) : "";
  // A flag that is false leaves `false` in the array, and the filter removes exactly that value. A
  // flag that was undefined would stay in the list, so both flags have to be real booleans.
  const marks = [
    post.isAnswered && {
      title: t("resolved"),
      iconName: iconConstants.checkCircleFilled,
      fillColor: colors["color-success-500"],
    },
    post.isPinned && { title: t("pinned"), iconName: iconConstants.pinned },
  ].filter((mark) => mark !== false);
  return (
    <CommonTitleCard
      isHeaderThumbnail
      contentType="quiz_type"
      headerTitle={post.user.name}
      headerLogo={post.user.profilePhoto}
      headerDescription={kind ? capitaliseText(t(builtKey(kind))) : undefined}
      headerDescription2={`● ${age}`}
      menuList={marks}
      showMedia={Boolean(post.featuredImage)}
      cardImage={post.featuredImage}
      bodyTitle={post.title}
      bodyTitleNumberOfLines={1}
      bodyDescription={post.summary}
      bodyDescriptionNumberOfLines={2}
      showActionbar={Boolean(actions.actionBarLeft)}
      {...actions}
      onHandleCard={props.onPress}
    />
  );
}

/*
 * Shows one community post with its author, text, attachment and action bar, or a loading or error
 * state as long as there is no post. CommunityPostView makes that choice and hands an existing
 * post to Reading, which draws the page. Reading calls useSteps once and shares the result between
 * the swipes and the arrows, so both obey the same lock and the same end marks. Changes go out
 * through callbacks and come back as new data.
 */
import { useNavigation } from "@react-navigation/native";
import { useRef, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { isSwitchedOn } from "@/core/config";
import { apiErrorCodes, fetchStatus } from "@/core/constants";
import { openExternal } from "@/core/links";
import { useAppStore } from "@/core/store";
import { getTimeFromNow } from "@/core/utils";
import { useTranslation } from "@/i18n";
import type { PageNavigation } from "@/navigation";
import { ArticleDetail } from "@/newsfeed";
import { ActionBar } from "@/ui-mobile/action-bar";
import { TopNavigationAction } from "@/ui-mobile/bars";
import { useShownFlag } from "@/ui-mobile/calls";
import { PageScroll, useAvailableWidth } from "@/ui-mobile/column";
import { safeHtml } from "@/ui-mobile/html-view";
import { Icon, StatusIcon } from "@/ui-mobile/icons";
import { GestureRecognizer } from "@/ui-mobile/kit";
import { Layout } from "@/ui-mobile/layout";
import { LoadingLine } from "@/ui-mobile/loading";
import { PostBookmark } from "@/ui-mobile/post-cards";
import { feedbackOf } from "@/ui-mobile/press";
import { ErrorComponent } from "@/ui-mobile/states";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import { BackgroundThumbnail, Thumbnail } from "@/ui-mobile/thumbnails";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import type { CommunityPostRecord } from "../models";
import type { CommunityProps } from "../parts/CommunityAdapter";
import { linkAddresses } from "../parts/links";
import { communityStates } from "../store/constants";
import { CommunityActions } from "./CommunityActions";

type ViewProps = Pick<CommunityProps, "data" | "callbacks">;
/**
 * Carries the post separately because data.currentCommunityPost can be empty. The components below
 * can then use it without checking.
 */
type PostProps = ViewProps & { post: CommunityPostRecord };

function Author({ post }: { post: CommunityPostRecord }) {
  const { t } = useTranslation("community");
  const colors = useKittenTheme();
  return (
    <View style={styles.row}>
      <View style={{ width: 40 }}>
        <Thumbnail
          source={post.user.profilePhoto}
          title={post.user.name}
          thumbnailDefaultTextCount={1}
          width={40}
          ratio="1:1"
          borderRadius="circle"
          bgColor={[colors["color-primary-200"], colors["color-primary-200"]]}
        />
      </View>
      <Text category="s1" numberOfLines={2} style={styles.grow}>
        {post.user.name}
      </Text>
      {post.isAnswered && (
        <View style={styles.mark}>
          <StatusIcon
            name={iconConstants.checkCircleFilled}
            color={colors["color-success-500"]}
            style={{ width: 20, height: 20 }}
          />
          <Text category="c2">{t("resolved")}</Text>
        </View>
      )}
    </View>
  );
}

function Heading({ post, data, callbacks }: PostProps) {
  const tintColor = useKittenTheme()["text-basic-color"];
  return (
    <View style={styles.row}>
      <View style={styles.grow}>
        <Text category="h6" role="heading">
          {post.title}
        </Text>
        <Text category="c1" appearance="hint">
          {post.createdAt ? getTimeFromNow(post.createdAt) : ""}
        </Text>
      </View>
      {post.isPinned && <Icon name={iconConstants.pinned} style={{ height: 20, tintColor }} />}
      {data.currentCommunityDetails?.isMember && (
        <PostBookmark
          isBookmarked={post.isBookmarked}
          onHandleBookmark={() => callbacks.toggleBookmark(post.id)}
        />
      )}
    </View>
  );
}

/**
 * safeHtml runs before linkAddresses, so the anchors added for plain URLs aren't put through it.
 * The key gives each post a fresh ArticleDetail.
 */
function Body({ post, data, callbacks }: PostProps) {
  const { t } = useTranslation("community");
  // The picture is inset by the body's padding of 16 on both sides, hence the 32 taken off. An
  // available width of 390 gives a picture 358 wide and, at 16:9, about 201 high.
  const width = useAvailableWidth();
  return (
    <View style={styles.body}>
      {post.featuredImage ? (
        <BackgroundThumbnail
          disableActiveOpacity
          backgroundImgSrc={post.featuredImage}
          width={width - 32}
          ratio="16:9"
          borderRadius="medium"
        />
      ) : null}
      <Heading {...{ post, data, callbacks }} />
      <Author post={post} />
      <View style={styles.article}>
        {/* Any learner can write this HTML, so scripts in it are removed. */}
        <ArticleDetail
          key={post.id}
          publishedContent={linkAddresses(safeHtml(post.publishedContent))}
          customPadding={12}
          fontSize={16}
        />
      </View>
      {post.attachmentUrl ? (
        <Pressable
          role="link"
          hitSlop={12}
          style={feedbackOf}
          onPress={() => openExternal(post.attachmentUrl)}
        >
          <Text category="s2" status="primary">
            {t("downloadAttachment")}
          </Text>
        </Pressable>
      ) : null}
    </View>
  );
}

/** Opens the previous or next post, and remembers in which direction there are no more posts. */
function useSteps({ post, callbacks }: PostProps) {
  const app = useAppStore();
  const navigation = useNavigation<PageNavigation<"communityPostDetails">>();
  // Holds the id of the post for which the ends were found, because this state survives the change
  // to another post.
  const [end, setEnd] = useState({ post: post.id, next: false, previous: false });
  // Marks that belong to another post count as unset, so no effect has to clear them. If post 7
  // had next set and post 8 is now shown, both directions are open again.
  const ends = end.post === post.id ? end : { post: post.id, next: false, previous: false };
  // A ref, since a second swipe can arrive before the next render, when a state value would still
  // be the old one.
  const isStepping = useRef(false);
  const step = async (way: "next" | "previous") => {
    // Swipes arrive here even when an arrow is disabled, so the end is checked again.
    if (ends[way] || isStepping.current) return;
    isStepping.current = true;
    // Both callbacks resolve to a truthy value when there is no further post in that direction.
    const isEnd = await (way === "next" ? callbacks.showNextPost() : callbacks.showPreviousPost());
    isStepping.current = false;
    // Builds on ends instead of end, so the mark for the other direction is kept for this post,
    // while marks of an earlier post are dropped.
    if (isEnd) setEnd({ ...ends, [way]: true });
    // The route parameters must contain the new post's id. Otherwise, the old post would open again when the
    // learner returns from another screen.
    const postId = app.selectCurrentCommunityPost()?.id;
    // After a step that found the end, the id is unchanged and the parameters stay as they are.
    // They also stay if another screen has come to the front during the wait.
    if (postId && postId !== post.id && navigation.isFocused()) navigation.setParams({ postId });
  };
  return { ends, step };
}

interface BarProps extends PostProps {
  hasSteps: boolean;
  steps: ReturnType<typeof useSteps>;
}

/**
 * Stays enabled until a step in its direction has found the end, because the end isn't known
 * beforehand.
 */
function Arrow({ way, steps }: { way: "next" | "previous"; steps: BarProps["steps"] }) {
  const { t } = useTranslation("community");
  const colors = useKittenTheme();
  const isEnd = steps.ends[way];
  const tintColor = colors[isEnd ? "text-hint-color" : "text-basic-color"];
  return (
    <TopNavigationAction
      disabled={isEnd}
      accessibilityLabel={t(way === "next" ? "nextPost" : "prevPost")}
      icon={
        <Icon
          name={way === "next" ? iconConstants.right : iconConstants.left}
          style={{ height: 24, tintColor }}
        />
      }
      onPress={() => void steps.step(way)}
    />
  );
}

function PostActionBar({ post, data, callbacks, hasSteps, steps }: BarProps) {
  const { t } = useTranslation("community");
  const colors = useKittenTheme();
  // This flag drives the icon and its colour, whereas the count is read from the post and changes
  // only with new data.
  const [isLiked, flip] = useShownFlag(post.isLiked);
  const { isMember, isBanned } = data.currentCommunityDetails ?? {};
  // While the community's details are missing, both values are undefined and this is falsy, so
  // sharing is the one action left.
  const mayTakePart = isMember && !isBanned;
  const { is_like_enabled, discussion_enabled_for_posts } = data.customerConfig;
  // A condition that doesn't hold leaves false or undefined in its place, and the filter at the
  // end keeps just the objects. The order here is the order handed to the bar.
  const actions = [
    mayTakePart &&
      isSwitchedOn(is_like_enabled) && {
        title: t("newsfeed:like"),
        value: String(post.likeCount),
        iconName: isLiked ? iconConstants.heartFill : iconConstants.heart,
        fillColor: isLiked ? colors["color-primary-500"] : undefined,
        action: () => flip(() => callbacks.toggleLike(post.id)),
      },
    mayTakePart &&
      isSwitchedOn(discussion_enabled_for_posts) && {
        title: t("discussions"),
        value: String(post.totalDiscussions),
        iconName: iconConstants.message,
        action: () => callbacks.openComments(post),
      },
    {
      title: t("newsfeed:share"),
      iconName: iconConstants.share,
      action: () => callbacks.sharePost(post),
    },
  ].filter((action) => typeof action === "object");
  return (
    <ActionBar
      column="text"
      accessoryLeftList={actions}
      style={{ borderTopWidth: 1, borderTopColor: colors["border-basic-color-2"] }}
      accessoryRight={
        hasSteps
          ? () => (
              <View style={styles.steps}>
                <Arrow way="previous" steps={steps} />
                <Arrow way="next" steps={steps} />
              </View>
            )
          : undefined
      }
    />
  );
}

interface ReadingProps extends PostProps {
  hasSteps: boolean;
  onEdit: () => void;
}

/**
 * Isn't keyed by the post, so the sheet and the step state live on when the post changes. The
 * scroll area and the action bar are keyed by its id and start anew, which puts the next post at
 * its top and takes the like flag from the new post.
 */
function Reading({ post, data, callbacks, hasSteps, onEdit }: ReadingProps) {
  const { t } = useTranslation("community");
  const colors = useKittenTheme();
  const [isSheetOpen, setSheetOpen] = useState(false);
  const steps = useSteps({ post, data, callbacks });
  const isOwn = Boolean(post.user.id) && post.user.id === Number(data.sharedUserId);
  // Both parts are needed: communityState can still say FETCH_ADJACENT_POST after the step has
  // ended. While a step runs, isReloading is held back so that one loading line shows instead of
  // two.
  const isStepping =
    data.communityState === communityStates.FETCH_ADJACENT_POST &&
    data.communitiesFetchStatus === fetchStatus.IN_PROGRESS;
  // The learner is about to edit the post, which is reloaded first.
  const isReloading = !isStepping && data.communityLoads.post?.status === fetchStatus.IN_PROGRESS;
  // Reporting is the one row a plain member gets for someone else's post, so membership is enough
  // to show the button.
  const hasActions = data.isManager || isOwn || data.currentCommunityDetails?.isMember;
  return (
    <Layout level="4" style={styles.page}>
      <TopNavBar
        title={t("post")}
        navigationAction={callbacks.navigateBack}
        accessoryRight={
          hasActions ? (
            <TopNavigationAction
              accessibilityLabel={t("common:more")}
              icon={
                <Icon
                  name={iconConstants.ellipsis}
                  style={{ height: 24, tintColor: colors["text-basic-color"] }}
                />
              }
              onPress={() => setSheetOpen(true)}
            />
          ) : undefined
        }
      />
      {isStepping && <LoadingLine />}
      {isReloading && (
        <View style={styles.reloading}>
          <LoadingLine />
        </View>
      )}
      {/* While the next post loads, this post is hidden but stays mounted. If there is no next post, it reappears at
          the same offset. */}
      <PageScroll
        key={post.id}
        style={isStepping ? styles.hidden : styles.page}
        contentContainerStyle={styles.whole}
      >
        <GestureRecognizer
          style={styles.whole}
          onSwipeLeft={() => void steps.step("next")}
          onSwipeRight={() => void steps.step("previous")}
        >
          <Body post={post} data={data} callbacks={callbacks} />
        </GestureRecognizer>
      </PageScroll>
      <PostActionBar key={`bar-${post.id}`} {...{ post, data, callbacks, hasSteps, steps }} />
      <CommunityActions
        {...{ post, data, callbacks, onEdit }}
        isOpen={isSheetOpen}
        onClose={() => setSheetOpen(false)}
      />
    </Layout>
  );
}

interface CommunityPostViewProps extends ViewProps {
  hasSteps: boolean;
  onEdit: () => void;
}

export function CommunityPostView(props: CommunityPostViewProps) {
  const { data, callbacks } = props;
  const { t } = useTranslation("community");
  const { post: load, details } = data.communityLoads;
  // The post's own failure comes before that of the community's details if both have failed.
  const failure = [load, details].find((one) => one?.status === fetchStatus.FAILED)?.error;
  const post = data.currentCommunityPost;
  // A post is shown whenever there is one, even if a later reload has failed, because the failure
  // matters only below this line.
  if (post) return <Reading {...props} post={post} />;
  // A post is missing if the failure says NOT_FOUND or if loading succeeded without giving one.
  // Another failure leads to the error with a retry, and with neither failure nor success the
  // loading line stays.
  const isMissing = failure
    ? failure.errorCode === apiErrorCodes.NOT_FOUND
    : load?.status === fetchStatus.SUCCESS;
  return (
    <Layout level="4" style={styles.page}>
      <TopNavBar title={t("post")} navigationAction={callbacks.navigateBack} />
      {isMissing ? (
        <ErrorComponent errorHead={t("postNotFound")} errorBody={failure?.errorMessage ?? " "} />
      ) : failure ? (
        <ErrorComponent errorBody={failure.errorMessage} refresh={callbacks.fetchPost} />
      ) : (
        <LoadingLine />
      )}
    </Layout>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  hidden: { display: "none" },
  reloading: { height: 56 },
  // Fills the page, so that swipes below a short post work, too.
  whole: { flexGrow: 1 },
  grow: { flex: 1 },
  body: { padding: 16, gap: 12 },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  mark: { flexDirection: "row", alignItems: "center", gap: 4 },
  // Compensates for the padding of the web view that shows the text.
  article: { marginHorizontal: -12, marginBottom: -40 },
  steps: { flexDirection: "row" },
});

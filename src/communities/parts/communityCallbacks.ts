import { getCustomerConfig } from "@/core/config";
import { apiErrorCodes, fetchStatus, likeContentTypes } from "@/core/constants";
import { showToast } from "@/core/services";
import type { SentNote } from "@/core/storage";
import type { AppStore, Sent } from "@/core/store";
import { safeDecodeURIComponent } from "@/core/utils";
import { type TextKey, t } from "@/i18n";
import { sharing } from "@/platform/share";
import { communityMemberStatus, communityPostTypes } from "@/ui-mobile/enums";
import type { CommunityPostRecord } from "../models";
import type { CommunityPostDraft } from "../store/requests";
import { communityNavigation } from "./communityNavigation";
import { slugOf, summaryOf } from "./links";

const { COMMUNITY } = likeContentTypes;

/** What somebody wrote in the form of a post. */
export interface WrittenPost {
  title: string;
  content: string;
  attachmentUrl: string | null;
  featuredImage: string | null;
}

const toDraft = ({ title, content, attachmentUrl, featuredImage }: WrittenPost): CommunityPostDraft => ({
  title,
  content,
  attachment_url: attachmentUrl,
  featured_image: featuredImage,
  summary: summaryOf(content),
});

/** What a learner can do in communities. Each reads the store when it runs. */
export function communityCallbacks(app: AppStore) {
  const communityId = () => app.selectCurrentCommunityDetails()?.id ?? 0;
  const linkTo = (postId: number) => {
    // Some slugs are kept encoded.
    const slug = encodeURIComponent(safeDecodeURIComponent(app.selectCurrentCommunityId()));
    return `/learn/communities/${slug}/${postId}`;
  };
  const findPost = (postId: number): CommunityPostRecord | undefined => {
    const open = app.selectCurrentCommunityPost();
    if (open?.id === postId) return open;
    return app.selectCurrentCommunityContents().contentList.find(({ id }) => id === postId);
  };
  /** Tells how it ended, wherever the learner is by then. Answers whether it was done. */
  const telling = async (sent: Sent, done?: TextKey<"translation">) => {
    const { learnerSession } = app.getState();
    const refusal = await sent;
    if (app.getState().learnerSession !== learnerSession) return false;
    const text = refusal ? refusal.message || t("common:errorHead.unexpectedError") : done && t(done);
    if (text) showToast(text);
    return !refusal;
  };
  const update = (postId: number, draft: CommunityPostDraft) =>
    app.doUpdateCommunityPost(communityId(), postId, draft);
  /** Answers whether there is no further post that way. Any other failure may be over at the next press. */
  const step = async (isPrevious: boolean) => {
    const post = app.selectCurrentCommunityPost();
    if (!post) return false;
    const isThere = await telling(app.doFetchNextCommunityPost(communityId(), post.id, isPrevious));
    return !isThere && app.selectCommunityError()?.errorCode === apiErrorCodes.NOT_FOUND;
  };
  return {
    ...communityNavigation,
    clearCache: () => app.doClearCache(),
    fetchCommunities: () => app.doFetchCommunities(app.selectUserSegmentId()),
    fetchCommunityDetails: () => app.doFetchCommunityDetails(app.selectCurrentCommunityId()),
    /** The open post, or the community first where that has failed. */
    fetchPost: () =>
      communityId()
        ? app.doFetchCommunityPostDetails(communityId(), Number(app.selectCurrentCommunityPostId()))
        : app.doFetchCommunityDetails(app.selectCurrentCommunityId()),
    /** For a change to the open post, which would undo what was written elsewhere since. Ends in why it did not come. */
    readPostAnew: async () => {
      await app.doFetchCommunityPostDetails(communityId(), Number(app.selectCurrentCommunityPostId()), true);
      const failure = app.selectCommunityLoads().post?.error;
      return failure && { message: failure.errorMessage };
    },
    /** After those in view. Where some were deleted, that may be the first page once more. */
    fetchPosts: (page: number) => app.doFetchCommunityContent(communityId(), page, true),
    fetchProducts: () => app.doFetchCommunityProductsList(communityId()),
    /** The community with its posts, or with the products that open it. Answers why something did not come. */
    refreshCommunity: async (content: "contents" | "products") => {
      await Promise.all([
        app.doFetchCommunityDetails(app.selectCurrentCommunityId()),
        content === "products"
          ? app.doFetchCommunityProductsList(communityId())
          : app.doFetchCommunityContent(communityId(), 1),
      ]);
      const loads = app.selectCommunityLoads();
      return [loads.details, loads[content]].find((load) => load?.status === fetchStatus.FAILED)?.error;
    },
    /** This and the next answer whether the server took the change. */
    toggleLike: async (postId: number) => {
      const post = findPost(postId);
      if (!post) return false;
      const like = app.selectLikedContentsMap()[COMMUNITY]?.[postId];
      return post.isLiked
        ? app.doRemoveLike(like?.id ?? post.likeId, postId, COMMUNITY)
        : app.doAddLike(postId, COMMUNITY);
    },
    toggleBookmark: async (postId: number) => {
      const post = findPost(postId);
      if (!post) return false;
      const held = app.selectNewsfeedBookmarks().bookmarks[postId]?.bookmarkId;
      return post.isBookmarked
        ? app.doDeleteNewsfeedBookmark(held ?? post.bookmarkId, postId)
        : app.doAddNewsfeedBookmark(postId);
    },
    joinCommunity: async () => {
      if (!app.selectSharedIsUserLoggedIn()) communityNavigation.navigateToSignIn();
      else await telling(app.doJoinCommunity(communityId(), Number(app.selectSharedUserId())));
    },
    togglePin: (post: CommunityPostRecord) =>
      telling(update(post.id, { pinned: !post.isPinned }), "community:postUpdatedSuccess"),
    toggleAnswered: (post: CommunityPostRecord) =>
      telling(update(post.id, { is_answered: !post.isAnswered }), "community:postUpdatedSuccess"),
    removePost: (postId: number) =>
      telling(app.doDeleteCommunityPost(communityId(), postId), "community:postDeleteSuccess"),
    removeMember: (memberId: number) =>
      telling(app.doRemoveUser(communityId(), memberId), "community:memberRemoveMessage"),
    banMember: (memberId: number, status?: string) => {
      const { isBanned, isPermitted } = communityMemberStatus;
      const isToBeBanned = status === isPermitted;
      return telling(
        app.doBanUser(communityId(), memberId, isToBeBanned ? isBanned : isPermitted),
        isToBeBanned ? "community:memberBannedMessage" : "community:memberUnbannedMessage",
      );
    },
    /** The form tells how these two end. */
    createPost: (post: WrittenPost, note: SentNote) =>
      app.doCreateCommunityPost(
        communityId(),
        communityPostTypes.ARTICLE as number,
        { ...toDraft(post), slug: slugOf(post.title) },
        note,
      ),
    updatePost: (postId: number, post: WrittenPost) => update(postId, toDraft(post)),
    showNextPost: () => step(false),
    showPreviousPost: () => step(true),
    openComments: ({ id, slug }: CommunityPostRecord) =>
      communityNavigation.navigateToDiscussions(id, slug, linkTo(id)),
    sharePost: ({ id, title }: CommunityPostRecord) =>
      void sharing.share(`${getCustomerConfig().WEB_URL}${linkTo(id)}`, title),
  };
}
export type CommunityCallbacks = ReturnType<typeof communityCallbacks>;

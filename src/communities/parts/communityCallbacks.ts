import { getCustomerConfig } from "@/core/config";
import { apiErrorCodes, fetchStatus, likeContentTypes } from "@/core/constants";
import { communityMemberStatus, communityPostTypes } from "@/core/enums";
import { showToast } from "@/core/services";
import type { SentNote } from "@/core/storage";
import type { AppStore, Sent } from "@/core/store";
import { safeDecodeURIComponent } from "@/core/utils";
import { type TextKey, t } from "@/i18n";
import { sharing } from "@/platform/share";
import type { CommunityPostRecord } from "../models";
import type { CommunityPostDraft } from "../store/requests";
import { communityNavigation } from "./communityNavigation";
import { slugOf, summaryOf } from "./links";

const { COMMUNITY } = likeContentTypes;

/** Values of the post form. */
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

/** Actions on communities. Each reads the current store state when it is called. */
export function communityCallbacks(app: AppStore) {
  const communityId = () => app.selectCurrentCommunityDetails()?.id ?? 0;
  const linkTo = (postId: number) => {
    // Some slugs are stored in URL-encoded form.
    const slug = encodeURIComponent(safeDecodeURIComponent(app.selectCurrentCommunityId()));
    return `/learn/communities/${slug}/${postId}`;
  };
  const findPost = (postId: number): CommunityPostRecord | undefined => {
    const open = app.selectCurrentCommunityPost();
    if (open?.id === postId) return open;
    return app.selectCurrentCommunityContents().contentList.find(({ id }) => id === postId);
  };
  /**
   * Waits for a request and shows its result as a toast, even if the learner has opened another screen in the meantime.
   * Resolves to whether the request succeeded.
   */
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
  /**
   * Opens the next or previous post. Resolves to true if there is no such post. Any other failure may be temporary and
   * resolves to false, so that the learner can try again.
   */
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
    /** Fetches the open post. If the community itself has failed to load, fetches the community. */
    fetchPost: () =>
      communityId()
        ? app.doFetchCommunityPostDetails(communityId(), Number(app.selectCurrentCommunityPostId()))
        : app.doFetchCommunityDetails(app.selectCurrentCommunityId()),
    /**
     * Reloads the post before it is edited, so that the edit doesn't overwrite newer changes. Resolves to the error,
     * if there is one.
     */
    readPostAnew: async () => {
      await app.doFetchCommunityPostDetails(communityId(), Number(app.selectCurrentCommunityPostId()), true);
      const failure = app.selectCommunityLoads().post?.error;
      return failure && { message: failure.errorMessage };
    },
    /**
     * Adds a page of posts to the loaded ones, even if it is page 1. After a post was deleted, the last
     * loaded page is fetched again, because a post from the next page has moved to it.
     */
    fetchPosts: (page: number) => app.doFetchCommunityContent(communityId(), page, true),
    fetchProducts: () => app.doFetchCommunityProductsList(communityId()),
    /**
     * Reloads the community with its posts, or with the products that give access to it. Resolves to the error, if
     * there is one.
     */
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
    /** `toggleLike` and `toggleBookmark` resolve to whether the server accepted the change. */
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
    /** `createPost` and `updatePost` show no toast, because the form shows their result. */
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

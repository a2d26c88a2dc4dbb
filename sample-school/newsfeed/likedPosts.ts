/*
 * Answers the request for the posts that a learner has liked, one content type at a time. A like
 * holds only the id of its post, so `listLiked` resolves each one through `findPost` before it
 * cuts out a page.
 */
import { json } from "../kernel/reply";
import { forLearners, type LearnerCall } from "../kernel/routes";

const pageSize = 20;
/** The API's codes for the types of posts that can be liked. */
const likedPost = 1;
const communityPost = 2;

type School = LearnerCall["school"];

/**
 * An unknown kind gives undefined, just like a missing post, and the caller drops both.
 */
function findPost({ posts, communityPosts, communities }: School, kind: number, id: number) {
  if (kind === likedPost) return posts.find((one) => one.id === id);
  const post = kind === communityPost ? communityPosts.list.find((one) => one.id === id) : undefined;
  return post && { ...post, community_slug: communities.find((one) => one.id === post.community)?.slug };
}

function listLiked({ school, learner, query }: LearnerCall) {
  const kind = Number(query.get("content_type"));
  const liked = school.likes.list
    .filter((like) => like.user_id === learner.id && like.content_type === kind)
    .flatMap(({ id, content_id }) => {
      // Likes without a post are dropped before paging, so the totals count only posts that can be
      // shown.
      const post = findPost(school, kind, content_id);
      return post ? [{ user_like_id: id, post }] : [];
    })
    .reverse();
  // A missing, zero or non-numeric page counts as page 1.
  const page = Number(query.get("page")) || 1;
  return json({
    liked_contents: liked
      .slice((page - 1) * pageSize, page * pageSize)
      .map(({ user_like_id, post: { id, post_type_id, title, slug, featured_image, ...post } }) => ({
        user_like_id,
        ...("community_slug" in post && { community_slug: post.community_slug }),
        id,
        post_type_id,
        title: unescape(title),
        slug,
        featured_image,
      })),
    summary: {
      page_number: page,
      total_matched_pages: Math.ceil(liked.length / pageSize),
      total_matched_records: liked.length,
    },
  });
}

export const likedPostRoutes = [forLearners("GET", "/learner/v9/user_likes", listLiked)];

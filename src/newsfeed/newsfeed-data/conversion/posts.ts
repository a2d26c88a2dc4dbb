/*
 * Converts server answers with posts into the stored list and into single detailed posts.
 * `setNewsfeedPosts` decides from the step and screen of the request whether a page extends the
 * held list or starts it again, and keeps live posts apart from the others. `setPostDetails` uses
 * the same basic conversion and adds what only the details answer contains.
 */
import type { NewsfeedPost } from "@/catalog";
import { navigatorScreens as screens } from "@/core/constants";
import { appendNew, entriesOf, isRecord } from "@/core/utils";
import type { PostDetailsAnswer, PostsAnswer } from "../../api/answers";
import { toContentDetails } from "../../api/contents";
import { toNewsfeedPost, toSummary } from "../../api/posts";
import type { NewsfeedAllPosts } from "../../models";
import { CONTENT_TYPES, NewsfeedStates, type NewsfeedStep } from "../constants";

const byId = (posts: readonly NewsfeedPost[]) => Object.fromEntries(posts.map((post) => [post.id, post]));
const idsOf = (posts: readonly NewsfeedPost[]) => posts.map(({ id }) => id);

interface Asked {
  newsfeedState: NewsfeedStep;
  screen?: string | null;
  contentType?: string | null;
}

/**
 * A page requested for one of these screens replaces the list, whatever its number. The element
 * type is `unknown` so that `includes` also accepts a missing screen.
 */
const wholeLists: readonly unknown[] = [screens.NEWSFEED, screens.NEWSFEED_POST_TYPES];
/**
 * After a change of category or tag, the held posts belong to another selection and must not be
 * mixed with the new ones.
 */
const changes: readonly NewsfeedStep[] = [NewsfeedStates.CHANGE_CATEGORY, NewsfeedStates.CHANGE_TAG];

/** Adds a page of posts to the list, or replaces the list with it. The slider's posts are always replaced. */
export function setNewsfeedPosts(page: PostsAnswer, held: NewsfeedAllPosts, asked: Asked): NewsfeedAllPosts {
  const isAnew = changes.includes(asked.newsfeedState) || wholeLists.includes(asked.screen);
  const listed = entriesOf(page.all_posts).map((post) => toNewsfeedPost(post, asked.contentType));
  const live = entriesOf(page.slider_posts).map((post) => toNewsfeedPost(post));
  // These ids are also filtered out of the held `postIds`. With `[1, 2]` held, a page of `[3]` and
  // a live post 2, the list becomes `[1, 3]`, and 2 appears only in the slider.
  const sliderPostIds = appendNew([], idsOf(live));
  return {
    allPosts: { ...(!isAnew && held.allPosts), ...byId(listed) },
    postIds: appendNew(isAnew ? [] : held.postIds, idsOf(listed)).filter((id) => !sliderPostIds.includes(id)),
    sliderPosts: byId(live),
    sliderPostIds,
    summary: page.summary ? toSummary(page.summary) : {},
  };
}

/**
 * The spread at the end adds the type's names only if the answer contains a `content_type`.
 * Otherwise the fields set by `toNewsfeedPost` stay untouched.
 */
export function setPostDetails(answer: PostDetailsAnswer): NewsfeedPost {
  const { post, post_type: type, category, content_details: content } = answer;
  return {
    ...toNewsfeedPost(post, type?.content_type),
    contentType: CONTENT_TYPES[post.content_type ?? ""],
    contentDetails: isRecord(content) ? toContentDetails(content) : null,
    categories: entriesOf(category).map((one) => ({ categoryName: one.category_name ?? "" })),
    coverVideo: post.cover_video,
    isLiked: Boolean(answer.is_liked),
    ...(type?.content_type && { postContentType: type.content_type, postTypeName: type.type_name }),
  };
}

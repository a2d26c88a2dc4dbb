/*
 * Serves the newsfeed: the post types with their counts, a filtered list of posts, a single post
 * with its content, and votes on questions. The handlers read posts through `published`, which
 * hides drafts, and send them through `postAnswer`, which gives a post the same shape everywhere.
 * Votes are stored in the school's own post objects, so later answers include them.
 */
import { json, refuse } from "../kernel/reply";
import { type Call, forAll } from "../kernel/routes";
import { forWidgets } from "../kernel/widgets";
import { contentDetails } from "./contents";
import { type Post, playlistTypes, postCategories, postTags, postTypes, question } from "./posts";

const pageSize = 20;
/** The API's codes for liked and bookmarked posts. */
const likedPost = 1;
/**
 * Stored as `product_type` in the entries of the notebooks, where it tells kept posts from other
 * entries. Scenarios that add bookmarks must use the same code.
 */
export const keptPost = 2;

/**
 * Only a missing date hides a post. One dated in the future, such as the first article, is still
 * listed.
 */
const published = ({ school }: Call) => school.posts.filter(({ published_at }) => published_at);
const timeOf = ({ published_at }: Post) => Date.parse(published_at ?? "");

const allTypes = [...postTypes, ...playlistTypes];

const listTypes = (call: Call) =>
  json({
    post_types: allTypes.map((type) => ({ ...type, image: null, view_type: null })),
    post_counts: allTypes.map(({ id }) => {
      // Includes live posts, whereas the total in `listPosts` leaves them out when the request
      // names a type.
      const count = published(call).filter((post) => post.post_type_id === id).length;
      return { id, status: count ? 1 : 0, total_posts: count };
    }),
    post_type_positions: [...postTypes.slice(0, -1).map(({ id }) => id), 9],
  });

/** A post as it appears in lists and on its own page. */
function postAnswer({ school }: Call, { votes, isLive: _, ...post }: Post) {
  // A post whose teacher isn't in the catalog is sent without the `teacher` field.
  const teacher = school.catalog.teachers.find(({ id }) => id === post.teacher_id);
  const isQuestion = post.post_type_id === question;
  // Options are numbered from 1 in the answer, so the votes [3, 1, 0, 0] become
  // {"1":3,"2":1,"3":0,"4":0}.
  const poll = Object.fromEntries(votes.map((count, index) => [index + 1, count]));
  return {
    ...post,
    created_at: post.published_at,
    status: post.published_at ? 1 : 0,
    published_content: isQuestion ? JSON.stringify(poll) : post.published_content,
    ...(teacher && { teacher: { id: teacher.id, name: teacher.name } }),
  };
}

const likesOf = ({ school, learner }: Call) =>
  school.likes.list.filter((like) => like.user_id === learner?.id && like.content_type === likedPost);

const keptBy = ({ school, learner }: Call) =>
  school.notebooks.entries.filter((one) => one.user_id === learner?.id && one.product_type === keptPost);

/**
 * Compares UTC days as text, which works because ISO dates sort alphabetically. Both ends are
 * included, and the filter applies only if both are given.
 */
function isBetween({ published_at }: Post, from: string | null, to: string | null): boolean {
  const day = (published_at ?? "").slice(0, 10);
  return !from || !to || (day >= from && day <= to);
}

/**
 * Without an id every post passes; with an unknown id none does.
 */
function isOfCategory({ post_type_id }: Post, id: string | null): boolean {
  return !id || Boolean(postCategories.find((one) => one.id === Number(id))?.posts.includes(post_type_id));
}

/** Lists posts of one, several or all types, the newest first. */
function listPosts(call: Call) {
  const { query } = call;
  // Accepts both spellings, `post_type_id=1` and the repeatable `post_type_id[]=1`, and combines
  // them. With neither, posts of all types are listed.
  const types = [...query.getAll("post_type_id"), ...query.getAll("post_type_id[]")].map(Number);
  // The filters create new arrays, so sorting doesn't change the order of `school.posts`, on which
  // some scenarios depend.
  const posts = published(call)
    .filter((post) => !types.length || types.includes(post.post_type_id))
    .filter((post) => isOfCategory(post, query.get("category_id")))
    .filter((post) => isBetween(post, query.get("start_date"), query.get("end_date")))
    .sort((one, other) => timeOf(other) - timeOf(one));
  const page = Number(query.get("page")) || 1;
  // Taken from all matching posts before paging, so page 1 carries every live post in the slider.
  const live = posts.filter(({ isLive }) => isLive);
  // If the request names post types, the list leaves out live posts, because the app shows them in a slider.
  const listed = types.length ? posts.filter(({ isLive }) => !isLive) : posts;
  return json({
    all_posts: listed.slice((page - 1) * pageSize, page * pageSize).map((post) => postAnswer(call, post)),
    slider_posts: page === 1 ? live.map((post) => postAnswer(call, post)) : [],
    bookmarked_posts: keptBy(call).map(({ id, post_id }) => ({ id, post_id })),
    liked_posts: likesOf(call).map(({ id, content_id }) => ({ id, content_id })),
    summary: {
      page_number: page,
      total_matched_pages: Math.ceil(listed.length / pageSize),
      total_matched_records: listed.length,
    },
  });
}

function showPost(call: Call) {
  // If several posts share a slug, the first in the school's array wins. Copies that a scenario
  // appends therefore open the original.
  const post = published(call).find(({ slug }) => slug === decodeURIComponent(call.params.slug));
  if (!post) return refuse(404, "This post is no longer here.");
  return json({
    post: postAnswer(call, post),
    post_type: allTypes.find(({ id }) => id === post.post_type_id),
    content_details: contentDetails(call, post),
    category: [],
    tag: [],
    user_like: likesOf(call).find(({ content_id }) => content_id === post.id) ?? null,
  });
}

function vote(call: Call) {
  const post = published(call).find(({ id }) => id === Number(call.params.id));
  // Options count from 1 and the array from 0. A missing or non-numeric option gives NaN, which
  // finds no votes and is refused below.
  const place = Number(call.body.answer_option) - 1;
  // One check covers an unknown post, an option out of range, and posts that aren't questions,
  // whose `votes` are empty.
  if (post?.votes[place] === undefined) return refuse(422, "There is no such answer.");
  post.votes[place]++;
  return json({ post: postAnswer(call, post) });
}

export const newsfeedRoutes = [
  forWidgets("/learner/v10/post/post_types", listTypes),
  forAll("GET", "/learner/v10/post/look_by_slug/:slug", showPost),
  forAll("PATCH", "/learner/v10/post/:id", vote),
  forWidgets("/learner/v10/post", listPosts),
  forWidgets("/learner/v10/tags", () => json({ tags: postTags })),
];

import { json } from "../kernel/reply";
import type { Call } from "../kernel/routes";
import { forWidgets } from "../kernel/widgets";
import { postTags, postTypes } from "./posts";

const pageSize = 20;

const published = ({ school }: Call) => school.posts.filter(({ published_at }) => published_at);

const listTypes = (call: Call) =>
  json({
    post_types: postTypes.map((type) => ({ ...type, image: null, view_type: null })),
    post_counts: postTypes.map(({ id }) => {
      const count = published(call).filter((post) => post.post_type_id === id).length;
      return { id, status: count ? 1 : 0, total_posts: count };
    }),
    post_type_positions: postTypes.map(({ id }) => id),
  });

/** One kind of post, several or all. */
function listPosts(call: Call) {
  const { query } = call;
  const types = [...query.getAll("post_type_id"), ...query.getAll("post_type_id[]")].map(Number);
  const posts = published(call).filter(({ post_type_id }) => !types.length || types.includes(post_type_id));
  const page = Number(query.get("page")) || 1;
  return json({
    all_posts: posts.slice((page - 1) * pageSize, page * pageSize),
    slider_posts: [],
    bookmarked_posts: [],
    liked_posts: [],
    summary: {
      page_number: page,
      total_matched_pages: Math.ceil(posts.length / pageSize),
      total_matched_records: posts.length,
    },
  });
}

export const newsfeedRoutes = [
  forWidgets("/learner/v10/post/post_types", listTypes),
  forWidgets("/learner/v10/post", listPosts),
  forWidgets("/learner/v10/tags", () => json({ tags: postTags })),
];

import { json } from "../kernel/reply";
import { forLearners, type LearnerCall } from "../kernel/routes";

const pageSize = 20;
/** The platform's number for posts among what learners like. */
const likedPost = 1;

/** What the learner likes, the newest like first. */
function listLiked({ school, learner, query }: LearnerCall) {
  const kind = Number(query.get("content_type"));
  const liked = school.likes.list
    .filter((like) => like.user_id === learner.id && like.content_type === kind && kind === likedPost)
    .flatMap(({ id, content_id }) => {
      const post = school.posts.find((one) => one.id === content_id);
      return post ? [{ user_like_id: id, post }] : [];
    })
    .reverse();
  const page = Number(query.get("page")) || 1;
  return json({
    liked_contents: liked
      .slice((page - 1) * pageSize, page * pageSize)
      .map(({ user_like_id, post: { id, post_type_id, title, slug, featured_image } }) => ({
        user_like_id,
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

/*
 * Lets learners like content, take a like back and ask which of several contents they like. The
 * handlers share the list in `school.likes` and compare `user_id` with the caller, so a learner
 * neither sees nor removes the likes of another.
 */
import { json, refuse } from "../kernel/reply";
import { forLearners, type LearnerCall } from "../kernel/routes";

/** The API's codes for the types of content that learners can like. */
export const lessonContent = 3;
export const communityPost = 2;

export interface Like {
  id: number;
  user_id: number;
  content_id: number;
  content_type: number;
}

export const createLikes = (): { list: Like[]; next: number } => ({
  list: [
    { id: 54_001, user_id: 101, content_id: 1_003_013, content_type: lessonContent },
    { id: 54_002, user_id: 101, content_id: 8113, content_type: communityPost },
  ],
  next: 54_100,
});

/**
 * `Number` lets the same filter take a number from a JSON body and a string from the query. A
 * missing query parameter is null, becomes 0 and matches neither content type.
 */
const ownLikes = ({ school, learner }: LearnerCall, contentType: unknown) =>
  school.likes.list.filter(
    (like) => like.user_id === learner.id && like.content_type === Number(contentType),
  );

function add(call: LearnerCall) {
  const { school, learner, body } = call;
  const { content_id, content_type } = (body.user_like ?? {}) as Record<string, unknown>;
  if (!content_id) return refuse(422, "What is it that you like?");
  // Liking something twice returns the first like, so one removal is enough to take it back.
  const known = ownLikes(call, content_type).find((like) => like.content_id === Number(content_id));
  if (known) return json({ user_like: known });
  const like = {
    id: school.likes.next++,
    user_id: learner.id,
    content_id: Number(content_id),
    content_type: Number(content_type),
  };
  school.likes.list.push(like);
  return json({ user_like: like });
}

function remove({ school, learner, params }: LearnerCall) {
  const { list } = school.likes;
  // The id of another learner's like gets the same 404 as an unknown id.
  const like = list.find(({ id, user_id }) => id === Number(params.id) && user_id === learner.id);
  if (!like) return refuse(404, "You have taken this back already.");
  list.splice(list.indexOf(like), 1);
  return json({ user_like: like });
}

function tell(call: LearnerCall) {
  // Without `content_ids` the list is empty and so is the answer. JSON that is no array matches
  // nothing either.
  const ids: unknown = JSON.parse(call.query.get("content_ids") ?? "[]");
  const likes = ownLikes(call, call.query.get("content_type"));
  return json({
    liked_contents: likes.filter(
      ({ content_id }) => Array.isArray(ids) && ids.map(Number).includes(content_id),
    ),
  });
}

export const likeRoutes = [
  forLearners("GET", "/learner/v9/user_likes/liked_contents", tell),
  forLearners("POST", "/learner/v9/user_likes", add),
  forLearners("DELETE", "/learner/v9/user_likes/:id", remove),
];

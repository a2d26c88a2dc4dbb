/*
 * Serves the discussion boards: questions with their replies, which anyone may read and only
 * learners may write. Both kinds live in lists in `school.discussions`, with the newest first, and
 * take their ids from separate counters. `entryOf` builds the fields that questions and replies
 * share, and `boardOf` and `replyOf` add the rest. Changes and removals work only for the author
 * and otherwise answer as if the entry did not exist.
 */
import { isStaff } from "../account/data";
import { json, refuse } from "../kernel/reply";
import { type Call, forAll, forLearners, type LearnerCall } from "../kernel/routes";
import type { Question, Reply } from "./questions";

const pageSize = 10;
const teacher = 3;

/**
 * An author without an account still gets an entry, as "Former learner" with the role 4. The
 * placeholder in a photo's address is filled in from the settings at this point, and a missing
 * photo becomes null.
 */
function personOf({ school, settings }: Call, id: number) {
  const person = school.accounts.list.find((account) => account.id === id);
  return {
    id,
    name: person?.name ?? "Former learner",
    role_id: person && isStaff(person) ? teacher : 4,
    profile_photo_file_name: person?.photo?.replace("{{CDN_BASE_URL}}", settings.CDN_BASE_URL) || null,
  };
}

/** The API's codes for the content types that can be liked in discussions. */
const likeable = { question: 4, reply: 5 };

/**
 * A question and a reply can have the same id, so likes are matched by content type too.
 * `student_like` is the learner's own like, or null for visitors and for learners who have not
 * liked the entry.
 */
function entryOf(call: Call, entry: { id: number; author: number; createdAt: number }, kind: number) {
  const likes = call.school.likes.list.filter(
    ({ content_id, content_type }) => content_id === entry.id && content_type === kind,
  );
  return {
    id: entry.id,
    created_at: new Date(entry.createdAt).toISOString(),
    like_count: likes.length,
    student_like: likes.find(({ user_id }) => user_id === call.learner?.id) ?? null,
    user: personOf(call, entry.author),
  };
}

const replyOf = (call: Call, reply: Reply) => ({
  ...entryOf(call, reply, likeable.reply),
  discussion_board_id: reply.board,
  reply_text: reply.text,
  attachment_url: reply.attachment,
});

/**
 * Course 0 means that the question belongs to no course, and is sent as null. The replies keep the
 * order of their list, so the newest comes first.
 */
const boardOf = (call: Call, question: Question) => ({
  ...entryOf(call, question, likeable.question),
  message: question.message,
  attachment_url: question.attachment,
  title: null,
  tag: question.tag,
  product_title: "Field Biology",
  discussion_link: question.link,
  course_id: question.course || null,
  lesson_id: question.lesson,
  post_id: question.post,
  comments: call.school.discussions.replies
    .filter(({ board }) => board === question.id)
    .map((reply) => replyOf(call, reply)),
});

function list(call: Call) {
  // A filter that is absent or blank lets every question through. Otherwise the number must match
  // exactly, so a question whose lesson is null never matches a `lesson_id`.
  const asked = (name: string, value: number | null) =>
    !call.query.get(name) || Number(call.query.get(name)) === value;
  const found = call.school.discussions.questions.filter(
    (question) =>
      asked("lesson_id", question.lesson) &&
      asked("course_id", question.course) &&
      asked("post_id", question.post),
  );
  // A missing page, a page 0 or a text that is no number becomes page 1.
  const page = Number(call.query.get("page")) || 1;
  const post = call.query.get("post_id");
  // Page 2 is `slice(10, 20)`. The number of pages is at least 1, even with no questions, and 11
  // questions make 2 pages.
  return json({
    ...(post && { url_token: `files-of-post-${post}` }),
    discussion_boards: found
      .slice((page - 1) * pageSize, page * pageSize)
      .map((question) => boardOf(call, question)),
    current_page: page,
    total_pages: Math.max(1, Math.ceil(found.length / pageSize)),
    student_course: { activation_type: 2, exam_date: null },
  });
}

/**
 * Does not look at the author, because `show` uses it for everyone. Handlers that change a
 * question must compare the author themselves.
 */
const find = ({ school, params }: Call) =>
  school.discussions.questions.find(({ id }) => id === Number(params.id));

function show(call: Call) {
  const question = find(call);
  if (!question) return refuse(404, "There is no such question.");
  const student = { activation_type: 2, exam_date: null };
  return json({ discussion: boardOf(call, question), student_course: student });
}

/**
 * Turns anything but a non-empty string into null, so optional fields have a single form for
 * "nothing".
 */
const textOf = (value: unknown) => (typeof value === "string" && value ? value : null);

function ask(call: LearnerCall) {
  const { body, school } = call;
  // Comes before the question is built, so a refused request uses up no id.
  if (!textOf(body.message)) return refuse(422, "Please write a question.");
  const question: Question = {
    id: school.discussions.next++,
    course: Number(body.course_id) || 0,
    lesson: Number(body.lesson_id) || null,
    post: Number(body.post_id) || null,
    author: call.learner.id,
    message: String(body.message),
    tag: textOf(body.tag),
    link: textOf(body.discussion_link),
    attachment: textOf(body.attachment_url),
    createdAt: call.now,
  };
  // Added at the front, because `list` cuts its pages from the start and should show the newest
  // question first.
  school.discussions.questions.unshift(question);
  return json(boardOf(call, question));
}

function changeQuestion(call: LearnerCall) {
  const question = find(call);
  // Covers two cases at once: for a missing question the left side is undefined, which equals no
  // learner's id, and somebody else's question fails the comparison.
  if (question?.author !== call.learner.id) return refuse(404, "There is no such question.");
  question.message = String(call.body.message);
  // An edit replaces the attachment as well, so leaving `attachment_url` out removes it.
  question.attachment = textOf(call.body.attachment_url);
  return json(boardOf(call, question));
}

function removeQuestion(call: LearnerCall) {
  const question = find(call);
  if (question?.author !== call.learner.id) return refuse(404, "There is no such question.");
  const { questions } = call.school.discussions;
  // Removes the question from the shared list in place. The local object is still intact and
  // serves as the answer.
  questions.splice(questions.indexOf(question), 1);
  return json(boardOf(call, question));
}

function reply(call: LearnerCall) {
  const { body, school } = call;
  const added: Reply = {
    id: school.discussions.nextReply++,
    board: Number(body.discussion_board_id),
    author: call.learner.id,
    text: String(body.reply_text),
    attachment: textOf(body.attachment_url),
    createdAt: call.now,
  };
  // Keeps replies to unknown questions out of the list. The id was already taken above, so a
  // refused reply leaves a gap in the numbering.
  if (!school.discussions.questions.some(({ id }) => id === added.board))
    return refuse(404, "There is no such question.");
  school.discussions.replies.unshift(added);
  return json(replyOf(call, added));
}

/**
 * Unlike `find`, this checks the author too, so `changeReply` and `removeReply` need only test
 * whether something was found.
 */
const findReply = ({ school, params, learner }: LearnerCall) =>
  school.discussions.replies.find(({ id, author }) => id === Number(params.id) && author === learner.id);

function changeReply(call: LearnerCall) {
  const found = findReply(call);
  if (!found) return refuse(404, "There is no such reply.");
  found.text = String(call.body.reply_text);
  // As with questions, an edit without `attachment_url` removes the attachment.
  found.attachment = textOf(call.body.attachment_url);
  return json(replyOf(call, found));
}

function removeReply(call: LearnerCall) {
  const found = findReply(call);
  if (!found) return refuse(404, "There is no such reply.");
  const { replies } = call.school.discussions;
  replies.splice(replies.indexOf(found), 1);
  return json(replyOf(call, found));
}

export const boardRoutes = [
  forAll("GET", "/learner/v6/discussion_boards", list),
  forAll("GET", "/learner/v6/discussion_boards/:id", show),
  forLearners("POST", "/learner/v6/discussion_boards", ask),
  forLearners("PATCH", "/learner/v6/discussion_boards/:id", changeQuestion),
  forLearners("DELETE", "/learner/v6/discussion_boards/:id", removeQuestion),
  forLearners("POST", "/learner/v4/comments", reply),
  forLearners("PATCH", "/learner/v4/comments/:id", changeReply),
  forLearners("DELETE", "/learner/v4/comments/:id", removeReply),
];

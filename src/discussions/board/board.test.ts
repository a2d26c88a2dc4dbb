/*
 * Checks the board's reducer, its like actions and its text helpers against small hand-made
 * answers. The tests of the state run a series of actions from the initial state through `apply`,
 * then look at the list, the statuses or whether `isWanted` asks for a fetch. The builders share
 * fixed ids: questions belong to lesson 7 and course 5 by default, and replies belong to question
 * 3. A test that changes one of these ids has to change its counterparts too.
 */
import { fetchStatus, likeContentTypes, navigatorScreens, notifications } from "@/core/constants";
import { navigated } from "@/core/constants/testing/told";
import { type FlatListLoadType, flatListLoadType } from "@/core/enums";
import type { Action } from "@/core/store";
import { discussionActions as actions, coursesActions } from "@/courses";
import { isAnsweredByFaculty } from "./DiscussionCard";
import { discussionLikes } from "./likes";
import { questionText } from "./questionText";
import { type BoardAnswer, setBoard, setComments } from "./records";
import { reducer } from "./reducer";
import type { NewQuestion } from "./requests";
import { initial, isWanted } from "./state";

const board = (id: number, more: Partial<BoardAnswer> = {}): BoardAnswer => ({
  id,
  created_at: "2026-01-01",
  lesson_id: 7,
  course_id: 5,
  message: `Question ${id}`,
  ...more,
});
/**
 * The role also serves as the user's id, so replies with the same role come from the same user.
 */
const reply = (id: number, role: number) => ({
  id,
  discussion_board_id: 3,
  created_at: "2026-01-02",
  reply_text: "Yes",
  user: { id: role, role_id: role },
});

/**
 * Each call starts from `initial`, so no test sees the state of another.
 */
const apply = (...steps: Action[]) => steps.reduce(reducer, initial);
const ask = (subject: object, typeOfRequest: FlatListLoadType = flatListLoadType.FIRST_LOAD): Action => ({
  type: actions.DISCUSSION_FETCH,
  payload: { ...subject, typeOfRequest },
});
/**
 * The null in front of the questions makes sure that an empty entry in an answer is skipped. The
 * ids are listed in the order in which the server would send them.
 */
const page = (subject: object, number: number, ids: number[]): Action => ({
  type: actions.DISCUSSION_FETCH_SUCCESS,
  payload: {
    ...subject,
    response: {
      discussion_boards: [null, ...ids.map((id) => board(id))],
      current_page: number,
      total_pages: 2,
    },
  },
  isDiscussionDetails: false,
});
const lesson = { lessonId: 7 };
const listOfLesson = [ask(lesson), page(lesson, 1, [3, 2])];
const question = (lesson_id: number): NewQuestion => ({
  lesson_id,
  course_id: 5,
  message: "Why?",
  attachment_url: null,
  discussion_link: null,
  tag: null,
});
/**
 * The lesson is set in both the request and the response, so the two can't contradict each other.
 */
const asked = (id: number, lessonId = 7): Action => ({
  type: actions.POST_QUESTION_SUCCESS,
  payload: { requestPayLoadData: question(lessonId) },
  response: board(id, { lesson_id: lessonId }),
});
/**
 * Passing false as the last argument stands for going back to a screen.
 */
const go = (currentScreen: string, prevScreen: string, params = {}, isForwardNavigation = true) =>
  navigated(currentScreen, { prevScreen, params, isForwardNavigation });
const { LESSON_PLAYER, DISCUSSION_DETAILS } = navigatorScreens;

test("puts a new question first in the list of its own lesson, and skips duplicates on the next page", () => {
  // The first page gives 3 and 2, and question 4 goes in front of them. Question 9 belongs to
  // lesson 8 and is left out. The second page repeats 2, so it adds only 1.
  const state = apply(...listOfLesson, asked(4), asked(9, 8), ask(lesson, 3), page(lesson, 2, [2, 1]));
  expect(state.discussionData?.discussionIds).toEqual([4, 3, 2, 1]);
});

test("fetches a list that failed to load again after a new question, but keeps a loaded list whose refresh failed", () => {
  const failed: Action = {
    type: actions.DISCUSSION_FETCH_FAILED,
    payload: lesson,
    error: { errorCode: 500, errorMessage: "Down" },
  };
  const after = (...steps: Action[]) => isWanted(apply(...steps), lesson);
  // A failure alone doesn't make the list wanted again, and neither does a new question about
  // lesson 8. Only a question about lesson 7 does. In the last case 3 and 2 are still loaded, so
  // there is nothing to fetch.
  expect(after(ask(lesson), failed)).toBe(false);
  expect(after(ask(lesson), failed, asked(9, 8))).toBe(false);
  expect(after(ask(lesson), failed, asked(4))).toBe(true);
  expect(after(...listOfLesson, ask(lesson), failed, asked(4))).toBe(false);
});

test("ignores questions of the previous lesson that arrive after a lesson change", () => {
  const change = { type: coursesActions.LESSON_CHANGED, lessonId: 8 };
  // The page for lesson 7 comes after the change to lesson 8, so it must neither fill the list nor
  // end the idle status.
  const state = apply(ask(lesson), change, page(lesson, 1, [3]));
  expect(state).toMatchObject({ fetchStatus: fetchStatus.IDLE, discussionData: null });
});

test("keeps the list after one of its threads was refreshed, and fetches it again after a thread from elsewhere", () => {
  // Opens a thread from the player, loads its question and goes back. `boardId` marks the request
  // as one for a single question, and `isDiscussionDetails` says that the response is one question
  // instead of a page.
  const read = (id: number): Action[] => [
    go(DISCUSSION_DETAILS, LESSON_PLAYER, { discussionId: id, courseId: 5 }),
    ask({ boardId: id, courseId: 5 }),
    {
      type: actions.DISCUSSION_FETCH_SUCCESS,
      payload: { boardId: id, courseId: 5, response: board(id, { message: "Changed" }) },
      isDiscussionDetails: true,
    },
    go(LESSON_PLAYER, DISCUSSION_DETAILS, {}, false),
  ];
  const own = apply(...listOfLesson, ...read(3));
  expect(own.discussionData?.discussionIds).toEqual([3, 2]);
  expect(own.discussionData?.discussionDetails[3].discussionText).toBe("Changed");
  expect(isWanted(own, lesson)).toBe(false);
  // Question 99 isn't in the loaded list, so the lesson's list is needed again after going back.
  // Question 3 was in it and only got its new text.
  expect(isWanted(apply(...listOfLesson, ...read(99)), lesson)).toBe(true);
});

test("keeps the list visible if posting a question fails", () => {
  const error = { errorCode: 500, errorMessage: "Down" };
  // Posting has a status of its own. Its failure must not reach `fetchStatus` or `error`, which
  // describe the list.
  const state = apply(...listOfLesson, { type: actions.POST_QUESTION_FAILED, error });
  expect(state).toMatchObject({ fetchStatus: fetchStatus.SUCCESS, error: null });
  expect(state.disscussionLastRequestStatus).toBe(fetchStatus.FAILED);
});

test("counts a repeated like once, and doesn't end a pending question", () => {
  const like = {
    contentType: likeContentTypes.DISCUSSION_BOARD,
    contentId: 3,
    data: {
      user_like: { id: 55, user_id: 1, content_id: 3, content_type: likeContentTypes.DISCUSSION_BOARD },
    },
  };
  const added = { type: notifications.NEW_USER_LIKE_ADDED, likeId: 55, ...like };
  const posting: Action = {
    type: actions.POST_QUESTION,
    payload: { requestPayLoadData: question(7) },
  };
  // The first notification sets the like and raises the count from 0 to 1. The second finds the
  // question already liked and moves the count by 0. Neither may touch the status of the question
  // still being posted.
  const liked = apply(...listOfLesson, posting, added, added);
  expect(liked.discussionData?.discussionDetails[3]).toMatchObject({ isLiked: true, likeCount: 1 });
  expect(liked.disscussionLastRequestStatus).toBe(fetchStatus.IN_PROGRESS);
  const undone = reducer(liked, { type: notifications.USER_LIKE_REMOVED, ...like });
  expect(undone.discussionData?.discussionDetails[3]).toMatchObject({ isLiked: false, likeCount: 0 });
});

test("removes the learner's own like, and ignores questions that aren't loaded", async () => {
  const student_like = { id: 55 };
  const comments = [{ ...reply(8, 4), student_like }, reply(9, 4)];
  // Question 3 is liked with like 44 and its reply 8 with like 55, while reply 9 isn't liked.
  const held = setBoard(null, board(3, { comments, student_like: { id: 44 } }));
  const calls: unknown[][] = [];
  const answer = (...call: unknown[]) => calls.push(call);
  const app = { selectDiscussionData: () => held, doAddLike: answer, doRemoveLike: answer };
  const { toggleLikeDiscussion, toggleLikeComment } = discussionLikes(app as never);
  await toggleLikeDiscussion(3);
  await toggleLikeComment(8, 3);
  await toggleLikeComment(9, 3);
  // Question 7 isn't loaded, so the result is false and no fourth call is recorded below.
  expect(await toggleLikeDiscussion(7)).toBe(false);
  // The first two calls remove likes and start with the like's own id: 44 on question 3, and 55 on
  // reply 8. The third adds a like, so it starts with reply 9. The 4 and 5 are the content types
  // of questions and replies, and the closing 3 is the question that holds the reply.
  expect(calls).toEqual([
    [44, 3, 4],
    [55, 8, 5, 3],
    [9, 5, 3],
  ]);
});

test("marks a question as answered by the faculty only if a listed reply is from a teacher", () => {
  const comments = setComments([reply(1, 4), reply(2, 3)]);
  expect(isAnsweredByFaculty(comments)).toBe(true);
  // Reply 2 still has its details here but is no longer listed, so it must not count.
  expect(isAnsweredByFaculty({ ...comments, commentIds: [1] })).toBe(false);
});

test.each([
  ["Does \\(a^2\\) hold?", "Does <Math Equation...> hold?"],
  ["$$x$$ and $5", "<Math Equation...> and $5"],
  ["<p>CafÃ©?</p>", "Café?"],
])("shows the question %s in one line", (html, text) => {
  // A single dollar sign stays as it is, since only a pair of $$ encloses a formula. The last row
  // also expects tags to be removed and UTF-8 text that was misread as Latin-1 to be repaired.
  expect(questionText(html)).toBe(text);
});

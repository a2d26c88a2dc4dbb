import { quizSubmissionStatus as attempts, type testActions, userActions } from "@/core/quiz";
import type { Action } from "@/core/store";
import { getTimeDifference } from "@/core/utils";
import type { courseCompletionActions, WatchTimeReport } from "@/courses";
import { accessTypes, downloadResults, type EventName, productTypes, UNAVAILABLE } from "../events/names";
import { type AnalyticsEvent, event, localTime, numberOf } from "../events/record";
import { type Before, type Build, bundleOf, segmentOf } from "./state";

const { TRIAL, PAID, FREE } = accessTypes;

type Test = StoreStates["testplayer"];
type Attempt = NonNullable<Test["userQuizInfo"]>;

const testProduct = (state: Before, quizId = state.testplayer?.testId) => ({
  segmentID: segmentOf(state),
  productId: state.testplayer?.testInfo?.courseId,
  quizId,
  productType: state.testplayer?.testInfo?.courseType || productTypes.MOCK_TEST,
  accessType: PAID,
});

const aboutAttempt = ({ startTime, attempt, id }: Partial<Attempt>) => ({
  dt_test_start_time: localTime(startTime),
  n_time_spent: 0,
  n_test_attempt_num: attempt || 1,
  n_userQuiz_id: id || 0,
});

const startedAnew: readonly unknown[] = [attempts.FRESH_QUIZ, attempts.SUBMITTED_QUIZ];

const attemptEvent = (state: Before, name: EventName) => {
  const attempt = state.testplayer?.userQuizInfo;
  return attempt ? event(name, aboutAttempt(attempt), testProduct(state)) : undefined;
};

export const testStarted: Build = (_, state) => {
  const isNew = startedAnew.includes(state.testplayer?.userQuizInfo?.status);
  return attemptEvent(state, isNew ? "test_started" : "test_resumed");
};
export const testPaused: Build = (_, state) => attemptEvent(state, "test_paused");

/**
 * Creates the event for a submitted test. Submitting a single section doesn't end the test, so no event is sent for
 * it.
 */
export const testSubmitted: Build<Action<typeof testActions.TEST_SUBMIT_API_SUCCESS>> = (
  { response },
  state,
) => {
  const attempt = response?.user_quiz;
  if (!attempt || attempt.quiz_section_id || response.quiz_section_id || !state.testplayer) return undefined;
  const properties = aboutAttempt({ ...attempt, startTime: attempt.quiz_start_time });
  return event("test_submitted", { ...properties, dt_test_end_time: localTime() }, testProduct(state));
};

function questionName(type: string, answer?: Test["userAnswersbyId"][number]): EventName {
  if (type === userActions.MARK_QUESTION) return "question_marked_for_review";
  const isSkipped = type === userActions.USER_VISITED && answer && (answer.answer ?? null) === null;
  return isSkipped ? "question_skipped" : "question_answered";
}

interface QuestionAction {
  type: string;
  payload?: {
    id?: number;
    options?: {
      id?: number;
      currentQuestionId?: number;
      isSolutionMode?: boolean;
      totalInactiveSecondsForCurrentQuestion?: number;
    };
  };
}

export const questionEvent: Build<QuestionAction> = ({ type, payload = {} }, state) => {
  const { options = {} } = payload;
  const test = state.testplayer;
  const id = payload.id || (type === userActions.USER_VISITED ? options.currentQuestionId : options.id);
  if (options.isSolutionMode || !id || !test?.testInfo) return undefined;
  const idle = options.totalInactiveSecondsForCurrentQuestion;
  const seconds = test.startTimeStamp ? getTimeDifference(test.startTimeStamp, undefined, idle) : 0;
  return event(
    questionName(type, test.userAnswersbyId?.[id]),
    { n_time_spent: seconds || 0, n_test_attempt_num: test.userQuizInfo?.attempt || 1 },
    {
      ...testProduct(state, Number(test.testId || test.testInfo.resourceQuizId)),
      subProductId: test.currentLessonId,
      questionId: id,
    },
  );
};

/** The type of the learner's access to a course. Without a `courseId`, the currently open course is used. */
function courseAccess({ courses }: Before, courseId = courses?.currentCourseId ?? 0): number {
  const { enrollmentState } = courses?.coursesDetails?.[courseId]?.courseDetails ?? {};
  return [TRIAL, PAID, FREE].find((type) => type === enrollmentState) ?? PAID;
}

type Completed = Action<typeof courseCompletionActions.MARK_LESSON_AS_COMPLETE_SUCCESS>;

/**
 * Creates the event for a lesson that the learner has completed. After an offline lesson, the event is sent later,
 * when another course may be open. The action therefore contains the lesson's course.
 */
export const lessonCompleted: Build<Completed> = ({ response, isCompletionType, ...action }, state) => {
  const { currentCourseId, coursesDetails, currentProductType } = state.courses ?? {};
  const reply = response?.response;
  const courseId = action.courseId ?? currentCourseId;
  const isOpen = courseId === currentCourseId;
  const done: number[] | undefined = state.courseCompletionStats?.courseCompletionData?.[courseId];
  const { lessons, courseType } = coursesDetails?.[courseId]?.courseDetails ?? {};
  return event(
    "lesson_completed",
    {
      n_completion_type: isCompletionType ? 1 : 2,
      n_total_lessons_completed: done ? new Set([...done, reply?.lesson_id]).size : 0,
      n_total_available_lessons: lessons?.lessonIds?.length ?? 0,
    },
    {
      segmentID: segmentOf(state),
      bundleId: isOpen ? bundleOf(state) : 0,
      productId: reply?.course_id,
      subProductId: reply?.lesson_id,
      productType: isOpen ? currentProductType : courseType,
      accessType: courseAccess(state, courseId),
    },
  );
};

const results: Record<number, number> = { 3: downloadResults.SUCCESS, 4: downloadResults.FAILED };

interface Downloaded {
  params?: { fileId?: string; downloadResult?: number };
}

export const lessonDownloaded: Build<Downloaded> = ({ params = {} }, state) => {
  const [course, , lesson] = String(params.fileId ?? "").split("_");
  return event(
    "offline_download",
    { n_download_result: results[params.downloadResult ?? 0] ?? downloadResults.ERROR },
    {
      segmentID: segmentOf(state),
      bundleId: bundleOf(state),
      productId: course,
      subProductId: lesson,
      accessType: courseAccess(state),
    },
  );
};

interface PlayerNotice {
  slideType?: number;
  slideId?: number | string;
  errorObjectString?: string;
  courseId?: number;
  mockTestId?: number;
  lessonId?: number;
  quizId?: number;
  questionId?: number;
  courseType?: number;
  enrollmentState?: unknown;
  isTrial?: unknown;
}

export const playerEvent =
  (name: EventName): Build<{ data?: PlayerNotice }> =>
  ({ data = {} }, state) =>
    event(
      name,
      {
        n_slide_type: data.slideType || 0,
        n_slide_id: data.slideId || 0,
        s_error_object: (name === "play_failed" && data.errorObjectString) || UNAVAILABLE,
      },
      {
        segmentID: segmentOf(state),
        productId: data.courseId || data.mockTestId,
        subProductId: data.lessonId,
        quizId: data.quizId,
        questionId: data.questionId,
        productType: data.courseType,
        accessType: data.enrollmentState || data.isTrial ? FREE : PAID,
      },
    );

export type WatchTimes = Record<string, AnalyticsEvent>;

/** Adds up the watch time of each file of a lesson, so that a single event is sent for each file. */
export function addWatchTime(held: WatchTimes, report: WatchTimeReport, state: Before): WatchTimes {
  const segment = segmentOf(state);
  const { bundleId, courseId, lessonId, fileId, timeWatched } = report;
  const key = [segment, bundleId, courseId, lessonId, fileId].map((id) => id || 0).join("_");
  const position = numberOf(report.currentPosition?.currentVideoTime);
  const before = held[key];
  if (before) {
    const { n_watch_time, n_max_position } = before.o_event_properties as Record<string, number>;
    const o_event_properties = {
      ...before.o_event_properties,
      n_watch_time: n_watch_time + timeWatched || n_watch_time,
      n_max_position: Math.max(n_max_position, position),
    };
    return { ...held, [key]: { ...before, dt_event_local_time: localTime(), o_event_properties } };
  }
  const properties = {
    n_file_id: fileId || 0,
    n_slide_type: report.lessonType || 0,
    n_watch_time: timeWatched || 0,
    n_max_position: position,
  };
  const product = {
    segmentID: segment,
    bundleId,
    productId: courseId,
    subProductId: lessonId,
    quizId: report.quizId,
    questionId: report.questionId,
    productType: report.courseType || productTypes.COURSE,
    accessType: report.enrollmentState || report.isTrial ? TRIAL : PAID,
  };
  return { ...held, [key]: event("watch_time", properties, product) };
}

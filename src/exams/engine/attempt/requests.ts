/*
 * Creates the thunks that send a test's requests to the server and report their outcome to the
 * store. Requests that belong to a certain screen state first check with `isDue` that the state
 * still calls for them. They then go through `run`, mostly by way of `take`, which dispatches a
 * start action and later a success or failure action. The request bodies and addresses are built
 * from `testplayer`, so the test and its attempt have to be in the state before questions are
 * fetched or answers submitted. Autosaved answers come from `s3service` instead and dispatch the
 * same kinds of actions by hand.
 */
import { type Operation, type RequestFailure, run } from "@/core/app-state";
import { GET_CDN_API_URL, notifications, OS, uploadTypes } from "@/core/constants";
import { crashReporter } from "@/core/log";
import {
  testActions as actions,
  explanationAction,
  LESSON_PLAYER_QUIZ_STATE,
  PRE_SIGNED_URL,
  quizTypes,
  testPlayerState as states,
  TEST_APIS,
  type TestPlayerState,
} from "@/core/quiz";
import type { Action, ActionContext, Bundle } from "@/core/store";
import { I18n } from "@/i18n";
import { autosave, getAutosaveAnswer } from "./autosave/restore";
import type {
  AttemptAnswer,
  QuestionsAnswer,
  SolutionsAnswer,
  TestInfoAnswer,
  UserQuizAnswer,
} from "./records/answers";
import { isResumed, type NamedFailure } from "./steps/screenStates";
import { getSubmissionObj, getSubmissionObjectForOfflineQuiz } from "./submission";

type Requests = Pick<
  Bundle,
  | "doFetchTestInfo"
  | "doStartTest"
  | "doFetchQuestions"
  | "doFetchQuizSignedUrl"
  | "doFetchAutosavedAnswers"
  | "doSubmitTest"
  | "doPauseTest"
  | "doFetchSolutions"
  | "doFetchAnswerExplaination"
>;

/**
 * The part that differs between the requests sent through `take`. The start and failure actions
 * have the same form for them and are added there.
 */
interface Step<Reply> extends Pick<Operation<Reply>, "request" | "key"> {
  succeed: (response: Reply, lastFetchId: number) => Action;
  /** Translation key for the title of the error. */
  heading: string;
}

/**
 * Keeps the fields of the failure and adds a translated title. The cast only satisfies the type
 * checker, since the key is put together at run time: `heading` has to exist under `test.`, as
 * "Error_in_quiz" does.
 */
const named = (error: RequestFailure, heading: string) => ({
  ...error,
  head: I18n.t(`test.${heading}` as "test.Error_in_quiz"),
});

/**
 * Sends a request for the open test. The time at which it is sent serves as its id, `lastFetchId`. The response is
 * ignored if a newer request has been sent in the meantime.
 */
function take<Reply>(context: ActionContext, { succeed, heading, request, key }: Step<Reply>): Promise<void> {
  // Taken once, so that the start, success and failure actions of one request carry the same id.
  const lastFetchId = Date.now();
  return run<Reply>(context, {
    start: { type: actions.REQUESTING_DATA, lastFetchId },
    key,
    request,
    succeed: (response) => succeed(response, lastFetchId),
    fail: (error) => ({ type: actions.FETCHING_FAILED, error: named(error, heading), lastFetchId }),
  });
}

/** Whether the test still needs the request. The state may have changed since the request was scheduled. */
function isDue({ getState, dispatch }: ActionContext, step: TestPlayerState): boolean {
  if (getState().testplayer.screenState === step) return true;
  // The callers return right after this, so no start, success or failure action follows. This is
  // the only action that a dropped request dispatches.
  dispatch({ type: notifications.CONTINUE_REACTOR });
  return false;
}

/**
 * Gives a section only if the test has a `sectionalDuration`. If the duration is 0 or missing, or
 * the test info isn't loaded, the result is null and the request isn't tied to a section.
 */
const sectionOf = ({ getState }: ActionContext): number | null => {
  const { testInfo, currentTestSectionId } = getState().testplayer;
  return testInfo?.sectionalDuration ? currentTestSectionId : null;
};

/**
 * Needs an attempt in the state: without `userQuizInfo`, the path would end in the text
 * "undefined". The id is read when the address is built, not when the thunk starts.
 */
const attemptAddress = ({ getState }: ActionContext) =>
  `${TEST_APIS.USER_QUIZ_API}/${getState().testplayer.userQuizInfo?.id}`;

export const requests: Requests = {
  doFetchTestInfo: (testId) => async (context) => {
    if (!isDue(context, states.INSTRUCTION)) return;
    await take<TestInfoAnswer>(context, {
      succeed: (response, lastFetchId) => ({ type: actions.TEST_INFO_SUCCESS, response, lastFetchId }),
      heading: "Error_loading_instruction",
      key: ["info", testId],
      request: () => context.httpApi.get(`${TEST_APIS.TEST_INFO_API}/${testId}`),
    });
  },
  // `section_ids` is left out of the body if no order is passed. An empty array is truthy, so it
  // would still be sent.
  doStartTest: (quizId, sectionIds) => (context) =>
    take<AttemptAnswer>(context, {
      succeed: (response, lastFetchId) => ({ type: actions.START_TEST_SUCCESS, response, lastFetchId }),
      heading: "Error_starting_quiz",
      request: () =>
        context.httpApi.post(TEST_APIS.USER_QUIZ_API, {
          quiz_id: quizId,
          ...(sectionIds && { section_ids: sectionIds }),
        }),
    }),
  // The attempt and section ids that are passed in aren't used. The section comes from the state
  // through `sectionOf`, so it can be null even if the caller names one.
  doFetchQuestions: (quizId, _userQuizId, _sectionId, randomSetId) => async (context) => {
    if (!isDue(context, states.GETTING_QUESTIONS)) return;
    // Read before the request, so that the check after it is about the test whose questions were
    // requested, even if the state changes during the wait.
    const { testInfo, currentLessonPlayerQuizState } = context.getState().testplayer;
    const isOnItsOwn = currentLessonPlayerQuizState === LESSON_PLAYER_QUIZ_STATE.IDLE;
    // A `randomSetId` of 0 is falsy and therefore left out. `setUserTestInfo` stores 0 if the
    // attempt has no random set.
    const params = {
      quiz_id: quizId,
      quizLastUpdatedTimeStamp: testInfo?.quizLastUpdatedTimeStamp as string,
      quiz_section_id: sectionOf(context),
      ...(randomSetId && { random_set_id: randomSetId }),
    };
    // The section is part of the key, so that requests for two sections of the same quiz differ.
    await take<QuestionsAnswer>(context, {
      succeed: (response, lastFetchId) => ({ type: actions.QUESTIONS_API_SUCCESS, response, lastFetchId }),
      heading: "Error_in_quiz",
      key: ["questions", quizId, params.quiz_section_id],
      request: () => context.httpApi.get(`${GET_CDN_API_URL()}/${TEST_APIS.QUESTIONS_API}`, params),
    });
    // The cached course data doesn't contain the attempt that has just started.
    if (isOnItsOwn && testInfo?.courseId)
      context.dispatch({ type: notifications.DATA_EXPIRED, courseIds: [testInfo.courseId] });
  },
  // Doesn't use `take`, because a failure isn't reported as an error of the test. Both outcomes
  // dispatch `SIGNED_URL_FETCH_SUCCESS`, and a failure only means that the URL is null and
  // autosave isn't initialized here.
  doFetchQuizSignedUrl: (userId) => async (context) => {
    const { getState, httpApi, s3service } = context;
    const { urlToken, testInfo, testId } = getState().testplayer;
    const lastFetchId = Date.now();
    // Carries the URL out of the `succeed` callback. It stays null if the request fails.
    let given: string | null = null;
    await run<{ content_signed_url?: string }>(context, {
      start: { type: actions.REQUESTING_DATA, lastFetchId },
      request: () =>
        httpApi.post(PRE_SIGNED_URL, {
          token: urlToken,
          action: uploadTypes.AUTOSAVE_CONTENT,
          user_id: userId,
          course_id: testInfo?.courseId,
          quiz_id: testId,
        }),
      // A reply without a URL gives null, which the check below treats like a failed request.
      succeed: ({ content_signed_url: signedUrl = null }) => {
        given = signedUrl;
        return { type: actions.SIGNED_URL_FETCH_SUCCESS, signedUrl, lastFetchId };
      },
      fail: () => ({ type: actions.SIGNED_URL_FETCH_SUCCESS, signedUrl: null, lastFetchId }),
    });
    // Skipped if the learner has opened another test in the meantime. For attempts that were started earlier,
    // `getAutosaveAnswer` initializes the autosave.
    const { signedUrl, userQuizInfo } = getState().testplayer;
    // The state is read again after the wait. The two URLs are equal only if the one from this
    // reply is the one that the state now holds.
    if (given && given === signedUrl && !isResumed(userQuizInfo))
      autosave.init({ csUrl: given, attempt: userQuizInfo?.id }, s3service);
  },
  // Since `getAutosaveAnswer` works with `s3service`, this thunk dispatches the start, success and
  // failure actions itself instead of leaving them to `run`.
  doFetchAutosavedAnswers: () => async (context) => {
    const { dispatch, getState, s3service } = context;
    if (!isDue(context, states.RESTORE_AUTOSAVES)) return;
    const lastFetchId = Date.now();
    dispatch({ type: actions.REQUESTING_DATA, lastFetchId });
    try {
      const response = await getAutosaveAnswer(getState().testplayer, s3service);
      dispatch({ type: actions.AUTOSAVE_FETCH_SUCCESS, response, lastFetchId });
    } catch (error) {
      // The cast isn't checked at run time: whatever was thrown is passed on as it is, without a
      // title from `named`.
      dispatch({ type: actions.FETCHING_FAILED, error: error as NamedFailure, lastFetchId });
    }
  },
  doSubmitTest: () => async (context) => {
    const { dispatch, getState, httpApi } = context;
    if (!isDue(context, states.SUBMITTING)) return;
    // The body is built from this one reading of the state, before the request starts, so changes
    // during the wait don't affect what is sent.
    const { testInfo, questionIds, userAnswersbyId, testId, answerSheetURL, signedUrl } =
      getState().testplayer;
    // For an offline quiz the submission is made from the question ids alone. The answers in the
    // state aren't passed on.
    const answers =
      testInfo?.testTemplate === quizTypes.OFFLINE_QUIZ
        ? getSubmissionObjectForOfflineQuiz(questionIds)
        : getSubmissionObj(userAnswersbyId, questionIds);
    const body = {
      answers,
      quiz_id: testId,
      quiz_section_id: sectionOf(context),
      answer_sheet_url: answerSheetURL,
    };
    // Taken before the wait, so that `testSubmitted` below gets the autosave that was current when
    // the submission began, even if another test is opened before the reply.
    const saving = autosave.current();
    const lastFetchId = Date.now();
    // Set only by a successful reply. After a failure, the autosave isn't told about a submission
    // and the course stats aren't cleared.
    let isTaken = false;
    await run<{ user_quiz?: UserQuizAnswer }>(context, {
      start: { type: actions.REQUESTING_DATA, lastFetchId },
      request: () => httpApi.patch(attemptAddress(context), body),
      // Carries no `lastFetchId`. The step `testSubmitted` compares the attempt ids to recognize a
      // reply that belongs to another attempt.
      succeed: (response) => {
        isTaken = true;
        return { type: actions.TEST_SUBMIT_API_SUCCESS, response };
      },
      // `lastFetchId` makes sure that the error isn't shown for another test that has been opened in the meantime.
      fail: (error) => ({
        type: actions.FETCHING_FAILED,
        error: named(error, "Error_submitting_quiz"),
        lastFetchId,
      }),
    });
    if (!isTaken) return;
    // Not awaited, so it doesn't delay clearing the stats. A failure is only logged, because the
    // server has already accepted the submission.
    if (signedUrl)
      autosave.testSubmitted(saving).catch((error) => console.log("The attempt stays open", error));
    dispatch({ type: notifications.CLEAR_COURSE_STATS_DATA });
  },
  doPauseTest: () => async (context) => {
    if (!isDue(context, states.PAUSE_INITIATED)) return;
    const { testId } = context.getState().testplayer;
    // Goes to the same address as a submission, but contains no answers and sets `is_quiz_paused`.
    const body = { quiz_id: testId, quiz_section_id: sectionOf(context), is_quiz_paused: true };
    const lastFetchId = Date.now();
    await run(context, {
      start: { type: actions.REQUESTING_DATA, lastFetchId },
      request: () => context.httpApi.patch(attemptAddress(context), body),
      succeed: (response) => ({ type: actions.TEST_PAUSE_SUCCESS, response, lastFetchId }),
      // Besides setting the error in the state, a failed pause is also sent to the crash reporter.
      fail: (error) => {
        crashReporter.notify(new Error(`Test Pause error: ${error.errorMessage}`));
        return { type: actions.FETCHING_FAILED, error: named(error, "Error_pausing_quiz"), lastFetchId };
      },
    });
  },
  // The key holds both values that the reply depends on, so the first and the latest result of one
  // quiz are told apart.
  doFetchSolutions: (quizId, resultType) => (context) =>
    take<SolutionsAnswer>(context, {
      succeed: (response, lastFetchId) => ({ type: actions.SOLUTION_API_SUCCESS, response, lastFetchId }),
      heading: "Error_in_solution",
      key: ["solutions", quizId, resultType],
      request: () =>
        context.httpApi.get(TEST_APIS.QUESTION_REPORT_API, { quiz_id: quizId, result_type: resultType }),
    }),
  // Uses the explanation's own actions instead of `REQUESTING_DATA` and `FETCHING_FAILED`, so that
  // loading or failing is reported separately from the requests of the test itself.
  doFetchAnswerExplaination: (quizId, questionId) => (context) =>
    run(context, {
      start: { type: explanationAction.EXPLANATION_API_REQUEST },
      key: [quizId, questionId],
      request: () =>
        context.httpApi.get(`${TEST_APIS.EXPLANATION_API}/${questionId}`, {
          quiz_id: quizId,
          device_type: OS,
        }),
      succeed: (response) => ({ type: explanationAction.EXPLANATION_API_SUCCESS, response }),
      fail: (error) => ({
        type: explanationAction.EXPLANATION_API_FAILURE,
        error: named(error, "Error_loading_explanation"),
      }),
    }),
};

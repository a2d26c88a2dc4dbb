/*
 * Keeps the explanations of test answers by question id and fetches the signed URL for their
 * files. Opening the explanation screen stores the text, the slides and the current ids from the
 * route. A reactor then asks for a fetch if both ids are set, the screen is still the explanation
 * and the status is IDLE. The start of the request moves the status on, which keeps the reactor
 * from asking again, and the result is stored under the question that it belongs to.
 */
import { type Failed, run } from "@/core/app-state";
import { type FetchStatus, fetchStatus, navigatorScreens, notifications, OS } from "@/core/constants";
import { type Action, type Bare, type Bundle, createSelector } from "@/core/store";
import { ANSWER_EXPLANATION_APIS, answerExplanationActions as actions } from "./constants";
import {
  type AnswerExplanationDetails,
  type AnswerExplanationInitialData,
  initialExplanations,
  setExplanationInProgress,
  setExplanationOnFailure,
  setExplanationOnSuccess,
  setInitialDataOnNavChange,
} from "./details";

/**
 * The three fetch messages carry the question id, because the learner may have opened another
 * question before the response arrives. The reducer must not use the current id instead.
 */
type OfQuestion = { questionId: number };

declare global {
  interface StoreMessages {
    [actions.ANSWER_EXPLANATION_FETCH]: OfQuestion;
    /**
     * The URL may be missing from a successful response. The status still becomes SUCCESS, so
     * readers must check the URL as well.
     */
    [actions.ANSWER_EXPLANATION_FETCH_SUCCESS]: OfQuestion & { response: { content_signed_url?: string } };
    [actions.ANSWER_EXPLANATION_FETCH_FAILURE]: OfQuestion & Failed;
    [actions.CLEAR_EXPLANATION_DATA]: Bare;
  }
  interface StoreStates {
    answerExplanation: AnswerExplanationInitialData;
  }
  interface StoreSelectors {
    selectAnswerExplanationRaw: AnswerExplanationInitialData;
    selectAnswerExplanationDetails: AnswerExplanationInitialData["answerExplanationDetails"];
    /**
     * This id and the quiz id are 0 if nothing has been opened or the route had no valid id. No
     * automatic request is sent while either is 0.
     */
    selectExplanationCurrentQuestionId: number;
    selectExplanationCurrentQuizId: number;
    selectExplanationParentProductId: number;
    selectExplanationIsFreeProduct: boolean;
    /**
     * Null for question id 0, even though a navigation without an id stores an entry under the key
     * 0.
     */
    selectCurrentQuestionExplanationDetail: AnswerExplanationDetails | null;
    selectCurrentQuestionExplanationFetchStatus: FetchStatus;
  }
  interface StoreActions {
    /** Fetches the signed URL for the files of a question's explanation. */
    doFetchAnswerExplanationDetail(quiz_id: number, questionId: number): Promise<void>;
    doClearExplanationData(): void;
  }
}

/**
 * The one status that triggers an automatic fetch. A failed request therefore isn't repeated in a
 * loop: its status returns to IDLE when the explanation is reopened.
 */
const { IDLE } = fetchStatus;
const { ANSWER_EXPLANATION } = navigatorScreens;

function reduce(
  state: AnswerExplanationInitialData,
  action: Action,
  initial: AnswerExplanationInitialData,
): AnswerExplanationInitialData {
  switch (action.type) {
    case actions.ANSWER_EXPLANATION_FETCH:
      return setExplanationInProgress(state, action.questionId);
    case actions.ANSWER_EXPLANATION_FETCH_SUCCESS:
      return setExplanationOnSuccess(action, state);
    case actions.ANSWER_EXPLANATION_FETCH_FAILURE:
      return setExplanationOnFailure(action, state);
    case notifications.NAVIGATION_CHANGED:
      // Opening another screen leaves the entries in place, so a return to the same question can
      // reuse its URL.
      return action.currentScreen === ANSWER_EXPLANATION ? setInitialDataOnNavChange(action, state) : state;
    // Both messages drop the entries of all questions together with the current ids. They return
    // the initial state given to the bundle, which need not be the default one.
    case notifications.CLEAR_CACHE:
    case actions.CLEAR_EXPLANATION_DATA:
      return initial;
    default:
      return state;
  }
}

/** Explanations of test answers, by question id. They are kept while the test or its report is open. */
export const answerExplanationBundle = (initial = initialExplanations): Bundle => ({
  name: "answerExplanation",
  getReducer:
    () =>
    (state = initial, action) =>
      reduce(state, action, initial),
  learnerState: "all",

  // The plain selectors only read fields. The two derived ones below build on them by name, so a
  // renamed selector must also be changed in those strings.
  selectAnswerExplanationRaw: (state) => state.answerExplanation,
  selectAnswerExplanationDetails: (state) => state.answerExplanation.answerExplanationDetails,
  selectExplanationCurrentQuestionId: (state) => state.answerExplanation.currentAccessingQuestionId,
  selectExplanationCurrentQuizId: (state) => state.answerExplanation.currentAccessingQuizId,
  selectExplanationParentProductId: (state) => state.answerExplanation.parentProductId,
  selectExplanationIsFreeProduct: (state) => state.answerExplanation.isFreeProduct,
  selectCurrentQuestionExplanationDetail: createSelector(
    "selectAnswerExplanationDetails",
    "selectExplanationCurrentQuestionId",
    (details, questionId) => (questionId && details[questionId]) || null,
  ),
  selectCurrentQuestionExplanationFetchStatus: createSelector(
    "selectCurrentQuestionExplanationDetail",
    (detail) => detail?.fetchStatus ?? IDLE,
  ),

  // Doesn't check the status itself, so the page can call it directly to retry after a failure.
  // The reactor does its checks before it calls.
  doFetchAnswerExplanationDetail: (quiz_id, questionId) => (context) =>
    run<{ content_signed_url?: string }>(context, {
      start: { type: actions.ANSWER_EXPLANATION_FETCH, questionId },
      key: [quiz_id, questionId],
      place: questionId,
      // Question 7001 of quiz 6001 is requested at a path that ends in "/7001", with quiz_id 6001
      // as a parameter.
      request: () =>
        context.httpApi.get(`${ANSWER_EXPLANATION_APIS.ANSWER_EXPLANATION_API}/${questionId}`, {
          quiz_id,
          device_type: OS,
        }),
      succeed: (response) => ({
        type: actions.ANSWER_EXPLANATION_FETCH_SUCCESS,
        response,
        questionId,
      }),
      fail: (error) => ({ type: actions.ANSWER_EXPLANATION_FETCH_FAILURE, error, questionId }),
    }),
  doClearExplanationData:
    () =>
    ({ dispatch }) =>
      void dispatch({ type: actions.CLEAR_EXPLANATION_DATA }),

  reactShouldFetchAnswerExplanationData: createSelector(
    "selectCurrentQuestionExplanationFetchStatus",
    "selectNavigationCurrentScreen",
    "selectExplanationCurrentQuizId",
    "selectExplanationCurrentQuestionId",
    (status, screen, quizId, questionId) =>
      quizId && questionId && screen === ANSWER_EXPLANATION && status === IDLE
        ? { actionCreator: "doFetchAnswerExplanationDetail", args: [quizId, questionId] }
        : undefined,
  ),
});

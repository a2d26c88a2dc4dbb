import type { RequestFailure } from "@/core/app-state";
import { type FetchStatus, fetchStatus } from "@/core/constants";
import type { Action } from "@/core/store";
import type { Slides } from "@/courses";
import type { NavigationChange } from "@/navigation";
import { slidesIn } from "../slides";
import type { answerExplanationActions as actions } from "./constants";

export interface AnswerExplanationDetails {
  /** Status of the request for the signed URL. */
  fetchStatus?: FetchStatus;
  /** Signed URL for the files of the slides. */
  contentSignedUrl?: string | null;
  /** HTML, with formulas. */
  answerExplanation?: string;
  answerExplanationSlideData?: Slides;
  error: Partial<RequestFailure>;
  /** Id of the lesson that contains the test, or 0. */
  testPlayerLessonId: number;
}

export interface AnswerExplanationInitialData {
  answerExplanationDetails: Record<number, AnswerExplanationDetails>;
  /** Ids of the question that is shown and of its test. */
  currentAccessingQuestionId: number;
  currentAccessingQuizId: number;
  parentProductId: number;
  isFreeProduct: boolean;
}

export const initialExplanations: AnswerExplanationInitialData = {
  answerExplanationDetails: {},
  currentAccessingQuestionId: 0,
  currentAccessingQuizId: 0,
  parentProductId: 0,
  isFreeProduct: false,
};

type State = AnswerExplanationInitialData;

const change = (state: State, questionId: number, changes: Partial<AnswerExplanationDetails>): State => {
  const details = state.answerExplanationDetails;
  const before = details[questionId] ?? { error: {}, testPlayerLessonId: 0 };
  return { ...state, answerExplanationDetails: { ...details, [questionId]: { ...before, ...changes } } };
};

const toId = (value: unknown): number => Number(value) || 0;

/** If the request for the signed URL has failed, it is sent again when the explanation is reopened. */
const statusOnOpening = (status: FetchStatus = fetchStatus.IDLE): FetchStatus =>
  status === fetchStatus.FAILED ? fetchStatus.IDLE : status;

/** Text and slides come from the route parameters. A signed URL from an earlier visit is reused. */
export function setInitialDataOnNavChange({ params }: Pick<NavigationChange, "params">, state: State): State {
  const questionId = toId(params.currentQuestionId);
  const before = state.answerExplanationDetails[questionId];
  const opened = change(state, questionId, {
    fetchStatus: statusOnOpening(before?.fetchStatus),
    contentSignedUrl: before?.contentSignedUrl ?? null,
    answerExplanation: typeof params.answerDescription === "string" ? params.answerDescription : "",
    answerExplanationSlideData: slidesIn(params.answerExplanation),
    testPlayerLessonId: toId(params.testPlayerLessonId),
  });
  return {
    ...opened,
    currentAccessingQuestionId: questionId,
    currentAccessingQuizId: toId(params.quizId),
    parentProductId: toId(params.mockTestId),
    isFreeProduct: Boolean(params.isFreeProduct),
  };
}

export const setExplanationInProgress = (state: State, questionId: number): State =>
  change(state, questionId, { fetchStatus: fetchStatus.IN_PROGRESS });

type Answered = Action<typeof actions.ANSWER_EXPLANATION_FETCH_SUCCESS>;
type Failed = Action<typeof actions.ANSWER_EXPLANATION_FETCH_FAILURE>;

export const setExplanationOnSuccess = ({ questionId, response }: Answered, state: State): State =>
  change(state, questionId, {
    fetchStatus: fetchStatus.SUCCESS,
    contentSignedUrl: response.content_signed_url,
  });

export const setExplanationOnFailure = ({ questionId, error }: Failed, state: State): State =>
  change(state, questionId, {
    fetchStatus: fetchStatus.FAILED,
    error: { errorMessage: error.errorMessage, errorCode: error.errorCode },
  });

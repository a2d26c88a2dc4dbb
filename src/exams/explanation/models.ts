/*
 * Describes what the explanation views receive: the state of the current question and the
 * callbacks for leaving and for fetching again.
 */
import type { AnswerExplanationDetails } from "./details";

export interface AnswerExplanationProps {
  data: {
    explanationCurrentQuestionId: number;
    currentQuestionExplanationDetail: AnswerExplanationDetails | null;
    explanationParentProductId: number;
    explanationIsFreeProduct: boolean;
  };
  callbacks: {
    onGoBackCalled: () => void;
    onReFetchExplanationData: () => void;
  };
}

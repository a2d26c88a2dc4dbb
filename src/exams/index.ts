export { AnswerExplanation } from "./explanation/AnswerExplanation";
export type { AnswerExplanationProps } from "./explanation/models";
export { hostPlayer } from "./hosting";
export { slidesIn } from "./slides";

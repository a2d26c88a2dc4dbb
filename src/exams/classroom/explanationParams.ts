/** Route parameters for an answer explanation that the learner has opened on the web page of a test. */
export const explanationParams = (told: Record<string, unknown>) => ({
  answerDescription: told.answerDescription ?? "",
  answerExplanation: told.answerExplanation ?? [],
  currentQuestionId: told.currentQuestionId ?? 0,
  quizId: told.quizId ?? 0,
  mockTestId: told.mockTestId ?? 0,
  isFreeProduct: told.isFreeProduct ?? false,
  testPlayerLessonId: told.testPlayerLessonId ?? 0,
});

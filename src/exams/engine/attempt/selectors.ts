/*
 * Reads and derives values from `testplayer`. Simple selectors pick one field, with a default
 * where the test info or attempt may not be loaded yet. Those made with `createSelector` take
 * other selectors by name and combine their results: the current section and index give the
 * question id, and from this follow the section rule for the question and whether it may still be
 * answered. Both of these treat questions as the same kind if their type and positive mark match.
 */
import { QN_TYPE, questionStat } from "@/core/quiz";
import { type Bundle, createSelector, type SelectorName } from "@/core/store";
import { getQuestionState } from "./answers/questionMap";
import type { QuestionRule } from "./declarations";
import type { Question, SectionRules, Sections } from "./records/models";

/**
 * A shared constant, so that the selector returns the same object whenever no rule applies and a
 * comparison by reference sees no change.
 */
const noRule: QuestionRule = { qCount: 0, qMark: "0", qType: QN_TYPE.MCQ_QUESTION, totalQCount: 0 };
/**
 * Stands in for a section without rules. The empty array leads to `noRule`, and the empty object
 * leads to a limit of 0.
 */
const noRules: SectionRules = { rulesStructuredObject: {}, rulesBaseArray: [] };

/**
 * An unknown section gives an empty list, and so the current question id becomes 0.
 */
const idsIn = (sections: Sections, id: number): number[] => sections.byId[id]?.questionIds ?? [];
/**
 * The limits are nested by question type and then by mark as text: a mark of 2 is looked up under
 * "2". A result of 0 means that no limit is set.
 */
const limitOf = ({ rulesStructuredObject }: SectionRules, question: Question): number =>
  rulesStructuredObject[question.qnType]?.[String(question.pmark)] ?? 0;
/**
 * Marks are compared as text, so 2 matches "2", but "2" doesn't match "2.0".
 */
const isAlike = (one: Question | undefined, other: Question) =>
  one?.qnType === other.qnType && String(one.pmark) === String(other.pmark);

/**
 * An answered question counts towards the limit even if it is also marked. One that is marked but
 * not answered doesn't.
 */
const answeredStates: readonly string[] = [questionStat.ANSWERED, questionStat.ANSWERED_MARKED];

export const selectors: Pick<Bundle, Extract<SelectorName, keyof TestSelectors>> = {
  selectCurrentTestPlayerRaw: (state) => state.testplayer,
  selectTestPlayerLessonId: (state) => state.testplayer.currentLessonId,
  selectCurrentScreenState: (state) => state.testplayer.screenState,
  selectUserEnrollmentType: (state) => state.testplayer.userEnrollmentType,
  selectUserEnrollmentExpiryDate: (state) => state.testplayer.userEnrollmentExpiryDate,
  selectCurrentQuizSignedUrl: (state) => state.testplayer.signedUrl,
  selectTestFetchMessage: (state) => state.testplayer.fetchMessage,
  selectTestFetchState: (state) => state.testplayer.fetchStatus,
  selectTestError: (state) => state.testplayer.error,
  selectTestId: (state) => state.testplayer.testId,
  selectCurrentTestSectionId: (state) => state.testplayer.currentTestSectionId,
  selectTestMode: (state) => state.testplayer.testMode,
  selectUrlToken: (state) => state.testplayer.urlToken,
  selectTestInfo: (state) => state.testplayer.testInfo,
  selectSections: (state) => state.testplayer.sections,
  selectQuestions: (state) => state.testplayer.questionsById,
  selectQuestionPaperURL: (state) => state.testplayer.questionPaperURL,
  selectAnswerSheetURL: (state) => state.testplayer.answerSheetURL,
  selectEvaluatedAnswerSheet: (state) => state.testplayer.evaluatedAnswerSheet,
  selectAllQuestionIds: (state) => state.testplayer.questionIds,
  selectUserAnswer: (state) => state.testplayer.userAnswersbyId,
  selectUserQuizInfo: (state) => state.testplayer.userQuizInfo,
  selectEndOfTest: (state) => state.testplayer.endOfTest,
  selectResultType: (state) => state.testplayer.resultType,
  selectSectionOrder: (state) => state.testplayer.sectionOrder,
  selectAnswerExplaiation: (state) => state.testplayer.answerExplanationState,
  selectAnswerExplaiationFetchStatus: (state) => state.testplayer.answerExplanationState.fetchStatus,
  selectSelectedQuestion: (state) => state.testplayer.answerExplanationState.selectedQuestionId,
  selectHideKeyBoardTimeStamp: (state) => state.testplayer.hideKeyBoardTimeStamp,
  selectCurrentLessonPlayerQuizState: (state) => state.testplayer.currentLessonPlayerQuizState,
  selectIsViewingAnswerExplaination: (state) => state.testplayer.isViewingAnswerExplaination,

  selectTestInstruction: (state) => state.testplayer.testInfo?.instruction ?? null,
  selectLabelType: (state) => state.testplayer.testInfo?.labelType ?? 0,
  selectTestEndTime: (state) => state.testplayer.testInfo?.testEndTime ?? 0,
  selectIsSectionRulesEnabled: (state) => state.testplayer.testInfo?.isSectionRuleEnabled ?? false,
  selectRemainingDurartion: (state) => state.testplayer.testInfo?.remainingDuration ?? 0,
  selectIsPracticeQuiz: (state) => state.testplayer.testInfo?.isPractice ?? false,
  // `||` also turns an empty title into null, which `??` wouldn't do.
  selectQuizTitle: (state) => state.testplayer.testInfo?.title || null,
  selectUserQuizId: (state) => state.testplayer.userQuizInfo?.id ?? 0,
  selectSectionRules: (state) => state.testplayer.sectionRules,
  // Turns whatever is stored into a whole number that isn't negative: "3" gives 3 and 2.7 gives 2,
  // while null, other text and -1 give 0.
  selectCurrentQuestionIndex: (state) =>
    Math.max(0, Number.parseInt(String(state.testplayer.currentQuestionIndex), 10) || 0),
  selectCurrentQuestionId: createSelector(
    "selectSections",
    "selectCurrentTestSectionId",
    "selectCurrentQuestionIndex",
    (sections, id, index) => idsIn(sections, id)[index] ?? 0,
  ),
  selectCurrentQuestionTypeRules: createSelector(
    "selectIsSectionRulesEnabled",
    "selectSectionRules",
    "selectCurrentTestSectionId",
    "selectSections",
    "selectQuestions",
    "selectCurrentQuestionId",
    (isEnabled, allRules, sectionId, sections, questions, questionId) => {
      const question = questions[questionId];
      const rules = allRules[sectionId] ?? noRules;
      if (!isEnabled || !question || rules.rulesBaseArray.length === 0) return noRule;
      // The current question matches itself, so it is included in `totalQCount`.
      const alike = idsIn(sections, sectionId).filter((id) => isAlike(questions[id], question));
      return {
        qCount: limitOf(rules, question),
        qMark: question.pmark ?? "0",
        qType: question.qnType,
        totalQCount: alike.length,
      };
    },
  ),
  selectUserCanAnswerCurrentQuestion: createSelector(
    "selectIsSectionRulesEnabled",
    "selectSectionRules",
    "selectCurrentTestSectionId",
    "selectSections",
    "selectQuestions",
    "selectCurrentQuestionId",
    "selectUserAnswer",
    (isEnabled, allRules, sectionId, sections, questions, questionId, answers) => {
      if (!isEnabled) return true;
      const question = questions[questionId];
      // With rules switched on, the limit can't be looked up before the question is loaded, so
      // answering isn't allowed until then.
      if (!question) return false;
      const limit = limitOf(allRules[sectionId] ?? noRules, question);
      // 0 stands for a missing limit here, not for a ban on answering.
      if (!limit) return true;
      // The current question is left out, so that its answer can still be changed once the limit
      // is reached. Take a limit of 2 with questions A and B answered: on A only B counts, and 1 <
      // 2 allows a change. On a third question C both count, and 2 < 2 is false.
      const answered = idsIn(sections, sectionId).filter(
        (id) =>
          id !== questionId &&
          isAlike(questions[id], question) &&
          answeredStates.includes(getQuestionState(answers[id]?.questionStatus ?? 0)),
      );
      return answered.length < limit;
    },
  ),
};

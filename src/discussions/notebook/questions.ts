/*
 * Keeps track of which questions of a test the learner has bookmarked. A reaction watches the open
 * test, its mode and the screen, and requests the list when solutions become visible. The request
 * reports its start and its outcome as messages, from which the reducer fills quizLevelData by
 * test id, and the selectors read the list of the open test from there.
 */
import { type RequestFailure, run } from "@/core/app-state";
import { type FetchStatus, fetchStatus, navigatorScreens } from "@/core/constants";
import { LESSON_PLAYER_QUIZ_STATE, QUIZ_MODE } from "@/core/enums";
import { type Bundle, createSelector } from "@/core/store";
import { noteBookActions as actions, NOTES_URL } from "./constants";
import type { EntryAnswer, ListAnswer, NoteBooksDetails } from "./lists";

/** A bookmarked question of a test. */
export interface QuizNoteBookData {
  noteBookId: number;
  questionId: number | null;
}

declare global {
  interface StoreSelectors {
    /** Bookmarked questions of the open test, or null before they have been requested. */
    selectCurrentQuizNoteBookData: NoteBooksDetails<QuizNoteBookData> | null;
    selectCurrentQuizNoteBookFetchStatus: FetchStatus;
    selectCurrentQuizNoteBookQuestions: QuizNoteBookData[];
  }
  interface StoreActions {
    doFetchQuizLevelNotes(testId: number): Promise<void>;
  }
  interface StoreMessages {
    [actions.QUIZ_NOTES_FETCH]: { testId: number };
    [actions.QUIZ_NOTES_FETCH_SUCCESS]: { testId: number; response: ListAnswer };
    [actions.QUIZ_NOTES_FETCH_FAILED]: { testId: number; error: RequestFailure };
  }
}

/**
 * A missing question id becomes null, which equals no number, so checkIsBookMarked can't match
 * such an entry.
 */
export const toQuestion = (entry: EntryAnswer): QuizNoteBookData => ({
  noteBookId: entry.id,
  questionId: entry.question_id ?? null,
});

/**
 * Accepts a missing list and then reports no bookmark, with 0 as the entry id.
 */
export function checkIsBookMarked(entries: QuizNoteBookData[] | null | undefined, questionId: number) {
  const entry = entries?.find((one) => one.questionId === questionId);
  return { isBookmarked: Boolean(entry), noteBookId: entry?.noteBookId ?? 0 };
}

/**
 * One shared array, so the selector returns the same reference while nothing is loaded, and its
 * readers don't see a change.
 */
const none: QuizNoteBookData[] = [];
const { LESSON_PLAYER, TEST_PLAYER, TEST_SOLUTION_PLAYER } = navigatorScreens;

/** The learner's bookmarked test questions. They are fetched when the solutions of a test are shown. */
export const questions: Partial<Bundle> = {
  selectCurrentQuizNoteBookData: createSelector(
    "selectNotesDataRaw",
    "selectTestId",
    ({ quizLevelData }, testId) => quizLevelData[testId] ?? null,
  ),
  selectCurrentQuizNoteBookFetchStatus: createSelector(
    "selectCurrentQuizNoteBookData",
    (list) => list?.fetchStatus ?? fetchStatus.IDLE,
  ),
  selectCurrentQuizNoteBookQuestions: createSelector("selectCurrentQuizNoteBookData", (list) =>
    list?.fetchStatus === fetchStatus.SUCCESS ? list.noteBooks : none,
  ),
  doFetchQuizLevelNotes: (testId) => (context) =>
    run<ListAnswer>(context, {
      start: { type: actions.QUIZ_NOTES_FETCH, testId },
      key: ["test", testId],
      place: ["test", testId],
      // Requests by test alone, without a page number, and the answer becomes the whole list.
      request: () => context.httpApi.get(NOTES_URL, { quiz_id: testId }),
      succeed: (response) => ({ type: actions.QUIZ_NOTES_FETCH_SUCCESS, response, testId }),
      fail: (error) => ({ type: actions.QUIZ_NOTES_FETCH_FAILED, error, testId }),
    }),
  reactShouldFetchQuizLevelNotes: createSelector(
    "selectTestId",
    "selectTestMode",
    "selectNavigationCurrentScreen",
    "selectCurrentLessonPlayerQuizState",
    "selectCurrentQuizNoteBookData",
    (testId, mode, screen, quizState, list) => {
      // In the lesson player, a test can be open without its solutions in view, so the quiz state
      // decides there. On the two test screens, the mode below is enough.
      const isShown =
        screen === LESSON_PLAYER
          ? quizState === LESSON_PLAYER_QUIZ_STATE.VIEW_SOLUTION
          : screen === TEST_PLAYER || screen === TEST_SOLUTION_PLAYER;
      // Test id 0 means that no test is open. Any existing list stops the reaction, also one that
      // is loading or has failed, so a state change during the request doesn't send it again.
      return testId && mode === QUIZ_MODE.SOLUTION_MODE && isShown && !list
        ? { actionCreator: "doFetchQuizLevelNotes", args: [testId] }
        : undefined;
    },
  ),
};

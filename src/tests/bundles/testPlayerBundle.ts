import { type Bundle, doNothing, stateBundle } from "@/core/store";
import { LESSON_PLAYER_QUIZ_STATE, type LessonPlayerQuizState, type ResultType } from "@/ui-mobile/enums";

interface TestPlayer {
  /** 0 for none. */
  testId: number;
  /** 0 to take a test, 1 to read its solutions. */
  testMode: number;
  /** Lets the pages of a test fetch their content. */
  urlToken: string;
  /** When the keyboard was last told to go. */
  hideKeyBoardTimeStamp: number;
  currentLessonPlayerQuizState: LessonPlayerQuizState;
}

declare global {
  interface StoreStates {
    testplayer: TestPlayer;
  }
  interface StoreSelectors {
    selectTestId: number;
    selectTestMode: number;
    selectUrlToken: string;
    selectHideKeyBoardTimeStamp: number;
    /** What the lesson player shows of a test inside a lesson. */
    selectCurrentLessonPlayerQuizState: LessonPlayerQuizState;
  }
  interface StoreActions {
    doStartTestPLayer(
      mode: number,
      testId: number,
      quizState: LessonPlayerQuizState,
      resultType?: ResultType,
    ): void;
    doChangeQuizStateInLessonPLayer(quizState: LessonPlayerQuizState): void;
  }
}

const initial: TestPlayer = {
  testId: 0,
  testMode: 0,
  urlToken: "",
  hideKeyBoardTimeStamp: 0,
  currentLessonPlayerQuizState: LESSON_PLAYER_QUIZ_STATE.IDLE,
};

/** The test being taken. */
export const testPlayer: Bundle = {
  ...stateBundle("testplayer", initial),
  selectTestId: (state) => state.testplayer.testId,
  selectTestMode: (state) => state.testplayer.testMode,
  selectUrlToken: (state) => state.testplayer.urlToken,
  selectHideKeyBoardTimeStamp: (state) => state.testplayer.hideKeyBoardTimeStamp,
  selectCurrentLessonPlayerQuizState: (state) => state.testplayer.currentLessonPlayerQuizState,
  doStartTestPLayer: doNothing,
  doChangeQuizStateInLessonPLayer: doNothing,
};

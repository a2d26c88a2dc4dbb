import type { TestSeriesHandlerStatus } from "@/core/enums";

type Time = string | Date | number;

export interface SeriesLesson {
  id: number;
  sectionId: number;
  lessonTitle: string;
  /** Null for a lesson that isn't a test. */
  mockTestId: number | null;
  isTrialLesson: boolean;
  dripData: { isReleased: boolean; lessonReleaseDateInMiliSeconds: number } | null;
}

export interface SeriesTest {
  scheduleStartDate: Time | null;
  scheduleEndDate: Time | null;
  totalQuestions: number;
  totalMarks: number;
  mockTestDuration: number;
}

export interface SeriesSection {
  id: number;
  sectionTitle: string;
  lessonIds: number[];
}

/** What the learner can do with a test now, for example start it or see its result. */
export interface TestOffer {
  primaryActionText: string;
  primaryAction: () => void;
  isPrimaryActionDisabled: boolean;
  secondaryAction: () => void;
  isSecondaryActionDisabled: boolean;
  testSeriesHandlerStatus?: TestSeriesHandlerStatus;
  isTestCompleted: boolean;
}

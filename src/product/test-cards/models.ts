import type { TestSeriesHandlerStatus } from "@/core/enums";

type Time = string | Date | number;

export interface SeriesLesson {
  id: number;
  sectionId: number;
  lessonTitle: string;
  /** Null for a lesson that is no test. */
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

/** What a test offers now. */
export interface TestOffer {
  primaryActionText: string;
  primaryAction: () => void;
  isPrimaryActionDisabled: boolean;
  secondaryAction: () => void;
  isSecondaryActionDisabled: boolean;
  testSeriesHandlerStatus?: TestSeriesHandlerStatus;
  isTestCompleted: boolean;
}

import type { RequestFailure } from "@/core/app-state";
import type { CacheRestoreState, FetchStatus } from "@/core/constants";

/** A test that a certificate asks for, as sent. */
export interface CertificateTest {
  quiz_id: number;
  quiz_title?: string | null;
  my_marks: number | string | null;
  pass_marks: number;
  [member: string]: unknown;
}

export interface CourseCertificateDetails {
  id?: number;
  courseId?: number;
  certificateUrl: string;
  /** As sent. */
  certificateV2Data: unknown;
  certificateTests: CertificateTest[];
  isCompleted: boolean;
  isElegible: boolean;
  totalQuiz: number;
  /** Those passed. */
  completedQuiz: number;
  courseCompletionCriteria: number;
  lastFetchTime: number;
  isDirtyData: boolean;
  fetchStatus: FetchStatus;
  error: RequestFailure | null;
  cacheRestoreState?: CacheRestoreState;
  /** How telling the platform of a certificate made by the app went. */
  uploadUrlToDatabase: { url: string; fetchStatus: FetchStatus; error: RequestFailure | null };
}

import type { RequestFailure } from "@/core/app-state";
import type { CacheRestoreState, FetchStatus } from "@/core/constants";

/** A test that has to be passed for a certificate, as the school's server sends it. */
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
  /** The certificate's data, unchanged from the server's response. */
  certificateV2Data: unknown;
  certificateTests: CertificateTest[];
  isCompleted: boolean;
  isElegible: boolean;
  totalQuiz: number;
  /** The number of passed tests. */
  completedQuiz: number;
  courseCompletionCriteria: number;
  lastFetchTime: number;
  isDirtyData: boolean;
  fetchStatus: FetchStatus;
  error: RequestFailure | null;
  cacheRestoreState?: CacheRestoreState;
  /** The status of the request that sends the school's server the URL of a certificate created by the app. */
  uploadUrlToDatabase: { url: string; fetchStatus: FetchStatus; error: RequestFailure | null };
}

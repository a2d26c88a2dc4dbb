import { type FetchStatus, fetchStatus } from "@/core/constants";
import { type Bundle, fetchNothing, stateBundle } from "@/core/store";
import type { CourseCertificateDetails } from "../models/certificates";

declare global {
  interface StoreStates {
    certificateBundle: { certificateCourses: Record<number, CourseCertificateDetails> };
  }
  interface StoreSelectors {
    selectAllCourseCertificate: Record<number, CourseCertificateDetails>;
    /** Of the course in view, or of the one whose test result is shown. */
    selectCurrentCourseCertificate: CourseCertificateDetails | null;
    selectCurrentCertificateFetchStatus: FetchStatus;
  }
  interface StoreActions {
    doFetchCertificateForCourse(courseId: number): Promise<void>;
    /** Tells the platform where a certificate lies that the app made. */
    doSendCertificateUrlToBackend(courseId: number, certUrl: string, certificateId: number): Promise<void>;
  }
}

/** Certificates of finished courses. */
export const certificateBundle: Bundle = {
  ...stateBundle("certificateBundle", { certificateCourses: {} }),
  selectAllCourseCertificate: (state) => state.certificateBundle.certificateCourses,
  selectCurrentCourseCertificate: () => null,
  selectCurrentCertificateFetchStatus: () => fetchStatus.FAILED,
  doFetchCertificateForCourse: fetchNothing,
  doSendCertificateUrlToBackend: fetchNothing,
};

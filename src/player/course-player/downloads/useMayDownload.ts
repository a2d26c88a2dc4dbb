import { EnrollmentState } from "@/core/enums";
import { useStore } from "@/core/store";
import { checkOSPellumoSupport } from "@/core/utils";

interface Downloadable {
  hasDownloadableSlides: boolean;
  /**
   * True for a trial lesson, which learners can download without having bought the course. Undefined for whole
   * sections.
   */
  isTrialLesson?: boolean;
}

export function useMayDownload({ hasDownloadableSlides, isTrialLesson }: Downloadable): boolean {
  const { canDownloadCourse, userEnrollmentState: state } = useStore(
    "selectCanDownloadCourse",
    "selectUserEnrollmentState",
  );
  const hasAccess =
    state === EnrollmentState.PURCHASED || (Boolean(isTrialLesson) && state === EnrollmentState.ENROLLED);
  return hasAccess && hasDownloadableSlides && Boolean(canDownloadCourse) && !checkOSPellumoSupport();
}

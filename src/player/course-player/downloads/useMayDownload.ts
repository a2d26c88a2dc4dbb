import { EnrollmentState } from "@/core/enums";
import { useStore } from "@/core/store";
import { checkOSPellumoSupport } from "@/core/utils";

interface Downloadable {
  hasDownloadableSlides: boolean;
  /** Of a lesson. Sections are for buyers alone. */
  isTrialLesson?: boolean;
}

/** Whether the learner may keep a lesson, or a section, on the phone. */
export function useMayDownload({ hasDownloadableSlides, isTrialLesson }: Downloadable): boolean {
  const { canDownloadCourse, userEnrollmentState: state } = useStore(
    "selectCanDownloadCourse",
    "selectUserEnrollmentState",
  );
  const hasAccess =
    state === EnrollmentState.PURCHASED || (Boolean(isTrialLesson) && state === EnrollmentState.ENROLLED);
  return hasAccess && hasDownloadableSlides && Boolean(canDownloadCourse) && !checkOSPellumoSupport();
}

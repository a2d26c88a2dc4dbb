/*
 * Connects the course's attachment list to the store and to navigation. The access flags are
 * derived from the enrollment state of the bundle or the course, and a pressed lesson opens the
 * download page with both ids.
 */
import { useMemo } from "react";
import { navigatorScreens } from "@/core/constants";
import { EnrollmentState } from "@/core/enums";
import { useStore } from "@/core/store";
import { isEnrollmentStateFreeOrPurchased } from "@/courses";
import { navigate, navigateBack, navigationGate, type PageProps } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { CourseAttachment, type CourseAttachmentProps } from "./CourseAttachment";

const CourseAttachmentScreen = templateSelector("CourseAttachment", { default: CourseAttachment });

/**
 * These callbacks need nothing from the component, so they live outside it and keep the same
 * identity in each render.
 */
const callbacks: CourseAttachmentProps["callbacks"] = {
  goBack: navigateBack,
  onHandleLessonList: (courseId, lessonId) =>
    navigate(navigatorScreens.ATTACHMENTS_DOWNLOADS, { courseId, lessonId }),
};

function CourseAttachmentPage() {
  const store = useStore(
    "selectCurrentCourseSections",
    "selectCurrentCourseDetails",
    "selectCurrentBundleDetails",
    "selectCurrentCourseId",
  );
  const data = useMemo(() => {
    // A learner who has the bundle has access to all of its courses.
    const enrolled = (store.currentBundleDetails ?? store.currentCourseDetails)?.enrollmentState;
    // If neither a bundle nor a course is loaded, the state is undefined and both flags are false.
    // With ENROLLED, isCourseEnrolled is true, which is enough for trial lessons.
    return {
      courseId: store.currentCourseId,
      courseAttachmentAccessData: {
        isCoursePurchased: enrolled !== undefined && isEnrollmentStateFreeOrPurchased(enrolled),
        isCourseEnrolled: enrolled === EnrollmentState.ENROLLED,
      },
      courseSections: store.currentCourseSections,
      courseDetails: store.currentCourseDetails,
    };
  }, [store]);
  return <CourseAttachmentScreen data={data} callbacks={callbacks} />;
}

export default navigationGate<PageProps<"attachments">>(CourseAttachmentPage);

/*
 * Watches the loaded lesson and, if a staff member isn't enrolled in its course, requests the
 * order summary for that course and then loads the lesson again.
 */
import { useEffect, useRef } from "react";
import { fetchStatus } from "@/core/constants";
import { userRole } from "@/core/enums";
import { type AppStore, useAppStore, useStore } from "@/core/store";
import type { SupplementsDetails } from "./details";

async function enrol(app: AppStore, { courseId, lessonId }: SupplementsDetails): Promise<void> {
  await app.doFetchOrderSummary({ courseId });
  // The user may have opened another lesson during the order request. Its details must not be
  // replaced, so the refetch is skipped then.
  if (app.selectSupplementLessonId() === lessonId) await app.doFetchSupplementsDetails(lessonId);
}

/** Enrols teachers and administrators in the course of the lesson, once per visit. */
export function useStaffEnrolment(): void {
  const app = useAppStore();
  const {
    supplementsDetails,
    supplementsFetchStatus,
    paymentFetchStatus,
    userRoleType,
    sharedIsUserLoggedIn,
  } = useStore(
    "selectSupplementsDetails",
    "selectSupplementsFetchStatus",
    "selectPaymentFetchStatus",
    "selectUserRoleType",
    "selectSharedIsUserLoggedIn",
  );
  // A role of 0 or none at all doesn't count as staff.
  const isStaff = sharedIsUserLoggedIn && Boolean(userRoleType) && userRoleType !== userRole.STUDENT;
  const isOutside = supplementsFetchStatus === fetchStatus.SUCCESS && !supplementsDetails?.isEnrolled;
  const isDue = isStaff && isOutside && paymentFetchStatus === fetchStatus.IDLE;
  // Remembers the lesson that was handled last. Without it, a refetched lesson that still isn't
  // enrolled would start the enrolment again and again.
  const askedFor = useRef(0);
  useEffect(() => {
    if (!isDue || !supplementsDetails || askedFor.current === supplementsDetails.lessonId) return;
    askedFor.current = supplementsDetails.lessonId;
    void enrol(app, supplementsDetails);
  }, [app, isDue, supplementsDetails]);
}

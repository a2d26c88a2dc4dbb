import { EnrollmentState } from "@/core/enums";
import { checkIsCourseExpired } from "@/courses";

/** Responses with the lists of a course include the learner's enrolment. */
export interface StudentAnswer {
  student_course?: { activation_type?: EnrollmentState; exam_date?: string | null } | null;
}

export function enrollmentOf({ student_course: student }: StudentAnswer): EnrollmentState {
  if (!student?.activation_type) return EnrollmentState.NOT_ENROLLED;
  return checkIsCourseExpired(student.exam_date) ? EnrollmentState.UNKNOWN : student.activation_type;
}

import { EnrollmentState } from "@/core/enums";
import { checkIsCourseExpired } from "@/courses";

/** The learner's enrolment in a course. It is part of the responses with the course's questions or notes. */
export interface StudentAnswer {
  student_course?: { activation_type?: EnrollmentState; exam_date?: string | null } | null;
}

export function enrollmentOf({ student_course: student }: StudentAnswer): EnrollmentState {
  if (!student?.activation_type) return EnrollmentState.NOT_ENROLLED;
  return checkIsCourseExpired(student.exam_date) ? EnrollmentState.UNKNOWN : student.activation_type;
}

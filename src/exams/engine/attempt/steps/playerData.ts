/*
 * Combines a question, its test and the learner's watermark settings into one flat object for the
 * lesson player. The school id and the two school flags are read from the configuration at each
 * call, and the rest comes from the argument or from fixed defaults. Nothing is stored here, so a
 * later change of the configuration doesn't reach an object that was built before.
 */
import { getCustomerConfig, getSchoolConfig } from "@/core/config";
import { CourseType, LessonPositionType } from "@/core/enums";

/** Placeholder for the test id if the id is unknown. */
const NO_TEST = 999_999;

interface Watermark {
  isWatermarkEnabled?: boolean;
  isUserDataWaterMarkDisabled?: boolean;
  wmarkMessage?: string | null;
  mobile?: string | null;
  email?: string | null;
}

interface Explained {
  /** Signed URL. Its query string is appended to the URLs of the explanation's files. */
  contentUrl?: string | null;
  questionId: number;
  quizId?: number;
  mockTestId?: number;
  currentLessonId?: number;
  courseSeoTitle?: string;
  courseType?: CourseType;
  isFreeCourse?: boolean;
  resourceSchoolId?: number;
  studentId: number;
  lr_token: string | null;
  learner: Watermark;
}

/** Data with which the lesson player can show the explanation of a question. */
export function setPlayerData({ contentUrl, learner, ...given }: Explained) {
  // A missing or non-numeric id gives NaN, which `||` turns into 0. The result also serves as the
  // fallback for the resource school.
  const schoolId = Number(getCustomerConfig().SCHOOL_ID) || 0;
  const { ips, ipme } = getSchoolConfig();
  // `||` instead of `??` makes an id of 0 count as unknown too: a mockTestId of 0 with a quizId of
  // 12 gives 12, and two zeros give 999999.
  const mocktestId = given.mockTestId || given.quizId || NO_TEST;
  return {
    title: "",
    lessonTitle: "",
    schoolId,
    masterSchoolId: schoolId,
    resourceSchoolId: given.resourceSchoolId || schoolId,
    studentId: given.studentId,
    lr_token: given.lr_token,
    questionId: given.questionId,
    quizId: given.quizId,
    mocktestId,
    resourceMockTestId: mocktestId,
    courseSeoTitle: given.courseSeoTitle,
    courseType: given.courseType ?? CourseType.TEST,
    currentLessonId: given.currentLessonId ?? 0,
    queryparams: contentUrl?.split("?")[1] || null,
    isFreeCourse: given.isFreeCourse ?? false,
    isTrialLesson: false,
    isTrialUser: 0,
    initialSlideIdx: 0,
    initialSlideSeekPos: 0,
    lessonPosition: LessonPositionType.SINGLE_LESSON,
    isPaidSchool: ips,
    isMonitorEnabled: ipme,
    isWatermarkEnabled: learner.isWatermarkEnabled,
    isUserDataWaterMarkDisabled: learner.isUserDataWaterMarkDisabled,
    wmarkMessage: learner.wmarkMessage,
    mobile: learner.mobile,
    email: learner.email,
  };
}

/*
 * Gathers what the lesson player needs from a converted lesson, its course and the learner's
 * enrollment into one flat object.
 */
import { getCustomerConfig } from "@/core/config";
import type { EnrollmentState } from "@/core/enums";
import type { LessonPlayerData } from "../models/playing";
import type { CourseDetails } from "../models/product";
import type { Lesson } from "../models/syllabus";
import { checkIsTrialUser, setQueryParams } from "./signedAddresses";

/**
 * The enrollment state and `isFreeCourse` together select the signed query and the trial flag.
 * Both come from the same rule, so a learner who isn't a trial user gets the query for paid files
 * unless the course has a live URL.
 */
export function setPlayerData(
  lesson: Lesson,
  course: CourseDetails,
  state: EnrollmentState,
  bundleId: number,
  isFreeCourse: boolean,
): LessonPlayerData {
  // A `bundleId` of 0 means no bundle, and the key is then left out of the result.
  return {
    title: course.courseTitle,
    schoolId: Number.parseInt(String(getCustomerConfig().SCHOOL_ID), 10),
    masterSchoolId: course.masterSchoolId,
    resourceSchoolId: course.resourceSchoolId,
    resourceCourseId: course.resourceCourseId,
    resourceLessonId: lesson.resourceLessonId,
    lessonId: lesson.id,
    lessonTitle: lesson.lessonTitle,
    lessonVersion: lesson.lessonVersion,
    sectionId: lesson.sectionId,
    queryparams: setQueryParams(course, state, isFreeCourse),
    isTrialLesson: lesson.isTrialLesson,
    isTrialUser: checkIsTrialUser(state, isFreeCourse),
    courseId: course.courseId,
    courseSeoTitle: course.courseSeoTitle,
    initialSlideIdx: 0,
    initialSlideSeekPos: 0,
    isFreeCourse: Boolean(course.isFree),
    achievementData: course.achievements,
    ...(bundleId && { bundleId }),
  };
}

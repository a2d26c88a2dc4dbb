import { isRecord } from "@/core/utils";
import { checkIsCourseExpired, courseType, enrollmentState } from "@/courses";
import type { AlertData, AlertNavParams, EventData } from "../../models/alerts";

export interface AlertsAnswer {
  upcoming_events: {
    id: number;
    start_time: string;
    end_time: string;
    src_type?: unknown;
    /** An object as JSON text. */
    alert_data?: unknown;
  }[];
}

/**
 * Parses the data of one alert. Invalid JSON counts as empty data, so that a single broken alert doesn't hide the whole
 * list.
 */
function readAlert(text: unknown): AlertData {
  try {
    const data = typeof text === "string" ? JSON.parse(text) : undefined;
    return isRecord(data) ? data : {};
  } catch {
    return {};
  }
}

/**
 * Converts the alerts in a response and keeps their order. Throws if the response contains no list, so that the request
 * counts as failed.
 */
export const setAlertsData = ({ upcoming_events: events }: AlertsAnswer): EventData[] =>
  events.map((event) => ({
    id: event.id,
    startTime: event.start_time,
    endTime: event.end_time,
    srcType: event.src_type,
    alertData: readAlert(event.alert_data),
  }));

interface AlertCourse {
  id: number;
  seo_title?: string | null;
  activation_type?: number | null;
  course_type?: number | null;
  enrolment_expiry?: string | null;
  sell_individual?: boolean | null;
}

/**
 * The first entry of `courses` is the course that contains the lesson. The bundles and batches that contain this course
 * follow.
 */
export interface AlertTargetAnswer {
  courses?: AlertCourse[] | null;
  lesson?: { id: number; section_id: number } | null;
}

const { ENROLLED, PURCHASED, FREE_PURCHASE } = enrollmentState;

/** The bundle or batch in which an alert's lesson opens. Undefined if it opens in the course itself. */
function findBundle(courses: AlertCourse[]): AlertCourse | undefined {
  const [own, next] = courses;
  const isCurrent = (course: AlertCourse, ...states: number[]) =>
    states.includes(course.activation_type ?? 0) && !checkIsCourseExpired(course.enrolment_expiry);
  const groups = courses.filter(
    ({ course_type: kind }) => kind === courseType.BUNDLE || kind === courseType.BATCH,
  );
  const bundleHeldAs = (...states: number[]) => groups.find((course) => isCurrent(course, ...states));

  if (isCurrent(own, PURCHASED)) return undefined;
  const bought = bundleHeldAs(PURCHASED, FREE_PURCHASE);
  if (bought) return bought;
  if (own.sell_individual && isCurrent(own, ENROLLED)) return undefined;
  return bundleHeldAs(ENROLLED, FREE_PURCHASE) ?? (own.sell_individual ? undefined : next);
}

/** The route parameters for an alert's lesson. Null if the response contains no lesson or no course. */
export function getAlertNavParams({ courses, lesson }: AlertTargetAnswer): AlertNavParams | null {
  const own = courses?.[0];
  if (!courses || !own || !lesson) return null;
  const bundle = findBundle(courses);
  return {
    courseSeo: own.seo_title ?? null,
    courseId: own.id,
    bundleSeo: bundle?.seo_title ?? null,
    bundleId: bundle?.id ?? 0,
    lessonId: lesson.id,
    sectionId: lesson.section_id,
  };
}

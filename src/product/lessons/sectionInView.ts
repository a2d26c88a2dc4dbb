import type { Section } from "@/courses";
import type { EmbeddedCourseProps } from "../sections/models";
import { lessonsOf } from "../sections/syllabus";

/** Returns the section that the route names. If it names none, returns the section of the last played lesson. */
export function sectionInView({ data, params }: EmbeddedCourseProps): Section | undefined {
  const { courseDetails, currentCourseSectionId } = data.courseData;
  const id = Number.parseInt(String(params?.sectionId ?? ""), 10) || currentCourseSectionId;
  return courseDetails?.sections?.sectionDetails[id];
}

export function titleOf(props: EmbeddedCourseProps): string {
  const { courseDetails } = props.data.courseData;
  const section = sectionInView(props);
  return courseDetails && section
    ? `${section.sectionTitle} (${lessonsOf(courseDetails, section).length})`
    : "";
}

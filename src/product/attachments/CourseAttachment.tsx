/*
 * Lists the sections of a course that have attachments, under a top bar with a close button.
 * Sections come from the course's section data and lessons from the course details, and each
 * section row looks up its own lessons by id. Pressing a lesson ends in onHandleLessonList with
 * the ids of the course and the lesson.
 */
import { StyleSheet } from "react-native";
import type { CourseDetails, Sections } from "@/courses";
import { useTranslation } from "@/i18n";
import { PageScroll } from "@/ui-mobile/column";
import { Layout } from "@/ui-mobile/layout";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import { AttachmentSectionRow } from "./AttachmentSectionRow";

export interface CourseAttachmentProps {
  data: {
    courseId: number;
    courseAttachmentAccessData: { isCoursePurchased: boolean; isCourseEnrolled: boolean };
    courseSections: Sections;
    /**
     * While this is null, the section headers are shown, but opening one reveals no lessons.
     */
    courseDetails: CourseDetails | null;
  };
  callbacks: {
    goBack: () => void;
    onHandleLessonList: (courseId: number, lessonId: number) => void;
  };
}

/** The attachments of a course's lessons, by section. */
export function CourseAttachment({ data, callbacks }: CourseAttachmentProps) {
  const { t } = useTranslation("product");
  const { sectionIds, sectionDetails } = data.courseSections;
  // A section without details compares undefined with 0, which is false, so it is dropped like an
  // empty one. Positions are counted after this filter: with counts of 2, 0 and 1, the first and
  // third sections get positions 1 and 2.
  const sections = sectionIds.map((id) => sectionDetails[id]).filter((one) => one?.attachmentCount > 0);
  return (
    <Layout level="4" style={styles.page}>
      <TopNavBar
        alignment="center"
        title={t("allAttachments")}
        navigationIcon="close"
        navigationAction={callbacks.goBack}
      />
      <PageScroll>
        {sections.map((section, index) => (
          <AttachmentSectionRow
            key={section.id}
            sectionData={section}
            position={index + 1}
            courseId={data.courseId}
            lessonDetails={data.courseDetails?.lessons?.lessonDetails ?? {}}
            {...data.courseAttachmentAccessData}
            onHandleLessonList={callbacks.onHandleLessonList}
          />
        ))}
      </PageScroll>
    </Layout>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });

/*
 * Shows one lesson with its number of attachments as a pressable row. A press opens the lesson's
 * attachments if the learner has access, and otherwise shows an alert that the course has to be
 * bought. The row takes the access flags from its parent and decides per lesson.
 */
import { Pressable, StyleSheet } from "react-native";
import type { Lesson } from "@/courses";
import { useTranslation } from "@/i18n";
import { Alert } from "@/ui-mobile/kit";
import { Divider } from "@/ui-mobile/loading";
import { Text } from "@/ui-mobile/text";

export interface LessonAccess {
  courseId: number;
  isCourseEnrolled: boolean;
  isCoursePurchased: boolean;
  onHandleLessonList: (courseId: number, lessonId: number) => void;
}

export function AttachmentLessonRow({
  lessonData: lesson,
  ...access
}: LessonAccess & { lessonData: Lesson }) {
  const { t } = useTranslation();
  // A purchase opens every lesson, while enrollment alone opens only trial lessons. A learner who
  // is enrolled but hasn't bought gets the alert for a normal lesson, and a trial lesson stays
  // closed without enrollment.
  const isOpenToLearner = access.isCoursePurchased || (lesson.isTrialLesson && access.isCourseEnrolled);
  const askToBuy = () =>
    Alert.alert(
      t("Buy_the_course"),
      t("You_have_to_buy_the_course_to_access_attachments"),
      [{ text: t("OK") }],
      { cancelable: true },
    );
  return (
    <Pressable
      role="button"
      onPress={() => (isOpenToLearner ? access.onHandleLessonList(access.courseId, lesson.id) : askToBuy())}
    >
      <Divider />
      <Text category="s2" style={styles.title}>
        {lesson.lessonTitle}
      </Text>
      <Text category="c1" appearance="hint" style={styles.count}>
        {`${lesson.attachmentUrls.length} attachments`}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  title: { paddingLeft: 48, paddingRight: 16, paddingTop: 12 },
  count: { paddingLeft: 48, paddingRight: 16, paddingTop: 4, paddingBottom: 12 },
});

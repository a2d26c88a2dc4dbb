/*
 * Draws one lesson in the syllabus list: an area that opens the lesson when pressed, then optional
 * buttons for attachments and download. The pressable area holds the completion mark, the title
 * and a line of facts about the lesson. The parent supplies the selection and the open action,
 * while completion and enrollment data come from the store. Pressing the attachment button checks
 * the enrollment state and then either navigates or shows an alert.
 */
import { memo } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { navigatorScreens } from "@/core/constants";
import { EnrollmentState, lessonsType, syllabusHeights } from "@/core/enums";
import { useAppStore, useStore } from "@/core/store";
import type { Lesson } from "@/courses";
import { useTranslation } from "@/i18n";
import { navigate } from "@/navigation";
import { IconButton } from "@/ui-mobile/icons";
import { TextTicker } from "@/ui-mobile/lists";
import { alert } from "@/ui-mobile/overlay";
import { CompletedLessonIndicator } from "@/ui-mobile/player";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import { LessonDownloader } from "../downloads/LessonDownloader";
import { useMayDownload } from "../downloads/useMayDownload";
import { durationText, lessonTag } from "./lessonTexts";

export interface LessonRowProps {
  lesson: Lesson;
  isSelected: boolean;
  /**
   * Should stay the same function between renders. A new function each time would make `memo`
   * useless, because it compares props by identity.
   */
  openLesson: (sectionId: number, lessonId: number) => void;
}

/**
 * Changes only the first character, so "scheduled" becomes "Scheduled". Empty text stays empty.
 */
const capitalise = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** Type, duration and status of the lesson. */
function Facts({ lesson }: { lesson: Lesson }) {
  const { t } = useTranslation("player");
  // An empty string means that no duration is drawn. That is the case for lessons that aren't
  // videos, and for videos of 0 seconds, since `durationText` leaves out parts that are 0. A video
  // of 3725 seconds shows "1h 2m 5s".
  const duration = lesson.lessonType === lessonsType.VIDEO ? durationText(lesson.lessonDuration) : "";
  // A lesson without drip data counts as released, so it gets no "scheduled" label.
  const isHeldBack = lesson.dripData ? !lesson.dripData.isReleased : false;
  // Undefined for lesson types without a label, in which case the line starts with the next fact.
  const tag = lessonTag(lesson.lessonType);
  return (
    <View style={styles.facts}>
      {tag && (
        <Text category="c2" appearance="hint">
          {capitalise(t(tag))}
        </Text>
      )}
      {duration !== "" && (
        <Text category="s2" appearance="hint" numberOfLines={1}>
          {duration}
        </Text>
      )}
      {lesson.isTrialLesson && (
        <Text category="s2" status="success" numberOfLines={1}>
          {t("Free")}
        </Text>
      )}
      {isHeldBack && (
        <Text category="label" status="accent">
          {capitalise(t("scheduled"))}
        </Text>
      )}
      {lesson.lessonTag !== "" && (
        <Text category="s2" appearance="hint" numberOfLines={1} style={styles.tag}>
          #{lesson.lessonTag}
        </Text>
      )}
    </View>
  );
}

/** Opens the attachments, or tells the learner why they aren't available. */
function useAttachments(lesson: Lesson) {
  const { t } = useTranslation("player");
  const app = useAppStore();
  return () => {
    // Read when the button is pressed rather than during rendering, so the decision uses the
    // enrollment state of that moment.
    const state = app.selectUserEnrollmentState();
    // Enrollment alone is enough only for trial lessons. All other lessons need a purchase.
    const mayRead =
      state === EnrollmentState.PURCHASED || (lesson.isTrialLesson && state === EnrollmentState.ENROLLED);
    // A learner who isn't enrolled is asked to enroll only if the lesson is a trial lesson,
    // because enrolling wouldn't open the attachments of another lesson. In the remaining cases
    // the message is about buying the course.
    if (mayRead)
      navigate(navigatorScreens.ATTACHMENTS_DOWNLOADS, {
        lessonId: lesson.id,
        courseId: app.selectCurrentCourseId(),
      });
    else if (lesson.isTrialLesson && state === EnrollmentState.NOT_ENROLLED)
      alert(t("notEnrolledHeading"), t("notEnrolledMessage"));
    else alert(t("notPurchasedHeading"), t("notPurchasedMessage"));
  };
}

/** Uses `memo` because the list re-renders all its rows each time scrolling adds new ones. */
export const LessonRow = memo(function LessonRow({ lesson, isSelected, openLesson }: LessonRowProps) {
  const colors = useKittenTheme();
  const { t } = useTranslation("player");
  const { currentCourseCompletionStats } = useStore("selectCurrentCourseCompletionStats");
  const showAttachments = useAttachments(lesson);
  const mayDownload = useMayDownload(lesson);
  // Built once and used in both branches below: inside the ticker for the selected lesson, and on
  // its own for the others, where a long title is cut off after one line.
  const title = (
    <Text category={isSelected ? "s1" : "p1"} status={isSelected ? "primary" : "basic"} numberOfLines={1}>
      {lesson.lessonTitle}
    </Text>
  );
  const ground = isSelected ? colors["color-primary-transparent-200"] : colors["background-basic-color-4"];
  // The attachment and download buttons are siblings of the pressable area, not children, so
  // pressing them doesn't also open the lesson.
  return (
    <View style={[styles.row, { backgroundColor: ground }]}>
      <Pressable
        role="button"
        aria-current={isSelected}
        onPress={() => openLesson(lesson.sectionId, lesson.id)}
        style={styles.lesson}
      >
        <CompletedLessonIndicator
          currentCourseCompletionStats={currentCourseCompletionStats}
          lessonId={lesson.id}
          type={lesson.lessonType}
          isCurrentLesson={isSelected}
          style={styles.mark}
        />
        <View style={styles.texts}>
          {isSelected ? (
            <TextTicker duration={7000} marqueeDelay={200}>
              {title}
            </TextTicker>
          ) : (
            title
          )}
          <Facts lesson={lesson} />
        </View>
      </Pressable>
      {lesson.attachmentUrls.length > 0 && (
        <View style={styles.button}>
          <IconButton
            name={iconConstants.attachment}
            appearance="ghost"
            status="basic"
            size="small"
            accessibilityLabel={`${t("common:attachment_plural")}, ${lesson.lessonTitle}`}
            onPress={showAttachments}
          />
        </View>
      )}
      {mayDownload && (
        <LessonDownloader
          sectionId={lesson.sectionId}
          lessonId={lesson.id}
          lessonVersion={lesson.lessonVersion}
          title={lesson.lessonTitle}
        />
      )}
    </View>
  );
});

/**
 * The row height must remain `LESSON_HEIGHT`, because the list computes its scroll offsets from
 * this constant without measuring. Facts that don't fit are clipped instead of making the row
 * taller, and the lesson's own tag shrinks first.
 */
const styles = StyleSheet.create({
  row: {
    height: syllabusHeights.LESSON_HEIGHT,
    flexDirection: "row",
    alignItems: "center",
    paddingRight: 8,
  },
  lesson: { flex: 1, height: "100%", flexDirection: "row", alignItems: "center", paddingLeft: 16 },
  mark: { width: 32 },
  texts: { flex: 1, gap: 4 },
  facts: { flexDirection: "row", alignItems: "center", gap: 8, overflow: "hidden" },
  tag: { flexShrink: 1 },
  // The attachment button has the same width as the download button.
  button: { width: 32, alignItems: "center" },
});

/*
 * Draws the small icon that tells a learner how far a lesson has got: a check mark if its id is
 * among the completed ones, otherwise an icon for the kind of lesson.
 */
import type { TextStyle } from "react-native";
import { iconConstants } from "@/assets";
import { Icon } from "@/ui-mobile/icons";
import { lessonKind } from "@/ui-mobile/lesson-icons";
import { useKittenTheme } from "@/ui-mobile/theme";

interface CompletionProps {
  /** Ids of the lessons that the learner has completed. */
  currentCourseCompletionStats?: readonly number[] | null;
  lessonId: number;
  type: number;
  isCurrentLesson?: boolean;
  style?: TextStyle;
}

export function CompletedLessonIndicator(props: CompletionProps) {
  const colors = useKittenTheme();
  // Missing or null stats count as not completed, so the icon of the lesson's kind shows until
  // they arrive.
  const isCompleted = Boolean(props.currentCourseCompletionStats?.includes(props.lessonId));
  const pending = colors[props.isCurrentLesson ? "color-primary-500" : "text-hint-color"];
  // Completion wins over being the current lesson: a completed current lesson gets the colour for
  // completed ones, not the primary colour.
  const tintColor = isCompleted ? colors["text-primary-color"] : pending;
  return (
    <Icon
      name={iconConstants[isCompleted ? "check" : (lessonKind(props.type).openIcon ?? "video")]}
      style={{ ...props.style, marginBottom: 3, height: 24, tintColor }}
    />
  );
}

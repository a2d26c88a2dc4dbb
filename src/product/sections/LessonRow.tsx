import { type IconName, iconConstants } from "@/assets";
import type { Lesson } from "@/courses";
import { useTranslation } from "@/i18n";
import { type SendChange, useShownFlag } from "@/ui-mobile/calls";
import { ListItems, type RowMark, useRowMark } from "@/ui-mobile/lists";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";
import type { ProductPageCallbacks } from "../page/model";

interface LessonRowProps {
  lesson: Pick<Lesson, "lessonTitle" | "lessonThumbnailSrc">;
  authors: string;
  hasPicture?: boolean;
  /** The button at the end of the row. */
  action?: { iconName: IconName; label: string; onPress: () => unknown };
  /** Whether the button is highlighted in the school's colour, for example because the learner likes the lesson. */
  isOn?: boolean;
  onPress: () => void;
}

export function LessonRow({ lesson, authors, hasPicture, action, isOn, onPress }: LessonRowProps) {
  const colors = useKittenTheme();
  const { sx } = useTheme();
  return (
    <ListItems
      // Without this padding, pictures would begin at the edge of the screen.
      customCardStyle={hasPicture && sx({ paddingStart: 4 })}
      customBackgroundColor={colors["background-basic-color-4"]}
      listItemType={authors ? "two-line" : "one-line"}
      primaryText={lesson.lessonTitle}
      secondaryText={authors}
      supportedVisualType={hasPicture ? "large-thumbnail" : "none"}
      supportedVisualSource={lesson.lessonThumbnailSrc}
      metaDataType={action ? "icon" : "none"}
      metaDataOptions={
        action && { ...action, iconColor: colors[isOn ? "text-primary-color" : "text-basic-color"] }
      }
      onPress={onPress}
    />
  );
}

interface LikedLessonRowProps extends Omit<LessonRowProps, "action" | "lesson"> {
  lesson: Lesson;
  callbacks: Pick<ProductPageCallbacks, "likeLesson" | "unlikeLesson">;
}

/** A lesson with a like button. */
export function LikedLessonRow({ lesson, callbacks, ...row }: LikedLessonRowProps) {
  const { id, likeId } = lesson;
  const { t } = useTranslation("newsfeed");
  const [isLiked, flip] = useShownFlag(Boolean(likeId));
  const turn = () => flip(() => (likeId ? callbacks.unlikeLesson(id, likeId) : callbacks.likeLesson(id)));
  const iconName = isLiked ? iconConstants.heartFill : iconConstants.heart;
  const action = { iconName, label: t("like"), onPress: turn };
  return <LessonRow {...row} lesson={lesson} action={action} isOn={isLiked} />;
}

interface MarkedLessonRowProps extends Omit<LessonRowProps, "action"> {
  mark: RowMark;
  remove: SendChange;
}

/** A lesson in the list of likes or bookmarks, with a button that removes the lesson from this list. */
export function MarkedLessonRow({ mark, remove, ...row }: MarkedLessonRowProps) {
  return <LessonRow {...row} action={useRowMark(mark, remove)} isOn />;
}

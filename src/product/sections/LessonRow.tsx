import { iconConstants } from "@/assets";
import type { Lesson } from "@/courses";
import { type SendChange, useShownFlag } from "@/ui-mobile/calls";
import { ListItems } from "@/ui-mobile/lists";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";
import type { ProductPageCallbacks } from "../page/model";

interface LessonRowProps {
  lesson: Pick<Lesson, "lessonTitle" | "lessonThumbnailSrc">;
  authors: string;
  hasPicture?: boolean;
  /** At the end of the row. */
  action?: { icon: string; isOn: boolean; onPress: () => unknown };
  onPress: () => void;
}

export function LessonRow({ lesson, authors, hasPicture, action, onPress }: LessonRowProps) {
  const colors = useKittenTheme();
  const { sx } = useTheme();
  return (
    <ListItems
      // Pictures would begin at the edge of the screen.
      customCardStyle={hasPicture && sx({ paddingStart: 4 })}
      customBackgroundColor={colors["background-basic-color-4"]}
      listItemType={authors ? "two-line" : "one-line"}
      primaryText={lesson.lessonTitle}
      secondaryText={authors}
      supportedVisualType={hasPicture ? "large-thumbnail" : "none"}
      supportedVisualSource={lesson.lessonThumbnailSrc}
      metaDataType={action ? "icon" : "none"}
      metaDataOptions={
        action && {
          iconName: action.icon,
          iconColor: colors[action.isOn ? "text-primary-color" : "text-basic-color"],
          onPress: action.onPress,
        }
      }
      onPress={onPress}
    />
  );
}

interface LikedLessonRowProps extends Omit<LessonRowProps, "action" | "lesson"> {
  lesson: Lesson;
  callbacks: Pick<ProductPageCallbacks, "likeLesson" | "unlikeLesson">;
}

/** A lesson with a heart that can be turned. */
export function LikedLessonRow({ lesson, callbacks, ...row }: LikedLessonRowProps) {
  const { id, likeId } = lesson;
  const [isLiked, flip] = useShownFlag(Boolean(likeId));
  const turn = () => flip(() => (likeId ? callbacks.unlikeLesson(id, likeId) : callbacks.likeLesson(id)));
  const icon = isLiked ? iconConstants.heartFill : iconConstants.heart;
  return <LessonRow {...row} lesson={lesson} action={{ icon, isOn: isLiked, onPress: turn }} />;
}

interface BookmarkedLessonRowProps extends Omit<LessonRowProps, "action"> {
  remove: SendChange;
}

/** A lesson whose bookmark can be taken away. */
export function BookmarkedLessonRow({ remove, ...row }: BookmarkedLessonRowProps) {
  const [isMarked, flip] = useShownFlag(true);
  const icon = isMarked ? iconConstants.bookmarkFilled : iconConstants.bookmark;
  return <LessonRow {...row} action={{ icon, isOn: isMarked, onPress: () => isMarked && flip(remove) }} />;
}

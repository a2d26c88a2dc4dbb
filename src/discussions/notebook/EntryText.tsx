/*
 * Renders the body of a notebook entry. Notes, and any entry about a test question, show their
 * written text, while the remaining bookmarks show the place in the lesson that they point to.
 */
import { BookmarkProductType, lessonsType, noteBookType } from "@/core/enums";
import { readWritten } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { Link } from "@/ui-mobile/links";
import { Text } from "@/ui-mobile/text";
import type { NoteBookCardProps } from "./entryModels";

type EntryTextProps = Pick<NoteBookCardProps, "item" | "data" | "callbacks"> & { onPress: () => void };

/** Shows the bookmarked slide or time. The time is a link that opens the lesson at this time. */
function BookmarkedPlace({ item, data, callbacks, onPress }: EntryTextProps) {
  const { t } = useTranslation("discussion");
  // If the lessons aren't loaded, the lookup finds nothing and the lesson is treated as one
  // without slides.
  const { lessonDetails = {} } = data.courseData.currentCourseLessons ?? {};
  const isInSlides = lessonDetails[item.lessonId ?? 0]?.lessonType === lessonsType.SLIDE;
  const time = item.timeStamp || 0;
  // Time 90 outside slides gives the time label and the link. Time 90 in slides gives the slide
  // label, a dot and the link. Time 0 gives the slide label alone.
  const label =
    time && !isInSlides ? t("bookmarkedAt") : t("slideAt", { slideNumber: item.slideNumber ?? "" });
  return (
    <Text category="c1" numberOfLines={1}>
      {`${label} ${time && isInSlides ? " • " : ""}`}
      {time ? (
        <Link
          cancelUnderLine
          color="primary"
          category="c1"
          text={callbacks.convertSecondsToDisplayFormat(time)}
          onPress={onPress}
        />
      ) : null}
    </Text>
  );
}

export function EntryText(props: EntryTextProps) {
  const { item } = props;
  const isText =
    item.noteBookType === noteBookType.NOTES || item.productType === BookmarkProductType.QUESTION;
  return isText ? <Text category="p2">{readWritten(item.notesText)}</Text> : <BookmarkedPlace {...props} />;
}

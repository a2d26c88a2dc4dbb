/*
 * Renders a lesson's chapters as a list in which pressing a row starts playback at that chapter.
 * `LessonChapters` shows an empty state for a lesson without chapters, and otherwise gives each
 * `Chapter` row its data, the thumbnail shared by the whole lesson, and a press handler. Nothing
 * is stored here: the chosen position leaves through `playFrom`.
 */
import type { Lesson, LessonChapter } from "@/courses";
import { useTranslation } from "@/i18n";
import { ListItems, ListView } from "@/ui-mobile/lists";
import { Badge } from "@/ui-mobile/pricing";
import { EmptyComponent } from "@/ui-mobile/states";

interface ChaptersProps {
  lesson: Lesson | null;
  /** Plays the lesson from the given position. */
  playFrom: (seconds: number) => void;
}

/**
 * Chapter names with at least this many characters move sideways within their line, so that they can be read to the
 * end.
 */
const LONG_NAME = 30;
const movement = { loop: true, duration: 9000, marqueeDelay: 300 } as const;

interface ChapterProps {
  chapter: LessonChapter;
  picture: string;
  onPress: () => void;
}

/**
 * `startTime` is only the text on the badge; the position for playback comes from the chapter's
 * `timeFrame`. An empty `picture` also switches the row to its layout without a visual.
 */
const Chapter = ({ chapter: { name, startTime }, picture, onPress }: ChapterProps) => (
  <ListItems
    listItemType="three-line"
    supportedVisualType={picture ? "large-thumbnail" : "none"}
    supportedVisualSource={picture}
    primaryText={name}
    enableScrollForPrimaryText={name.length >= LONG_NAME}
    primaryTextScrollProperties={movement}
    secondaryText={<Badge shape="square" size="tiny" color="basic" category="label" value={startTime} />}
    onPress={onPress}
  />
);

export function LessonChapters({ lesson, playFrom }: ChaptersProps) {
  const { t } = useTranslation("player");
  // A null lesson and a lesson with zero chapters both end here, so the code below can use
  // `lesson` without checks.
  if (!lesson?.lessonChapters.length)
    return <EmptyComponent title={t("emptyChapters")} message={t("noChapters")} />;
  return (
    <ListView
      data={lesson.lessonChapters}
      contentContainerStyle={lesson.lessonThumbnailSrc ? { paddingLeft: 16 } : undefined}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => (
        <Chapter
          chapter={item}
          picture={lesson.lessonThumbnailSrc}
          onPress={() => playFrom(item.timeFrame)}
        />
      )}
    />
  );
}

/*
 * Shows the liked or the bookmarked lessons of one course in a full-screen modal. Both lists
 * compute their rows from the props on each render and keep no copy, so a lesson leaves the data
 * once the course or the bookmarks in the props have changed. `LessonsModal` draws the rows, or an
 * empty state if there are none.
 */
import { StyleSheet } from "react-native";
import { authorLine } from "@/catalog";
import type { CourseDetails, Lesson } from "@/courses";
import { useTranslation } from "@/i18n";
import { Layout } from "@/ui-mobile/layout";
import { ListView, type ListViewProps } from "@/ui-mobile/lists";
import { Modal } from "@/ui-mobile/overlay";
import { EmptyComponent } from "@/ui-mobile/states";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import { MarkedLessonRow } from "./LessonRow";
import type { SectionsProps } from "./models";
import { allLessonsOf } from "./syllabus";

interface ChosenLessonsProps
  extends Pick<SectionsProps, "data" | "callbacks" | "bookmarks" | "removeBookmark"> {
  course: CourseDetails;
  open: (lesson: Lesson) => void;
  onClose: () => void;
}

interface LessonsModalProps<Item> extends Pick<ListViewProps<Item>, "data" | "keyExtractor" | "renderItem"> {
  title: string;
  onClose: () => void;
}

/**
 * The modal is `visible` as long as it is rendered, so `onClose` must make the parent stop
 * rendering it.
 */
function LessonsModal<Item>({ title, onClose, ...list }: LessonsModalProps<Item>) {
  const { t } = useTranslation("newsfeed");
  return (
    <Modal visible isFullScreen onClose={onClose}>
      <Layout level="4" style={styles.page}>
        <TopNavBar title={title} alignment="center" navigationIcon="back" navigationAction={onClose} />
        {list.data?.length ? <ListView {...list} /> : <EmptyComponent title={t("nothingToExplore")} />}
      </Layout>
    </Modal>
  );
}

/** The lessons that the learner likes, with buttons that remove the likes. */
export function LikesList({ data, callbacks, course, open, onClose }: ChosenLessonsProps) {
  const { t } = useTranslation("newsfeed");
  const authors = authorLine(data.authorData?.authorsData);
  // `likeId` has two uses: a lesson without one is filtered out, and `unlikeLesson` needs it to
  // remove the like. After the filter it can't be missing, so `?? 0` only satisfies the type.
  return (
    <LessonsModal
      title={t("viewLikes")}
      onClose={onClose}
      data={allLessonsOf(course).filter(({ likeId }) => likeId)}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <MarkedLessonRow
          mark="like"
          lesson={item}
          authors={authors}
          remove={() => callbacks.unlikeLesson(item.id, item.likeId ?? 0)}
          onPress={() => open(item)}
        />
      )}
    />
  );
}

export function BookmarksList(props: ChosenLessonsProps) {
  const { data, course, bookmarks, removeBookmark, open, onClose } = props;
  const { t } = useTranslation("newsfeed");
  const authors = authorLine(data.authorData?.authorsData);
  const lessons = new Map(allLessonsOf(course).map((lesson) => [lesson.id, lesson]));
  // An empty array makes `flatMap` drop the bookmark. This happens if its lesson isn't in the
  // course, and also for a null `lessonId`, which is looked up as 0. Two bookmarks of the same
  // lesson give two rows, so `noteBookId` is the key.
  const rows = bookmarks.flatMap(({ noteBookId, lessonId }) => {
    const lesson = lessons.get(lessonId ?? 0);
    return lesson ? { noteBookId, lesson } : [];
  });
  return (
    <LessonsModal
      title={t(bookmarks.length === 1 ? "bookmark" : "bookmark_plural")}
      onClose={onClose}
      data={rows}
      keyExtractor={({ noteBookId }) => String(noteBookId)}
      renderItem={({ item: { noteBookId, lesson } }) => (
        <MarkedLessonRow
          mark="bookmark"
          lesson={lesson}
          authors={authors}
          remove={() => removeBookmark(noteBookId)}
          onPress={() => open(lesson)}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });

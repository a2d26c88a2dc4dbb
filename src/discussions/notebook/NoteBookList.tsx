import { useRef } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { fetchStatus } from "@/core/constants";
import { useAppStore, useStore } from "@/core/store";
import { cancelCurrentUpload, chooseFileAndUpload } from "@/core/upload";
import {
  convertBytesToSize,
  convertSecondsToDisplayFormat,
  decodeServerData,
  encodeServerData,
  getFileNameFromUrl,
  getSlideNumber,
  StripHTML,
} from "@/core/utils";
import type { AccessingLessonRequest } from "@/courses";
import { useTranslation } from "@/i18n";
import { navigateBack } from "@/navigation";
import type { Outcome } from "@/ui-mobile/calls";
import { Layout } from "@/ui-mobile/controls";
import { askType, EnrollmentState, noteBookType } from "@/ui-mobile/enums";
import { DiscussionAndNoteBookInput, type InputSheetHandle } from "@/ui-mobile/input-sheet";
import { ListView } from "@/ui-mobile/lists";
import { Loading } from "@/ui-mobile/loading";
import { type EditedNote, NoteBookCard } from "@/ui-mobile/notes";
import { EmptyComponent, ErrorComponent } from "@/ui-mobile/states";
import { productType } from "./constants";
import { bookmarkLinkOf, type LessonPosition } from "./position";

export interface NoteBookListProps {
  /** Where the learner is in the lesson. */
  getCurrentPosition: () => LessonPosition;
  openLesson: (request: AccessingLessonRequest) => void;
}

/** What the learner writes beside the lesson, pinned to the second or page in view. */
function useWriting(getCurrentPosition: () => LessonPosition) {
  const app = useAppStore();
  const create = (text: string): Outcome => {
    const courseId = app.selectCurrentCourseId();
    const lessonId = app.selectCurrentLessonId();
    const sectionId = app.selectCurrentLessonDetails()?.sectionId ?? app.selectCurrentCourseSectionId();
    const path = ["/learn", app.selectCurrentCourseSeoTitle(), sectionId, lessonId].join("/");
    return app.doAddNoteBook(
      {
        course_id: courseId,
        note_type: noteBookType.NOTES,
        product_type: productType.LESSON,
        link: `${path}?link:${bookmarkLinkOf(getCurrentPosition())}`,
        notes: encodeServerData(text),
        tag: app.selectCurrentLessonTitle() ?? "",
        content_type: app.selectCurrentLessonDetails()?.lessonType,
        lesson_id: lessonId,
        section_id: sectionId,
      },
      Date.now(),
    );
  };
  const edit = (notes: string, { id, tag }: { id: number; tag?: string }): Outcome =>
    app.doEditNoteBook(
      { data: { notes, tag: tag || app.selectCurrentLessonTitle() || "" }, notesId: id },
      Date.now(),
    );
  return { create, edit };
}

const services = { chooseFileAndUpload, cancelCurrentUpload, getFileNameFromUrl, convertBytesToSize };

/** The learner's notes and bookmarks of the lesson in view, and a field for a new note. */
export default function NoteBookList({ getCurrentPosition, openLesson }: NoteBookListProps) {
  const app = useAppStore();
  const { t } = useTranslation("discussion");
  const window = useWindowDimensions();
  const field = useRef<InputSheetHandle>(null);
  const writing = useWriting(getCurrentPosition);
  const store = useStore(
    "selectCurrentLessonNoteBookData",
    "selectCurrentBookMarkLessonId",
    "selectCurrentCourseId",
    "selectCurrentCourseType",
    "selectUserEnrollmentState",
    "selectCurrentCourseLessons",
    "selectCurrentCourseSections",
    "selectIsCourseExpired",
    "selectIsCourseFree",
    "selectCurrentBundleId",
    "selectSharedAuthToken",
  );
  const list = store.currentLessonNoteBookData;
  const entries = list?.noteBooks ?? [];
  const refresh = () => app.doFetchLessonLevelNotes(store.currentBookMarkLessonId);
  const isWaiting = !list || list.fetchStatus === fetchStatus.IDLE;
  const isLoading = isWaiting || list.fetchStatus === fetchStatus.IN_PROGRESS;
  const data = {
    courseData: { ...store, currentCourseType: store.currentCourseType ?? undefined },
  };
  const callbacks = {
    StripHTML,
    decodeServerData,
    convertSecondsToDisplayFormat,
    getSlideNumber,
    SetCurrentAccessingLesson: openLesson,
    navigateToSolutionPlayer: () => undefined,
    navigateBack,
  };
  const startEditing = ({ noteBookId: id, notesTag: tag, notesText: message }: EditedNote) =>
    field.current?.setInputData({ type: askType.NOTES_EDIT, data: { id, tag }, message, isFocus: true });

  const drawEntries = () => {
    if (entries.length)
      return (
        <ListView
          data={entries}
          keyExtractor={({ noteBookId }) => String(noteBookId)}
          refreshing={false}
          onRefresh={refresh}
          renderItem={({ item }) => (
            <NoteBookCard
              item={item}
              data={data}
              callbacks={callbacks}
              onEditPress={startEditing}
              onDeletePress={(id) => void app.doDeleteNotes(id, Date.now())}
            />
          )}
        />
      );
    if (isLoading) return <Loading />;
    if (list?.fetchStatus === fetchStatus.FAILED)
      return <ErrorComponent errorBody={list.error.errorMessage} refresh={refresh} />;
    return <EmptyComponent title={t("noNotesAndBookmarkTitle")} message={t("noNotesAndBookmarkMessage")} />;
  };
  const mayWrite = store.userEnrollmentState === EnrollmentState.PURCHASED && window.width < window.height;
  return (
    <Layout level="4" style={styles.page}>
      <View style={styles.entries}>{drawEntries()}</View>
      {mayWrite && (
        <DiscussionAndNoteBookInput
          ref={field}
          type={askType.NOTES_CREATE}
          {...services}
          sharedAuthToken={store.sharedAuthToken}
          userEnrollmentState={store.userEnrollmentState}
          isCourseExpired={store.isCourseExpired}
          isCourseFree={store.isCourseFree}
          currentBundleId={store.currentBundleId}
          currentCourseId={store.currentCourseId}
          onSubmit={(type, text, note) =>
            type === askType.NOTES_EDIT
              ? writing.edit(text, note as { id: number; tag?: string })
              : writing.create(text)
          }
        />
      )}
    </Layout>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, entries: { flex: 1 } });

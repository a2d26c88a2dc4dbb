/*
 * Shows the entries of the current lesson above an input field that both creates and edits notes.
 * The store supplies the list and the learner's enrollment, and `drawEntries` picks between
 * entries, loading, error and empty state. Editing starts in a card, travels through
 * `startEditing` into the field by its ref, and ends in `onSubmit`, which tells an edited note
 * from a new one.
 */
import { useRef } from "react";
import { StyleSheet, View } from "react-native";
import { fetchStatus } from "@/core/constants";
import { askType, EnrollmentState } from "@/core/enums";
import { useAppStore, useStore } from "@/core/store";
import { cancelCurrentUpload, chooseFileAndUpload } from "@/core/upload";
import { convertBytesToSize, getFileNameFromUrl } from "@/core/utils";
import type { AccessingLessonRequest } from "@/courses";
import { useTranslation } from "@/i18n";
import { useOrientation } from "@/platform/orientation";
import { DiscussionAndNoteBookInput, type InputSheetHandle } from "@/ui-mobile/input-sheet";
import { Layout } from "@/ui-mobile/layout";
import { Loading } from "@/ui-mobile/loading";
import { EmptyComponent, ErrorComponent } from "@/ui-mobile/states";
import type { EditedNote } from "./entryModels";
import { NoteEntries } from "./NoteEntries";
import type { LessonPosition } from "./position";
import { useNoteWrites } from "./useNoteWrites";

export interface NoteBookListProps {
  /**
   * Called when a new note is submitted, so the note gets the position that the lesson has at that
   * moment.
   */
  getCurrentPosition: () => LessonPosition;
  openLesson: (request: AccessingLessonRequest) => void;
}

const services = { chooseFileAndUpload, cancelCurrentUpload, getFileNameFromUrl, convertBytesToSize };

/** The learner's notes and bookmarks of the current lesson, and a field for a new note. */
export default function NoteBookList({ getCurrentPosition, openLesson }: NoteBookListProps) {
  const app = useAppStore();
  const { t } = useTranslation("discussion");
  const held = useOrientation();
  const field = useRef<InputSheetHandle>(null);
  const writing = useNoteWrites();
  const store = useStore(
    "selectCurrentLessonNoteBookData",
    "selectCurrentBookMarkLessonId",
    "selectCurrentCourseId",
    "selectUserEnrollmentState",
    "selectIsCourseExpired",
    "selectIsCourseFree",
    "selectCurrentBundleId",
    "selectSharedAuthToken",
  );
  const list = store.currentLessonNoteBookData;
  // A list that is missing from the store is treated like one without entries. `isWaiting` below
  // tells the two apart.
  const entries = list?.noteBooks ?? [];
  const refresh = () => app.doFetchLessonLevelNotes(store.currentBookMarkLessonId);
  // An idle list counts as loading, because its request hasn't started yet. Otherwise the message
  // for an empty notebook would flash up before the first fetch.
  const isWaiting = !list || list.fetchStatus === fetchStatus.IDLE;
  const isLoading = isWaiting || list.fetchStatus === fetchStatus.IN_PROGRESS;
  // Puts the note into the input field and focuses it. The `kind` set here is what `onSubmit`
  // later checks to save an edit instead of creating a second note. The ref is empty while the
  // field isn't rendered, that is for learners who haven't purchased the course, and then nothing
  // happens.
  const startEditing = ({ noteBookId: id, notesTag: tag, notesText: message }: EditedNote) =>
    field.current?.setInputData({
      type: askType.NOTES_EDIT,
      data: { kind: "note", id, tag },
      message,
      isFocus: true,
    });

  // The order of the checks matters. Entries come first, so a list of three notes stays readable
  // while it is fetched again, and even if that request fails. Loading and error views appear only
  // when there is nothing to show.
  const drawEntries = () => {
    if (entries.length)
      return (
        <NoteEntries
          entries={entries}
          readAt={list?.lastFetchTime}
          refresh={refresh}
          openLesson={openLesson}
          onEditPress={startEditing}
        />
      );
    if (isLoading) return <Loading />;
    if (list?.fetchStatus === fetchStatus.FAILED)
      return <ErrorComponent errorBody={list.error.errorMessage} refresh={refresh} />;
    return <EmptyComponent title={t("noNotesAndBookmarkTitle")} message={t("noNotesAndBookmarkMessage")} />;
  };
  // Other learners still see the entries, but get no field at all.
  const mayWrite = store.userEnrollmentState === EnrollmentState.PURCHASED;
  // The draft key contains the course and not the lesson, so an unfinished note is still there
  // after moving to another lesson of the same course.
  return (
    <Layout level="4" style={styles.page}>
      <View style={styles.entries}>{drawEntries()}</View>
      {mayWrite && (
        // In landscape there is no room for the field. The field is hidden instead of unmounted, so that it keeps its
        // text.
        <View style={held === "landscape" && styles.hidden}>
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
            draftKey={`notesAndBookmark:draft:lessons:${store.currentCourseId}`}
            onSubmit={(text, _file, edited, note) =>
              edited?.kind === "note"
                ? writing.edit(text, edited)
                : writing.create({ text, position: getCurrentPosition() }, note)
            }
          />
        </View>
      )}
    </Layout>
  );
}

/**
 * The entries take all the height that the field leaves over, which keeps the field at the bottom
 * of the page.
 */
const styles = StyleSheet.create({ page: { flex: 1 }, entries: { flex: 1 }, hidden: { display: "none" } });

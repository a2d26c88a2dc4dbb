/*
 * Shows the notes and bookmarks of a course, with a bar for adding a note below them if the
 * learner has purchased the course. The list comes from the store, where a selector of the
 * notebook bundle starts its first load, so these components only request refreshes, further pages
 * and a retry after a failure. New and edited notes go through `useNoteWrites`.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { fetchStatus } from "@/core/constants";
import { EnrollmentState, type FlatListLoadType, flatListLoadType } from "@/core/enums";
import { useAppStore, useStore } from "@/core/store";
import type { AccessingLessonRequest } from "@/courses";
import { useTranslation } from "@/i18n";
import { BottomScreenActionBar } from "@/ui-mobile/cards";
import { Loading } from "@/ui-mobile/loading";
import { AddAndEditNotes } from "@/ui-mobile/notes";
import { alert } from "@/ui-mobile/overlay";
import { EmptyComponent, ErrorComponent } from "@/ui-mobile/states";
import { Button } from "@/ui-mobile/text";
import { NoteEntries } from "./NoteEntries";
import { useNoteWrites } from "./useNoteWrites";

/** Button that opens the sheet for a new note. If the course has expired, the button shows an alert instead. */
function AddNote({ create }: { create: ReturnType<typeof useNoteWrites>["create"] }) {
  const { t } = useTranslation("discussion");
  const [isOpen, setIsOpen] = useState(false);
  const { isCourseExpired, currentCourseId } = useStore("selectIsCourseExpired", "selectCurrentCourseId");
  const press = () => {
    // The expiry is checked on the press, so the button stays visible and can explain why no note
    // can be added.
    if (!isCourseExpired) return setIsOpen(true);
    const ok = { text: t("common:ok"), style: "cancel" } as const;
    alert(t("courseExpired"), t("enrollToAddNotes"), [ok], { cancelable: true });
  };
  return (
    <>
      <BottomScreenActionBar column="text">
        <Button size="small" status="primary" text={t("addNoteCaps")} onPress={press} />
      </BottomScreenActionBar>
      <AddAndEditNotes
        title={t("addNote")}
        isModalOpened={isOpen}
        onPress={(text, tag, note) => create({ text, tag }, note)}
        draftKey={`notesAndBookmark:draft:course:${currentCourseId}`}
        closeModal={() => setIsOpen(false)}
      />
    </>
  );
}

function CourseEntries({ openLesson }: { openLesson: (request: AccessingLessonRequest) => void }) {
  const app = useAppStore();
  const { t } = useTranslation("discussion");
  const { edit } = useNoteWrites();
  const { currentCourseNoteBookData: list } = useStore("selectCurrentCourseNoteBookData");
  // This follows the same fallback as `selectCurrentCourseNoteBookData`, so requests concern the
  // course whose list is on the screen. The two have to change together.
  const courseId = app.selectCurrentBookmarkCourseId() || app.selectCurrentCourseId();
  const fetch = (typeOfRequest: FlatListLoadType, page: number) => {
    const bundleId = app.selectCurrentBookmarkBundleId() || app.selectCurrentBundleId();
    return app.doFetchCourseLevelNotes(courseId, bundleId, typeOfRequest, page);
  };
  const nothing = (
    <EmptyComponent title={t("noNotesAndBookmarkTitle")} message={t("noNotesAndBookmarkMessage")} />
  );
  // The course id is missing if the learner has opened this page through a link that names no course.
  if (!courseId) return nothing;
  // This check must come before the ones below. A list that is still waiting for its first answer
  // may have no entries, and the learner would otherwise read that there are no notes.
  if (!list || list.fetchStatus === fetchStatus.IDLE || list.loadingType === flatListLoadType.FIRST_LOAD)
    return <Loading />;
  // Entries take precedence over a failure: if a refresh fails while the list still holds entries,
  // they stay readable. The error page appears only if there is nothing else to show.
  if (list.noteBooks.length)
    return (
      <NoteEntries
        isCourseLevel
        entries={list.noteBooks}
        readAt={list.lastFetchTime}
        refresh={() => void fetch(flatListLoadType.REFRESH, 1)}
        pages={{
          current: list.currentPage,
          total: list.totalMatchedPages,
          isLoading: list.loadingType === flatListLoadType.REFRESH,
          ask: (page) => fetch(flatListLoadType.LOAD_MORE, page),
        }}
        openLesson={openLesson}
        onSubmit={(_type, text, note) => edit(text, note)}
      />
    );
  if (list.fetchStatus === fetchStatus.FAILED)
    return (
      <ErrorComponent
        errorBody={list.error.errorMessage}
        refresh={() => void fetch(flatListLoadType.FIRST_LOAD, 1)}
      />
    );
  return nothing;
}

/** Lists the learner's notes and bookmarks of a whole course. */
export function CourseNotes(props: { openLesson: (request: AccessingLessonRequest) => void }) {
  const { create } = useNoteWrites();
  // In any other state, for example without an enrolment, the list appears without the button.
  const { userEnrollmentState } = useStore("selectUserEnrollmentState");
  return (
    <>
      <View style={styles.entries}>
        <CourseEntries {...props} />
      </View>
      {userEnrollmentState === EnrollmentState.PURCHASED && <AddNote create={create} />}
    </>
  );
}

/**
 * The list takes the height that is left, which keeps the button bar at the bottom of the screen.
 */
const styles = StyleSheet.create({ entries: { flex: 1 } });

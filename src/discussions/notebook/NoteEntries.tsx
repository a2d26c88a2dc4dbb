/*
 * Connects the notebook cards to the store and to navigation, and draws them in a list that can be
 * pulled to refresh. The course data and callbacks are built once per render and shared by all
 * cards. Deleting goes straight to the store, while editing and saving are left to the handlers of
 * the parent.
 */
import { navigatorScreens } from "@/core/constants";
import { useAppStore, useStore } from "@/core/store";
import { convertSecondsToDisplayFormat, getSlideNumber } from "@/core/utils";
import type { AccessingLessonRequest } from "@/courses";
import { navigate } from "@/navigation";
import type { Pages } from "@/ui-mobile/calls";
import { ListView } from "@/ui-mobile/lists";
import type { NoteBookData } from "../models";
import { useNewestInView } from "../useNewestInView";
import type { NoteBookCardProps } from "./entryModels";
import { NoteBookCard } from "./NoteBookCard";

/**
 * The picked props aren't used for the list's own behaviour, apart from `isCourseLevel`. They are
 * collected in `card` and passed on to each card.
 */
interface NoteEntriesProps extends Pick<NoteBookCardProps, "isCourseLevel" | "onEditPress" | "onSubmit"> {
  entries: NoteBookData[];
  /** Time at which the entries were last fetched. */
  readAt: number | undefined;
  refresh: () => void;
  pages?: Pages;
  openLesson: (request: AccessingLessonRequest) => void;
}

/** List of notes and bookmarks. A tap on an entry opens its place in the lesson. */
export function NoteEntries({ entries, readAt, refresh, pages, openLesson, ...card }: NoteEntriesProps) {
  const app = useAppStore();
  const store = useStore(
    "selectCurrentCourseId",
    "selectCurrentCourseType",
    "selectUserEnrollmentState",
    "selectCurrentCourseLessons",
    "selectCurrentCourseSections",
  );
  // The first entry stands for the newest one, since `addEntry` puts new entries at the front. An
  // empty list gives undefined as the id.
  const listView = useNewestInView(entries[0]?.noteBookId, readAt);
  // The store may hold null as the course type, but the cards accept only a number or undefined,
  // hence the conversion.
  const data = {
    courseData: { ...store, currentCourseType: store.currentCourseType ?? undefined },
    common: { isAllNotesScreen: Boolean(card.isCourseLevel) },
  };
  const callbacks: NoteBookCardProps["callbacks"] = {
    convertSecondsToDisplayFormat,
    getSlideNumber,
    SetCurrentAccessingLesson: openLesson,
    // A bookmark may lack a question, so null becomes undefined before it is passed as a route
    // parameter.
    navigateToSolutionPlayer: (id, qId, mode, lessonId, resultType) =>
      navigate(navigatorScreens.TEST_SOLUTION_PLAYER, {
        id,
        qId: qId ?? undefined,
        mode,
        lessonId,
        resultType,
      }),
    // Does nothing, because `openLesson` already navigates to the lesson.
    navigateBack: () => undefined,
  };
  // With "handled", a tap on a card works at once while the keyboard is open. By default the first
  // tap would only close the keyboard.
  return (
    <ListView
      ref={listView}
      keyboardShouldPersistTaps="handled"
      data={entries}
      keyExtractor={({ noteBookId }) => String(noteBookId)}
      refreshing={false}
      onRefresh={refresh}
      pages={pages}
      renderItem={({ item }) => (
        <NoteBookCard
          {...card}
          item={item}
          data={data}
          callbacks={callbacks}
          doSendBookmarkVisitedEvent={app.doSendBookmarkVisitedEvent}
          onDeletePress={(id) => void app.doDeleteNotes(id, Date.now())}
        />
      )}
    />
  );
}

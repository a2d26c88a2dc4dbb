import type { RequestFailure } from "@/core/app-state";
import { type FetchStatus, fetchStatus } from "@/core/constants";
import { EnrollmentState, type FlatListLoadType, flatListLoadType } from "@/core/enums";
import { entriesOf, pageAfterRemoval } from "@/core/utils";
import { enrollmentOf, type StudentAnswer } from "../enrollment";
import type { NoteBookData } from "../models";
import { getSlideData } from "./position";

/** A notebook entry as the school's server sends it. */
export interface EntryAnswer {
  id: number;
  course_id?: number | null;
  section_id?: number | null;
  lesson_id?: number | null;
  quiz_id?: number | null;
  question_id?: number | null;
  content_type?: number | null;
  note_type: number;
  product_type: number;
  created_at: string;
  notes?: string | null;
  tag?: string | null;
  link?: string | null;
}

export interface ListAnswer extends StudentAnswer {
  records?: (EntryAnswer | null)[] | null;
  summary?: {
    page_number?: number;
    total_matched_pages?: number;
    total_matched_records?: number;
  } | null;
}

interface Entry {
  noteBookId: number;
}

/**
 * One list with its loading state: the notes and bookmarks of a lesson or a course, or the bookmarked questions of a
 * test.
 */
export interface NoteBooksDetails<Item extends Entry = NoteBookData> {
  error: RequestFailure;
  loadingType: FlatListLoadType;
  fetchStatus: FetchStatus;
  currentPage: number;
  totalMatchedPages: number;
  totalMatchedRecords: number;
  noteBooks: Item[];
  enrollmentType: EnrollmentState;
  lastFetchTime?: number;
}

export type NoteLists<Item extends Entry = NoteBookData> = Record<number, NoteBooksDetails<Item>>;

export const emptyList: NoteBooksDetails<never> = Object.freeze({
  error: { errorCode: 0, errorMessage: "" },
  loadingType: flatListLoadType.NO_LOAD,
  fetchStatus: fetchStatus.IDLE,
  currentPage: 0,
  totalMatchedPages: 0,
  totalMatchedRecords: 0,
  noteBooks: [],
  enrollmentType: EnrollmentState.NOT_ENROLLED,
});

const noPlace = { slideNumber: 0, timeStamp: 0, slideName: null };

export function toEntry(entry: EntryAnswer): NoteBookData {
  const { slideNumber, timeStamp, slideName } = entry.link ? getSlideData(entry.link) : noPlace;
  return {
    noteBookId: entry.id,
    noteBookType: entry.note_type,
    productType: entry.product_type,
    courseId: entry.course_id ?? null,
    sectionId: entry.section_id ?? null,
    lessonId: entry.lesson_id ?? null,
    contentType: entry.content_type ?? null,
    createdAt: entry.created_at,
    notesText: entry.notes ?? null,
    notesTag: entry.tag ?? null,
    notesTitle: entry.tag ?? null,
    lessonLink: entry.link ?? null,
    srcName: slideName,
    slideNumber,
    timeStamp,
    quizId: entry.quiz_id ?? null,
    questionId: entry.question_id ?? null,
    quizSectionName: "test",
  };
}

type ListId = number | null | undefined;
type Change<Item extends Entry> =
  Partial<NoteBooksDetails<Item>> | ((held: NoteBooksDetails<Item>) => Partial<NoteBooksDetails<Item>>);

export function changeList<Item extends Entry>(
  lists: NoteLists<Item>,
  id: ListId,
  change: Change<Item>,
): NoteLists<Item> {
  if (!id) return lists;
  const held = lists[id] ?? emptyList;
  return { ...lists, [id]: { ...held, ...(typeof change === "function" ? change(held) : change) } };
}

/** Changes the list with the given id. Does nothing if this list isn't loaded. */
const changeHeld = <Item extends Entry>(
  lists: NoteLists<Item>,
  id: ListId,
  change: Change<Item>,
): NoteLists<Item> => (id && lists[id] ? changeList(lists, id, change) : lists);

/**
 * Replaces the beginning of the list with a newly fetched first page. Entries from the other pages are kept below it.
 */
function renewBeginning(held: NoteBookData[], entries: NoteBookData[], { summary }: ListAnswer) {
  const ids = new Set(entries.map(({ noteBookId }) => noteBookId));
  const last = held.findLastIndex(({ noteBookId }) => ids.has(noteBookId));
  const totalMatchedPages = summary?.total_matched_pages ?? 0;
  return {
    noteBooks: totalMatchedPages > 1 ? [...entries, ...held.slice(last + 1)] : entries,
    totalMatchedPages,
    totalMatchedRecords: summary?.total_matched_records ?? 0,
    lastFetchTime: Date.now(),
  };
}

/** Stores a page of entries. With `LOAD_MORE`, the page is appended to the list. Otherwise it replaces the list. */
export const setPage = (
  lists: NoteLists,
  id: number,
  answer: ListAnswer,
  typeOfRequest?: FlatListLoadType,
): NoteLists =>
  changeList(lists, id, (list) => {
    const held = list.noteBooks;
    const entries = entriesOf(answer.records).map(toEntry);
    const isMore = typeOfRequest === flatListLoadType.LOAD_MORE;
    // If the list already shows the cached response to this request, `answer` is the newer response from the
    // server. While the learner refreshes the list, `answer` is the response to the refresh.
    const isNewer = ![typeOfRequest, flatListLoadType.REFRESH].includes(list.loadingType);
    if (typeOfRequest && !isMore && list.currentPage && isNewer) return renewBeginning(held, entries, answer);
    const known = new Set(isMore ? held.map(({ noteBookId }) => noteBookId) : []);
    return {
      noteBooks: isMore ? [...held, ...entries.filter(({ noteBookId }) => !known.has(noteBookId))] : entries,
      fetchStatus: fetchStatus.SUCCESS,
      loadingType: flatListLoadType.NO_LOAD,
      lastFetchTime: Date.now(),
      error: emptyList.error,
      currentPage: answer.summary?.page_number ?? 0,
      totalMatchedPages: answer.summary?.total_matched_pages ?? 0,
      totalMatchedRecords: answer.summary?.total_matched_records ?? 0,
      enrollmentType: enrollmentOf(answer),
    };
  });

/**
 * Adds an entry to a list. Lists that were never requested will contain the entry when they are fetched. A list that has
 * failed to load is fetched again, because it lacks the earlier entries.
 */
export const addEntry = <Item extends Entry>(
  lists: NoteLists<Item>,
  id: ListId,
  entry: Item,
): NoteLists<Item> =>
  changeHeld(lists, id, ({ noteBooks, fetchStatus: status, lastFetchTime }) => ({
    noteBooks: [entry, ...noteBooks.filter(({ noteBookId }) => noteBookId !== entry.noteBookId)],
    ...(status === fetchStatus.FAILED && !lastFetchTime && { fetchStatus: fetchStatus.IDLE }),
  }));

export const replaceEntry = (lists: NoteLists, id: ListId, entry: NoteBookData): NoteLists =>
  changeHeld(lists, id, ({ noteBooks }) => ({
    noteBooks: noteBooks.map((one) => (one.noteBookId === entry.noteBookId ? entry : one)),
  }));

/**
 * The response to a deletion may be empty and not name the lesson or course, so the entry is removed from all lists.
 */
export const removeEntry = <Item extends Entry>(
  lists: NoteLists<Item>,
  noteBookId: number,
): NoteLists<Item> =>
  Object.fromEntries(
    Object.entries(lists).map(([id, list]) => {
      const noteBooks = list.noteBooks.filter((one) => one.noteBookId !== noteBookId);
      if (noteBooks.length === list.noteBooks.length) return [id, list];
      const currentPage = pageAfterRemoval(list.currentPage, list.totalMatchedPages);
      return [id, { ...list, noteBooks, currentPage }];
    }),
  );

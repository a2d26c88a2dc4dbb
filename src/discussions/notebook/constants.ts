/*
 * Fixed values shared by the notebook code: the address of its API, the codes for what an entry
 * refers to, and the names of the store's actions. The objects are frozen at runtime, and `as
 * const` keeps their literal types.
 */
import { newsfeedPaths } from "@/core/constants";

export const NOTES_URL = newsfeedPaths.NOTEBOOKS_API;

/** What a notebook entry refers to. Entries of type `COURSE` are favourite products. */
export const productType = Object.freeze({ LESSON: 0, QUESTION: 1, ARTICLES: 2, COURSE: 4 } as const);

/**
 * Each request has three names, for its start, its success and its failure. The names must stay
 * distinct, because state changes are looked up by them.
 */
export const noteBookActions = Object.freeze({
  LESSON_NOTES_FETCH: "@noteBook/lessonNotesFetch",
  LESSON_NOTES_FETCH_SUCCESS: "@noteBook/lessonNotesFetchSuccess",
  LESSON_NOTES_FETCH_FAILED: "@noteBook/lessonNotesFetchFailed",
  QUIZ_NOTES_FETCH: "@noteBook/quizNotesFetch",
  QUIZ_NOTES_FETCH_SUCCESS: "@noteBook/quizNotesFetchSuccess",
  QUIZ_NOTES_FETCH_FAILED: "@noteBook/quizNotesFetchFailed",
  COURSES_NOTES_FETCH: "@noteBook/CoursesNotesFetch",
  COURSES_NOTES_FETCH_SUCCESS: "@noteBook/CoursesNotesFetchSuccess",
  COURSES_NOTES_FETCH_FAILED: "@noteBook/CoursesNotesFetchFailed",
  ADD_NOTEBOOK: "@noteBook/addNotes",
  ADD_NOTEBOOK_SUCCESS: "@noteBook/addNotesSuccess",
  ADD_NOTEBOOK_FAILED: "@noteBook/addNotesFailed",
  EDIT_NOTEBOOK: "@noteBook/editNotes",
  EDIT_NOTEBOOK_SUCCESS: "@noteBook/editNotesSuccess",
  EDIT_NOTEBOOK_FAILED: "@noteBook/editNotesFailed",
  DELETE_NOTES: "@noteBook/deleteNotes",
  DELETE_NOTES_SUCCESS: "@noteBook/deleteNotesSuccess",
  DELETE_NOTES_FAILED: "@noteBook/deleteNotesFailed",
} as const);

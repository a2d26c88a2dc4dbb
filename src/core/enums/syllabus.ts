import type { ValueOf } from "./table";

/** Number of sections that a product page shows. A button below them opens the complete list. */
export const COURSE_MIN_SECTION_COUNT = 8;

/** Fixed row heights, so that the list can compute scroll offsets without measuring. */
export const syllabusHeights = Object.freeze({
  SECTION_HEIGHT: 80,
  LESSON_HEIGHT: 70,
  SEARCH_LESSON_HEIGHT: 56,
  ON_SEARCH_OPENED_HEIGHT: 88,
} as const);

/** Which sections of the syllabus are expanded. */
export const syllabusOpeningMode = Object.freeze({
  ALL_SECTIONS_OPENED: 1,
  ALL_SECTIONS_OPENED_STICKY: 2, // headers stay pinned while scrolling
  ONLY_SELECTED_SECTION_OPENED: 3,
} as const);

export const SyllabusListDataType = Object.freeze({
  SECTION_DATA: 0,
  LESSON_DATA: 1,
} as const);
export type SyllabusListDataType = ValueOf<typeof SyllabusListDataType>;

/** The course player's tabs, in their order. */
export const navigationTabScreens = Object.freeze({
  PLAYER_SYLLABUS_TAB: 1,
  PLAYER_RECENTLY_ADDED_TAB: 2,
  PLAYER_CHAPTERS_TAB: 3,
  PLAYER_DISCUSSION_TAB: 4,
  PLAYER_NOTEBOOK_TAB: 5,
  PLAYER_MORE_TAB: 6,
} as const);

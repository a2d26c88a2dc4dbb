export { default as DiscussionList } from "./board/DiscussionList";
export type * from "./models";
export { noteBookActions } from "./notebook/constants";
export { default as NoteBookList } from "./notebook/NoteBookList";
export { bookmarkLinkOf, type LessonPosition } from "./notebook/position";
export { checkIsBookMarked, type QuizNoteBookData } from "./notebook/questions";

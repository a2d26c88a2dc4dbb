export { type DiscussionListProps, default as DiscussionList } from "./board/DiscussionList";
export { discussionLikes } from "./board/likes";
export type * from "./models";
export { noteBookActions } from "./notebook/constants";
export { default as NoteBookList, type NoteBookListProps } from "./notebook/NoteBookList";
export { bookmarkLinkOf, type LessonPosition } from "./notebook/position";
export { checkIsBookMarked, type QuizNoteBookData } from "./notebook/questions";
export { useFavourites } from "./notebook/useFavourites";

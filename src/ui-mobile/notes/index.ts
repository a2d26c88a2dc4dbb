export { AddAndEditNotes, type AddAndEditNotesProps } from "./AddAndEditNotes";
export {
  DiscussionAndNoteBookModal,
  type DiscussionAndNoteBookModalProps,
} from "./DiscussionAndNoteBookModal";
export type { EditedNote, NoteBookCallbacks, NoteBookCardProps, NoteBookData, NoteBookEntry } from "./models";
export { NoteBookCard } from "./NoteBookCard";
export { ViewNotes, type ViewNotesProps } from "./ViewNotes";

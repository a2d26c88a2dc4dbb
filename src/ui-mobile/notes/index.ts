export { AddAndEditNotes } from "./AddAndEditNotes";
export { DiscussionAndNoteBookModal } from "./DiscussionAndNoteBookModal";
export type { EditedNote, NoteBookCardProps, NoteBookData } from "./models";
export { NoteBookCard } from "./NoteBookCard";
export { ViewNotes } from "./ViewNotes";

export { AddAndEditNotes, type AddAndEditNotesProps } from "./AddAndEditNotes";
export type { EditedNote, NoteBookCallbacks, NoteBookCardProps, NoteBookData, NoteBookEntry } from "./models";
export { NoteBookCard } from "./NoteBookCard";

export { AddAndEditNotes } from "./AddAndEditNotes";
export { DiscussionAndNoteBookModal } from "./DiscussionAndNoteBookModal";
export { ViewNotes } from "./ViewNotes";

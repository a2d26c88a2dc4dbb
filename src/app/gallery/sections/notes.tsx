/*
 * Defines the gallery section for notes: a viewer opened by a button, and the modal of things to
 * do with a note, whose callbacks only raise toasts. The viewer is passed as a component because
 * it holds state. The modal needs none, so it is an element built when the module loads.
 */
import { useState } from "react";
import { DiscussionAndBookmarkAction } from "@/core/enums";
import { DiscussionAndNoteBookModal, ViewNotes } from "@/ui-mobile/notes";
import { Toast } from "@/ui-mobile/overlay";
import { Button } from "@/ui-mobile/text";
import type { GallerySection } from "../section";

function NoteViewer() {
  // Visibility lives here, not in ViewNotes: the button sets it to true and the toggle callback
  // only ever sets it to false.
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Button text="Read the note" onPress={() => setOpen(true)} />
      <ViewNotes
        notesTag="Lenses"
        notesText="Measure from the principal planes."
        showViewNotesComponent={isOpen}
        toggleShowViewNotesComponent={() => setOpen(false)}
        openOptionsModal={() => Toast.showToast("Options")}
      />
    </>
  );
}

/**
 * Any action other than EDIT is reported as "Delete", so a further enum member would show that
 * word too.
 */
export const notes: GallerySection = {
  title: "Notes",
  specimens: [
    { name: "A note on a screen of its own", show: NoteViewer },
    {
      name: "What can be done with it",
      show: (
        <DiscussionAndNoteBookModal
          closeModal={() => Toast.showToast("Closed")}
          onPressEditOrDelete={(action) =>
            Toast.showToast(action === DiscussionAndBookmarkAction.EDIT ? "Edit" : "Delete")
          }
        />
      ),
    },
  ],
};

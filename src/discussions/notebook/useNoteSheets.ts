/*
 * Tracks which sheet of a note's card is showing and which note is being edited. On a course-level
 * card, editing moves from `options` through `editPending` to `edit`, and `continueAfterOptions`
 * takes the last step. On other cards, the note is handed to `onEditPress` and no edit sheet opens
 * here.
 */
import { useState } from "react";
import { askType } from "@/core/enums";
import { readWritten } from "@/core/utils";
import type { EditedNote, NoteBookCardProps } from "./entryModels";

type Sheet = "none" | "options" | "editPending" | "edit";

const noNote: EditedNote = { noteBookId: 0, notesTag: "", notesText: "" };

/** State of the two sheets of a note's card. The edit sheet opens only after the options sheet has closed. */
export function useNoteSheets(props: NoteBookCardProps) {
  const { item, isCourseLevel, onEditPress, onDeletePress, onSubmit } = props;
  const [sheet, setSheet] = useState<Sheet>("none");
  const [edited, setEdited] = useState(noNote);
  const close = () => {
    setSheet("none");
    setEdited(noNote);
  };
  const note = () => ({
    noteBookId: item.noteBookId || 0,
    notesTag: item.notesTag || "",
    notesText: readWritten(item.notesText),
  });
  return {
    sheet,
    edited,
    close,
    openOptions: () => setSheet("options"),
    remove: () => {
      onDeletePress?.(item.noteBookId || 0);
      close();
    },
    edit: () => {
      setSheet(isCourseLevel ? "editPending" : "none");
      if (!isCourseLevel) onEditPress?.(note());
    },
    // Meant to run once the options sheet has closed. If it closed for a reason other than
    // editing, the state isn't `editPending` and nothing opens.
    continueAfterOptions: () => {
      if (sheet !== "editPending") return;
      setEdited(note());
      setSheet("edit");
    },
    // Uses the id stored when the edit sheet opened. It doesn't close the sheet itself.
    save: async (text: string, title: string) =>
      onSubmit?.(askType.NOTES_EDIT, text, { id: edited.noteBookId, tag: title || "" }),
  };
}

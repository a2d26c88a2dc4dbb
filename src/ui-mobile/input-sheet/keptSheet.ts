import { persist } from "@/core/storage";
import { sendingOf } from "@/ui-mobile/calls";
import type { InputSheetProps } from "./models";
import { sheetReducer } from "./sheetReducer";
import { isUploading, noAttachment, type SheetState } from "./sheetState";

type Submit = InputSheetProps["onSubmit"];

const read = (draftKey?: string) => (draftKey ? persist.getValueSync<SheetState>(draftKey) : null);

/**
 * Returns the stored draft. If the learner was editing an existing text and has deleted all of it, returns
 * the unsent text from before the edit instead.
 */
const firstWritten = (kept: SheetState | null): SheetState | null =>
  kept?.draft && !kept.message && !kept.attachmentUrl ? firstWritten(kept.draft) : kept;

/**
 * Returns the initial state of the input field, with the text and the attachment that were stored when the
 * page or the app was closed.
 */
export const openKeptSheet = (draftKey: string | undefined, fresh: SheetState): SheetState => ({
  ...fresh,
  ...firstWritten(read(draftKey)),
  showFileChooser: false,
  fileChooseMode: null,
  openFileAttachmentModal: false,
  openRemoveAttachmentModal: false,
});

/**
 * Stores the unsent text and its file. A file that is still being uploaded is left out, because an upload can't be
 * resumed.
 */
export function keepSheet(draftKey: string | undefined, state: SheetState): void {
  if (!draftKey) return;
  const kept = isUploading(state) ? { ...state, ...noAttachment } : state;
  if (kept.message || kept.attachmentUrl || kept.draft) void persist.setValue(draftKey, kept);
  else if (read(draftKey)) void persist.removeKey(draftKey);
}

/**
 * Wraps `submit`, so that the stored draft is updated even if the page is closed while the request is
 * pending. If the page opens again in the meantime, it waits for the same response.
 */
export function submitKept(draftKey: string | undefined, submit: Submit): Submit {
  if (!draftKey) return submit;
  return sendingOf(draftKey, async (...item: Parameters<Submit>) => {
    const refusal = await submit(...item);
    const kept = refusal ? null : read(draftKey);
    if (kept) keepSheet(draftKey, sheetReducer(kept, { type: "ended" }));
    return refusal;
  });
}

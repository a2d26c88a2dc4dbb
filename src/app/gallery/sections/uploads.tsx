import { useRef, useState } from "react";
import { askType, attachmentUploadingState as states } from "@/core/enums";
import { cancelCurrentUpload, chooseFileAndUpload } from "@/core/upload";
import { convertBytesToSize, getFileNameFromUrl } from "@/core/utils";
import {
  DiscussionAndNoteBookInput,
  type InputSheetHandle,
  UploadStatusComponent,
} from "@/ui-mobile/input-sheet";
import { Toast } from "@/ui-mobile/overlay";
import { Button } from "@/ui-mobile/text";
import { Row } from "../Row";
import type { GallerySection } from "../section";

/**
 * Sizes are given in bytes, so megabyte figures are multiplied by this.
 */
const MEGABYTE = 1024 * 1024;
/** Simulates a slow server that rejects long messages. */
async function post(message: string) {
  // Waits 1.5 seconds before either result, which leaves time to see the sheet while it is
  // sending.
  await new Promise((resolve) => setTimeout(resolve, 1500));
  // A refusal is a returned object with a message, not a thrown error; success returns undefined.
  // The question loaded by Editing has 92 characters, so sending it unchanged is refused, and it
  // must be cut to 60 or fewer to go through.
  if (message.length > 60) return { message: "The server is busy. Please try again." };
  Toast.showToast(`Sent: ${message}`);
}

/**
 * Serves as the end of the attachment address and as the name in the upload dialog, to test long
 * file names in both.
 */
const longName = "measurements-of-the-optical-bench-in-the-second-week-of-march.pdf";

function Editing() {
  // The sheet is filled through its handle rather than through props. Before it is mounted the ref
  // is null, and the optional call in load then does nothing.
  const sheet = useRef<InputSheetHandle>(null);
  const load = () =>
    sheet.current?.setInputData({
      type: askType.DISCUSSION_EDIT,
      message: "Why does the lens formula fail for thick lenses? I tried it with two of them, both of glass.",
      attachmentUrl: `https://files.example/${longName}`,
    });
  return (
    <>
      <Button text="Edit a question" onPress={load} />
      <DiscussionAndNoteBookInput
        ref={sheet}
        type={askType.DISCUSSION_ASK}
        userEnrollmentState={2}
        chooseFileAndUpload={chooseFileAndUpload}
        cancelCurrentUpload={cancelCurrentUpload}
        getFileNameFromUrl={getFileNameFromUrl}
        convertBytesToSize={convertBytesToSize}
        onSubmit={post}
      />
    </>
  );
}

/**
 * Derived from the object's keys, so a new outcome extends the type and also gets its own button
 * below.
 */
type Outcome = keyof typeof outcomes;

/**
 * Each entry is spread onto the dialog as props. "Failed" and "Too large" share a status and
 * differ only in the size flag, which the other entries leave unset.
 */
const outcomes = {
  "In the queue": { fileUploadStatus: states.IN_QUEUE },
  "On its way": { fileUploadStatus: states.IN_PROGRESS },
  Failed: { fileUploadStatus: states.FAILED },
  "Too large": { fileUploadStatus: states.FAILED, isUploadFileSizeExceeded: true },
};

function Uploads() {
  const [isOpen, setOpen] = useState(false);
  // Kept apart from isOpen, so the dialog still has a valid outcome after closing. This first
  // value only fills the props until a button is pressed.
  const [outcome, setOutcome] = useState<Outcome>("On its way");
  // Sets the outcome and opens the dialog in one step. Cancelling calls it with "Failed", so the
  // dialog stays open and changes its state instead of closing.
  const open = (next: Outcome) => {
    setOutcome(next);
    setOpen(true);
  };
  return (
    <Row>
      {(Object.keys(outcomes) as Outcome[]).map((next) => (
        <Button key={next} text={next} onPress={() => open(next)} />
      ))}
      <UploadStatusComponent
        isModalOpened={isOpen}
        {...outcomes[outcome]}
        attachmentName={longName}
        selectedFileSize={9.4 * MEGABYTE}
        uploadedFileSize={3.5 * MEGABYTE}
        uploadPercentage={37}
        convertBytesToSize={convertBytesToSize}
        cancelCurrentUpload={() => open("Failed")}
        retryFunction={() => Toast.showToast("Choosing a file again")}
        closeModal={() => setOpen(false)}
      />
    </Row>
  );
}

/**
 * The dialog's figures agree: 3.5 of 9.4 megabytes is about 37 percent. The percentage is passed
 * separately, so change all three together.
 */
export const uploads: GallerySection = {
  title: "Attached files",
  specimens: [
    { name: "Editing a question with its file", show: Editing },
    { name: "Following an upload", show: Uploads },
  ],
};

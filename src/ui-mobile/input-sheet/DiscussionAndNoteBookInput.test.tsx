/*
 * Drives the whole input sheet as a learner would, by labels and visible texts, and checks what
 * reaches onSubmit and the uploader. open() renders the sheet with mocks, load() puts an existing
 * item into it through its ref, and attach() walks through the file chooser and hands back the
 * uploader's callbacks, so that a test decides when an upload starts, advances or ends. Timers are
 * fake, so delays pass only when a test advances them. Drafts outlive an unmounted sheet, which is
 * why tests with a draftKey use different keys.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { createRef } from "react";
import { Alert } from "react-native";
import type { SentNote } from "@/core/storage";
import { getFileNameFromUrl } from "@/core/utils";
import { loadPageTexts } from "@/i18n";
import { OverlayHost } from "@/ui-mobile/overlay";
import { DiscussionAndNoteBookInput } from "./DiscussionAndNoteBookInput";
import type { InputSheetHandle, InputSheetProps, SheetInput } from "./models";

// The queries below look for displayed wording, so the texts must be loaded before the first
// render.
beforeAll(loadPageTexts);

const ASK = 1;
const EDIT = 5;
const question: SheetInput = {
  type: EDIT,
  data: { kind: "question", id: 31 },
  message: "Why?",
  attachmentUrl: "https://f.example/a.pdf",
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function open(props: Partial<InputSheetProps> = {}) {
  const sheet = createRef<InputSheetHandle>();
  // An answer of undefined means that the server accepted the text. An object with a message is a
  // refusal, and the sheet shows that message.
  const onSubmit = jest.fn<ReturnType<InputSheetProps["onSubmit"]>, unknown[]>(async () => undefined);
  const chooseFileAndUpload = jest.fn((..._call: unknown[]) => Promise.resolve());
  const cancelCurrentUpload = jest.fn();
  render(
    <DiscussionAndNoteBookInput
      ref={sheet}
      type={ASK}
      userEnrollmentState={2}
      currentCourseId={5}
      onSubmit={onSubmit}
      chooseFileAndUpload={chooseFileAndUpload}
      cancelCurrentUpload={cancelCurrentUpload}
      getFileNameFromUrl={getFileNameFromUrl}
      convertBytesToSize={String}
      {...props}
    />,
    { wrapper: OverlayHost },
  );
  const load = (input: SheetInput) =>
    act(async () => {
      // The time is moved on inside act, so that delayed work due within 200 ms of the call and
      // its state updates are done before the test continues.
      sheet.current?.setInputData(input);
      jest.advanceTimersByTime(200);
    });
  return { load, onSubmit, chooseFileAndUpload, cancelCurrentUpload };
}

const send = () => act(async () => fireEvent.press(screen.getByLabelText("Send question")));
/**
 * InputBar ends each placeholder with three dots, so this finds the field whatever type of text it
 * is for.
 */
const field = () => screen.getByPlaceholderText(/\.\.\.$/);
const type = (text: string) => fireEvent.changeText(screen.getByPlaceholderText(/\.\.\.$/), text);

/** Chooses a file, and returns the callbacks that the uploader was called with. */
async function attach(upload: jest.Mock) {
  fireEvent.press(screen.getByLabelText("attach file"));
  fireEvent.press(screen.getByText("File manager"));
  // The upload starts only when the file chooser is completely hidden, so its closing must be
  // waited out before the mock has been called.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  // The first six arguments describe the upload, and the callbacks follow from index 6 in this
  // order.
  const [started, success, failure, progress] = upload.mock.lastCall.slice(6);
  const run = (report: (...given: unknown[]) => void, ...given: unknown[]) =>
    act(async () => report(...given));
  return { run, started, success, failure, progress };
}

/**
 * The arguments of onSubmit for the unchanged question: text, attachment address, edited item and
 * the note about sending. The note is undefined because the tests that compare with this have no
 * draftKey.
 */
const edit = ["Why?", "https://f.example/a.pdf", question.data, undefined];

test("the text stays until the server has accepted it, and two taps send it once", async () => {
  const { load, onSubmit } = open();
  await load(question);
  let answer: (outcome?: { message: string }) => void = () => undefined;
  // The promise stays pending until the test calls answer, which keeps the sheet in its sending
  // state.
  onSubmit.mockImplementation(() => new Promise((resolve) => (answer = resolve)));
  // The button is looked up once, because a spinner takes its place while the text is being sent.
  const button = screen.getByLabelText("Send question");
  fireEvent.press(button);
  fireEvent.press(button);
  await act(async () => answer({ message: "The server is busy" }));
  expect(screen.getByText("The server is busy")).toBeTruthy();
  expect(field().props.value).toBe("Why?");
  await send();
  // Two calls in all: the double tap made one, and sending again after the refusal made the other.
  expect(onSubmit.mock.calls).toEqual([edit, edit]);
  expect(screen.queryByText("The server is busy")).toBeNull();
  await load({ ...question, message: "And then?" });
  // An item that is loaded during sending has to wait. It appears only after the pending text has
  // been accepted.
  expect(field().props.value).toBe("Why?");
  await act(async () => answer());
  expect(field().props.value).toBe("And then?");
});

// Emptying the field during an edit has the same effect as the cancel button: the edited item and
// its attachment are let go, so both are null in the next call.
test.each<[string, () => void]>([
  ["was cancelled", () => fireEvent.press(screen.getByLabelText("Cancel"))],
  ["has no text any more", () => type("")],
])("after an edit that %s, the next text is a new item", async (_, end) => {
  const { load, onSubmit } = open();
  await load(question);
  expect(screen.getByText("Edit Discussion")).toBeTruthy();
  end();
  expect(screen.queryByText("Edit Discussion")).toBeNull();
  expect(field().props.value).toBe("");
  type("Next");
  await send();
  expect(onSubmit.mock.calls).toEqual([["Next", null, null, undefined]]);
  expect(field().props.value).toBe("");
});

test("unsent text is restored when the page opens again, but not if it was sent meanwhile", async () => {
  const draftKey = "discussions:draft:board:3";
  // Two texts are now unsent under one key: the draft of a new question and the changed edit on
  // top of it.
  const first = open({ draftKey });
  type("Half a question");
  await first.load(question);
  type("Why, then?");
  screen.unmount();

  const { onSubmit } = open({ draftKey });
  // The edit comes back first, because it was open when the sheet was unmounted.
  expect(field().props.value).toBe("Why, then?");
  let answer: (outcome?: { message: string }) => void = () => undefined;
  onSubmit.mockImplementation(() => new Promise((resolve) => (answer = resolve)));
  await send();
  screen.unmount();
  // The learner reopens the sheet before the response comes.
  open({ draftKey });
  // The pending request is known to the newly mounted sheet too, so the same text can't be changed
  // or sent a second time.
  expect(field().props).toMatchObject({ value: "Why, then?", editable: false });
  expect(screen.queryByLabelText("Send question")).toBeNull();
  screen.unmount();
  await act(async () => answer());

  open({ draftKey });
  // The accepted edit is gone, although its sheet was unmounted before the answer, and the draft
  // beneath it returns.
  expect(field().props.value).toBe("Half a question");
  type("");
  screen.unmount();
  open({ draftKey });
  expect(field().props.value).toBe("");
});

test("an unsent text is restored after an edit", async () => {
  const { load, onSubmit } = open();
  type("Half a question");
  await load(question);
  await send();
  // The edit was accepted, so the field goes back to the draft that it had covered.
  expect(field().props.value).toBe("Half a question");
  await send();
  expect(onSubmit.mock.calls).toEqual([edit, ["Half a question", null, null, undefined]]);
});

test("the note that a draft may have reached the server is kept during an edit, until the draft changes", async () => {
  const { load, onSubmit } = open({ draftKey: "discussions:draft:board:4" });
  // Reads the fourth argument of the latest call, so after the edit is sent it is the note passed
  // with the edit.
  const noted = () => onSubmit.mock.lastCall?.[3] as SentNote;
  onSubmit.mockImplementationOnce(async () => {
    noted().write({ newerThan: 7 });
    return { message: "No answer" };
  });
  type("Any news?");
  await send();
  await load(question);
  await send();
  expect(field().props.value).toBe("Any news?");
  expect(noted().read()).toEqual({ newerThan: 7 });
  // Typing the same words again still makes a new draft, so the note of the earlier attempt no
  // longer applies to it.
  type("");
  type("Any news?");
  expect(noted().read()).toBeUndefined();
});

test("a text of spaces is not sent, and the attachment stays", async () => {
  const { load, onSubmit } = open();
  // Trimming leaves nothing of this text, so the sheet returns before it submits or changes
  // anything.
  await load({ ...question, message: " \n " });
  await send();
  expect(onSubmit).not.toHaveBeenCalled();
  expect(screen.getByText("a.pdf")).toBeTruthy();
});

test("a file is sent only after its upload has ended, and only with its own item", async () => {
  const { load, onSubmit, chooseFileAndUpload, cancelCurrentUpload } = open();
  type("With a file");
  const first = await attach(chooseFileAndUpload);
  await first.run(first.started);
  // The fraction 0.379 is 37.9 percent, which is rounded down to the 37% expected below.
  await first.run(first.progress, 0.379, 379, 1000, "https://f.example/b.pdf");
  expect(screen.getByText("Upload is in progress: 37%")).toBeTruthy();
  fireEvent.press(screen.getByLabelText("Go Back"));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.queryByText(/^Uploading attachment/)).toBeNull();
  // Sending is blocked by the upload, so the upload's dialog is shown again.
  await send();
  expect(onSubmit).not.toHaveBeenCalled();
  expect(screen.getByText(/^Uploading attachment/)).toBeTruthy();
  await load(question);
  expect(cancelCurrentUpload).toHaveBeenCalled();
  // This success belongs to the upload of the previous item. It arrives after the question was
  // loaded and must not replace the question's own attachment.
  await first.run(first.success, "https://f.example/b.pdf");
  await send();
  expect(onSubmit.mock.lastCall?.[1]).toBe(question.attachmentUrl);
});

test("a cancelled upload is shown as cancelled, even if the transfer hadn't started yet", async () => {
  const { chooseFileAndUpload, cancelCurrentUpload } = open();
  const upload = await attach(chooseFileAndUpload);
  await upload.run(upload.started);
  fireEvent.press(screen.getByText("CANCEL"));
  fireEvent.press(screen.getByText("YES, CANCEL"));
  expect(cancelCurrentUpload).toHaveBeenCalled();
  // Progress that is reported late must not turn the cancelled upload back into a running one.
  await upload.run(upload.progress, 0.5, 500, 1000, "https://f.example/b.pdf");
  expect(screen.getAllByText("Upload cancelled")).toHaveLength(2);
});

test("an upload counts as failed if the upload service throws an error", async () => {
  const { onSubmit, chooseFileAndUpload } = open();
  chooseFileAndUpload.mockImplementation(async (...call) => {
    // Index 6 is the callback for the start, so the error comes from an upload that is already
    // running.
    (call[6] as () => void)();
    throw new URIError("broken name");
  });
  await attach(chooseFileAndUpload);
  expect(screen.getByText("Could not upload file. Try again")).toBeTruthy();
  expect(screen.getByText("Failed to upload attachment")).toBeTruthy();
  // After a failure a single press is enough, without the confirmation that a running upload asks
  // for. The text can then be sent without a file.
  fireEvent.press(screen.getByText("CANCEL"));
  type("Without it");
  await send();
  expect(onSubmit).toHaveBeenCalledWith("Without it", null, null, undefined);
});

test.each([
  ["an expired course", { isCourseExpired: true }, "Course Expired"],
  ["a paid course", { userEnrollmentState: 1 }, "Buy the course"],
  ["a free course", { userEnrollmentState: 1, isCourseFree: true }, "Enroll the course'"],
  ["a free bundle", { userEnrollmentState: 1, currentBundleId: 3, isBundleFree: true }, "Enroll the course'"],
])("every press on the bar explains why a learner can't write: %s", async (_case, access, title) => {
  // The mock presses the first button of the alert at once, which also covers a button without a
  // handler.
  const alerted = jest.spyOn(Alert, "alert").mockImplementation((_title, _text, [ok] = []) => ok.onPress?.());
  const { load, onSubmit } = open(access);
  await load(question);
  // The label is the placeholder, which the button that lies over the locked bar carries.
  fireEvent.press(screen.getByLabelText("Ask a question here..."));
  expect(alerted.mock.lastCall?.[0]).toBe(title);
  expect(onSubmit).not.toHaveBeenCalled();
});

test("a learner with write access can write even in an expired course", async () => {
  // Both the enrolment state and the expiry are set against the learner here, so the test shows
  // that allowWriteAccess outweighs them.
  const { onSubmit } = open({ userEnrollmentState: 0, isCourseExpired: true, allowWriteAccess: true });
  type("Hello");
  await send();
  expect(onSubmit).toHaveBeenCalled();
});

import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { createRef } from "react";
import { getFileNameFromUrl } from "@/core/utils";
import { OverlayHost } from "@/ui-mobile/overlay";
import { DiscussionAndNoteBookInput } from "./DiscussionAndNoteBookInput";
import type { InputSheetHandle, InputSheetProps, SheetInput } from "./models";

const ASK = 1;
const EDIT = 5;
const question: SheetInput = {
  type: EDIT,
  data: { id: 31 },
  message: "Why?",
  attachmentUrl: "https://f.example/a.pdf",
};
const empty: SheetInput = { type: ASK, data: null, message: "", attachmentUrl: null };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function open(props: Partial<InputSheetProps> = {}) {
  const sheet = createRef<InputSheetHandle>();
  const onSubmit = jest.fn();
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
  const load = (input: SheetInput, isCleared?: boolean) =>
    act(async () => {
      sheet.current?.setInputData(input, isCleared);
      jest.advanceTimersByTime(200);
    });
  return { load, onSubmit, chooseFileAndUpload, cancelCurrentUpload };
}

const send = () => fireEvent.press(screen.getByLabelText("Post Discussion"));
const type = (text: string) => fireEvent.changeText(screen.getByPlaceholderText(/\.\.\.$/), text);

/** Chooses a file; gives what the uploader was called with. */
async function attach(upload: jest.Mock) {
  fireEvent.press(screen.getByLabelText("attach file"));
  fireEvent.press(screen.getByText("File manager"));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  const [started, success, failure, progress] = upload.mock.lastCall.slice(6);
  const run = (report: (...given: unknown[]) => void, ...given: unknown[]) =>
    act(async () => report(...given));
  return { run, started, success, failure, progress };
}

test("an edit whose request failed goes out again as the same edit", async () => {
  const { load, onSubmit } = open();
  await load(question);
  send();
  send();
  const edit = [EDIT, "Why?", { id: 31 }, "https://f.example/a.pdf"];
  expect(onSubmit.mock.calls).toEqual([edit, edit]);
  await load(empty, true);
  type("Next");
  send();
  expect(onSubmit).toHaveBeenLastCalledWith(ASK, "Next", null, null);
});

test("blanks are not sent, and cost no attachment", async () => {
  const { load, onSubmit } = open();
  await load({ ...question, message: " \n " });
  send();
  expect(onSubmit).not.toHaveBeenCalled();
  expect(screen.getByText("a.pdf")).toBeTruthy();
});

test("a file is sent once it is there, and never beside another item", async () => {
  const { load, onSubmit, chooseFileAndUpload, cancelCurrentUpload } = open();
  type("With a file");
  const first = await attach(chooseFileAndUpload);
  await first.run(first.started);
  await first.run(first.progress, 0.379, 379, 1000, "https://f.example/b.pdf");
  expect(screen.getByText("Upload is in progress: 37%")).toBeTruthy();
  send();
  expect(onSubmit).not.toHaveBeenCalled();
  await load(question);
  expect(cancelCurrentUpload).toHaveBeenCalled();
  await first.run(first.success, "https://f.example/b.pdf");
  send();
  expect(onSubmit.mock.lastCall[3]).toBe(question.attachmentUrl);
});

test("an uploader that gives up without a word counts as failed", async () => {
  const { onSubmit, chooseFileAndUpload } = open();
  chooseFileAndUpload.mockImplementation(async (...call) => {
    (call[6] as () => void)();
    throw new URIError("broken name");
  });
  await attach(chooseFileAndUpload);
  expect(screen.getByText("Could not upload file. Try again")).toBeTruthy();
  expect(screen.getByText("Failed to upload attachment")).toBeTruthy();
  fireEvent.press(screen.getByText("CANCEL"));
  type("Without it");
  send();
  expect(onSubmit).toHaveBeenCalledWith(ASK, "Without it", null, null);
});

test.each([
  ["an expired course", { isCourseExpired: true }, "Course Expired"],
  ["a paid course", { userEnrollmentState: 1 }, "Buy the course"],
  ["a free course", { userEnrollmentState: 1, isCourseFree: true }, "Enroll the course'"],
  ["a free bundle", { userEnrollmentState: 1, currentBundleId: 3, isBundleFree: true }, "Enroll the course'"],
])("%s locks all of the bar, which then says why", async (_case, access, title) => {
  const alerted = jest.spyOn(require("react-native").Alert, "alert").mockReturnValue(undefined);
  const { load, onSubmit } = open(access);
  await load(question);
  fireEvent.press(screen.getByLabelText("Ask a question here..."));
  expect(alerted.mock.lastCall?.[0]).toBe(title);
  expect(onSubmit).not.toHaveBeenCalled();
});

test("write access makes up for everything", async () => {
  const { onSubmit } = open({ userEnrollmentState: 0, isCourseExpired: true, allowWriteAccess: true });
  type("Hello");
  send();
  expect(onSubmit).toHaveBeenCalled();
});

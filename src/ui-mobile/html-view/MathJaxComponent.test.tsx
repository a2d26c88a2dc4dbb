/*
 * Plays both the web page and the app around it, and checks how MathJaxComponent passes messages
 * between them. Each test renders the component through open, sends messages with send or tap, and
 * then looks at its own callbacks and at told(), which reads the scripts injected into the page.
 * Those scripts collect in one shared mock, which has to be cleared before each test. Timers are
 * fake, so a test must advance time itself.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { links } from "@/platform/links";
import { androidPage } from "@/platform/webview/testing/androidPage";
import { OverlayHost } from "@/ui-mobile/overlay";
import { MathJaxComponent } from "./MathJaxComponent";
import type { MathJaxComponentProps } from "./models";

const { injectJavaScript } = androidPage.commands;

beforeEach(() => {
  jest.useFakeTimers();
  injectJavaScript.mockClear();
});
afterEach(() => jest.useRealTimers());

/**
 * Until the screen has entered, the component renders only a spinner and page() finds nothing, so
 * the timers run on before the first message is sent.
 */
async function open(props: MathJaxComponentProps) {
  render(<MathJaxComponent {...props} />, { wrapper: OverlayHost });
  await act(() => jest.advanceTimersByTimeAsync(2000));
}

const page = () => screen.getByTestId("page");

/**
 * A string goes out as it is, so that a test can send text that isn't JSON. The default sender
 * doesn't start with http, because messages from such addresses are dropped.
 */
const send = (message: unknown, sender = "file:///android_asset/") =>
  androidPage.say(page(), typeof message === "string" ? message : JSON.stringify(message), sender);

/** The messages that the app has sent to the page. */
const told = () =>
  injectJavaScript.mock.calls
    .map(([, script]) => /onMessage\((".*")\)/.exec(script)?.[1])
    .flatMap((text) => (text ? JSON.parse(JSON.parse(text)) : []));

const tap = (keyName: string, downloadState: string, attachmentFilePath = "") => {
  const value = { attachmentUrl: "https://f.example/a.pdf", downloadState, attachmentFilePath, keyName };
  return send({ downloadAttachment: { value: { ...value, comment: "31", isDiscussion: "true" } } });
};

test("a page can open only its own downloaded files, whatever path it sends", async () => {
  const openDocuments = jest.fn();
  await open({ openDocuments, attachmentFilePaths: { "31discussionId": "/files/a.pdf" } });
  await tap("31discussionId", "3", "/data/secrets.db");
  // Every object inherits a constructor property, so a lookup without the own-key check would find
  // a truthy value here and pass it to openDocuments.
  await tap("constructor", "3", "/data/secrets.db");
  expect(openDocuments.mock.calls).toEqual([["/files/a.pdf"]]);
});

test("a second tap starts no second download, and the file can be opened afterwards", async () => {
  const downloadAttachments = jest.fn((..._call: unknown[]) => 1);
  const openDocuments = jest.fn();
  const downloadTexts = { inProgress: "Downloading", downloaded: "Done", failed: "Failed" };
  await open({ downloadAttachments, openDocuments, downloadTexts });
  await tap("1id", "0");
  // The key counts as running from the first tap until success, failure or an id of 0. The mock
  // returns 1, so this tap finds it still running.
  await tap("1id", "0");
  expect(downloadAttachments).toHaveBeenCalledTimes(1);
  const [progress, success] = downloadAttachments.mock.calls[0].slice(4) as ((given: unknown) => void)[];
  // 0.123456 * 10000 is 1234.56, which is rounded to 1235 and divided by 100 to give the 12.35
  // below.
  progress(0.123456);
  success("/files/a.pdf");
  await tap("1id", "3");
  expect(told()).toEqual([
    { type: 2, message: "Downloading 12.35 %", keyName: "1id", attachmentFilePath: null },
    { type: 3, message: "Done", keyName: "1id", attachmentFilePath: "/files/a.pdf" },
  ]);
  expect(openDocuments).toHaveBeenCalledWith("/files/a.pdf");
});

// An id of 0 frees the key without telling the page, while a rejection also reports state 4. No
// downloadTexts are passed, so that report has no message. Both taps end the same way, hence the
// messages are expected twice.
test.each([
  ["had no storage permission", () => Promise.resolve(0), []],
  ["threw", () => Promise.reject(new Error("full")), [{ type: 4, keyName: "1id", attachmentFilePath: null }]],
])("a download that %s can be started again", async (_case, answer, messages) => {
  const downloadAttachments = jest.fn(answer);
  await open({ downloadAttachments });
  await tap("1id", "0");
  await tap("1id", "4");
  expect(downloadAttachments).toHaveBeenCalledTimes(2);
  expect(told()).toEqual([...messages, ...messages]);
});

test("links open in the browser and not in the web view, and only web links open at all", async () => {
  const opened = jest.spyOn(links, "open").mockResolvedValue();
  await open({});
  // This link contains http: further in, so a search for that text anywhere in it would let it
  // through.
  await send({ externalLink: "intent:x#Intent;S.fallback=http://a.example;end" });
  await send({ externalLink: "mailto:a@b.example" });
  await send({ externalLink: "https://a.example/x" });
  expect(await androidPage.follow(page(), "about:blank")).toBe(true);
  expect(await androidPage.follow(page(), "https://a.example/y")).toBe(false);
  expect(await androidPage.follow(page(), "intent:http:")).toBe(false);
  expect(opened.mock.calls).toEqual([["https://a.example/x"], ["https://a.example/y"]]);
});

test("the rest of a message with an answer is ignored, unless the caller handles no answers", async () => {
  const openModal = jest.fn();
  const onUserAnsweringQuestion = jest.fn();
  const message = { selected: ["2", true], openModal: { value: "5", isFromEditOrDeleteQuestion: "false" } };
  await open({ openModal, onUserAnsweringQuestion });
  await send({ answer: "from an embedded page" }, "https://player.example");
  await send("not json");
  await send("null");
  await send(message);
  expect(onUserAnsweringQuestion.mock.calls).toEqual([[{ index: 2, checked: true }]]);
  expect(openModal).not.toHaveBeenCalled();
  // Without onUserAnsweringQuestion, the selected field no longer ends the handling, and the same
  // message gets as far as openModal.
  screen.rerender(<MathJaxComponent openModal={openModal} />);
  await send(message);
  expect(openModal).toHaveBeenCalledWith("5", "false");
});

test("a finished upload is reported to the caller and the page, a cancelled one only to the page", async () => {
  const onUserAnsweringQuestion = jest.fn();
  const chooseFileAndUpload = jest.fn((..._call: unknown[]) => Promise.resolve());
  const services = { chooseFileAndUpload, getFileNameFromUrl: () => "a.pdf", urlToken: "u", quizId: 6 };
  await open({ onUserAnsweringQuestion, ...services });
  await send({ upload: true });
  // The press only stores the source. The upload starts once the sheet is completely hidden, so
  // the timers have to advance first.
  fireEvent.press(screen.getByText("Camera"));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  const [, key, quizId, , source, purpose, , success, failure] = chooseFileAndUpload.mock.calls[0];
  expect([key, quizId, source, purpose]).toEqual(["quiz_id", 6, 2, 22]);
  // Code 4 is the cancelled case and sets the page back to Upload without an error, while 3 leads
  // to Retry.
  (failure as (code: number) => void)(4);
  (failure as (code: number) => void)(3);
  (success as (url: string) => void)("https://f.example/a.pdf");
  expect(told().map(({ message, error }) => [message, error])).toEqual([
    ["Upload", ""],
    ["Retry", "Upload failed"],
    ["Upload Again", ""],
  ]);
  expect(onUserAnsweringQuestion.mock.calls).toEqual([[{ attachment: "https://f.example/a.pdf" }]]);
});

test("the keyboard closes when the time stamp changes, but not for the first one", async () => {
  await open({});
  for (const hideKeyBoardTimeStamp of [1, 2])
    screen.rerender(<MathJaxComponent hideKeyBoardTimeStamp={hideKeyBoardTimeStamp} />);
  expect(told()).toEqual([{ event: "hideKeyboard" }]);
});

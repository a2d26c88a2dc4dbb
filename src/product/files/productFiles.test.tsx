/*
 * Checks the parts of the product pages that deal with files: certificates, attachment rows, file
 * addresses and the attachment list. The file functions are mocked, so each test decides whether a
 * file is stored and moves a download along by calling the callbacks that the component passed in.
 * The tests for headings and addresses call plain functions, and the others render a component and
 * press its texts or buttons.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { View } from "react-native";
import { cancelDownloads, downloadAttachments, isAttachmentDownloaded, openDocuments } from "@/core/files";
import type { CourseCertificateDetails, Lesson, Section } from "@/courses";
import { loadPageTexts } from "@/i18n";
import { alerts } from "@/platform/alerts";
import { links } from "@/platform/links";
import { AttachmentDownloadRow } from "../attachment-download/AttachmentDownloadRow";
import { addressOf } from "../attachment-download/addressOf";
import { CourseAttachment } from "../attachments/CourseAttachment";
import { CertificateCard } from "../certificates/CertificateCard";
import { CertificateTests } from "../certificates/CertificateTests";
import { messageOf } from "../certificates/messageOf";

// All four functions are replaced, so nothing touches the device's storage or the network. Each
// test sets the results it needs.
jest.mock("@/core/files", () => ({
  cancelDownloads: jest.fn(),
  downloadAttachments: jest.fn(),
  isAttachmentDownloaded: jest.fn(),
  openDocuments: jest.fn(),
}));
beforeAll(loadPageTexts);

/**
 * The default is a certificate that is ready to download. Each case overrides only the fields that
 * hold it back.
 */
const certificate = (more: object = {}) =>
  ({
    certificateUrl: "https://f.test/certificates/Ada%20L.pdf?sig=1",
    isCompleted: true,
    isElegible: true,
    certificateTests: [{}],
    ...more,
  }) as CourseCertificateDetails;

// The cases follow the order of precedence. The second one is neither completed nor eligible, and
// the missing completion wins. A missing URL matters only when everything else is fulfilled.
test.each([
  [{ certificateTests: [], isCompleted: false }, "No_tests_added"],
  [{ isCompleted: false, isElegible: false }, "Complete_all_the_tests"],
  [{ isElegible: false }, "Pass_all_the_tests"],
  [{ certificateUrl: "" }, "Certificate"],
  [{}, "EXCELLENCE_CERTIFICATE"],
])("a certificate with %j has the heading %s", (state, heading) => {
  expect(messageOf(certificate(state))[0]).toBe(heading);
});

// Marks can be numbers or texts, and "44.5" is compared by its value. 0 is a failed attempt,
// whereas null and an empty text mean that there was none. Reaching exactly the required 45 is a
// pass.
test.each([
  [45, "Pass"],
  ["44.5", "Fail"],
  [0, "Fail"],
  [null, "Not attempted"],
  ["", "Not attempted"],
])("%j marks, with 45 required: %s", (my_marks, result) => {
  const data = { quiz_id: 1, quiz_title: "Naming", my_marks, pass_marks: 45 };
  render(<CertificateTests data={data} index={8} goToTest={jest.fn()} />);
  // The index counts from 0, so 8 is shown as 09. `getByText` throws if nothing matches, so these
  // lines are checks although they have no `expect`.
  screen.getByText("09");
  screen.getByText(result);
});

test("a certificate is downloaded once, shows the progress, and opens after that", async () => {
  // A rejection stands for a file that isn't stored yet, and the card then offers the download.
  jest.mocked(isAttachmentDownloaded).mockRejectedValue(new Error("file is not downloaded"));
  jest.mocked(downloadAttachments).mockResolvedValue(1);
  render(<CertificateCard certificateData={certificate()} courseId={7} userSelectedDownloadDir={null} />);
  const press = (label: string | RegExp) => fireEvent.press(screen.getByRole("button", { name: label }));
  // The button says "Loading..." until the check for a stored file is done. The async `act` lets
  // that promise settle before the next press.
  await act(async () => press("Loading..."));
  // The file name is the last part of the URL's path, decoded and without the query:
  // `Ada%20L.pdf?sig=1` becomes `Ada L.pdf`.
  expect(isAttachmentDownloaded).toHaveBeenCalledWith(4, "Ada L.pdf", 7);
  await act(async () => press("Download"));
  // A press while the download is queued must not start another one, as the count below shows.
  await act(async () => press("download is in queue"));
  expect(downloadAttachments).toHaveBeenCalledTimes(1);

  // The component passes its callbacks by position. Taking them from the recorded call lets the
  // test play the part of the download.
  const [, , , , onProgress, onSuccess, onFailure] = jest.mocked(downloadAttachments).mock.calls[0];
  // The share is rounded down: 0.419 gives 41%, not 42%.
  act(() => onProgress?.(0.419));
  screen.getByText("Downloading... 41%");
  act(() => onFailure?.());
  // After a failure, the same button starts the download again, so the count goes up to two.
  await act(async () => press("Download for the lesson has failed"));
  expect(downloadAttachments).toHaveBeenCalledTimes(2);
  act(() => onSuccess?.("/files/Ada L.pdf"));
  press("View certificate");
  expect(openDocuments).toHaveBeenCalledWith("/files/Ada L.pdf");
});

test("a double tap starts the download of an attachment, and a later tap cancels it", async () => {
  // The clock is held still, so the first two taps happen at the same moment and count as a double
  // tap.
  const now = jest.spyOn(Date, "now").mockReturnValue(1e12);
  // Here the check succeeds with null instead of failing. The row has to treat that as not stored
  // too.
  jest.mocked(isAttachmentDownloaded).mockResolvedValue(null);
  // The resolved number identifies the download, and cancelling has to pass on exactly this one.
  jest.mocked(downloadAttachments).mockResolvedValue(4);
  const row = { attachment: { src: "Moss.pdf" }, contentSignedUrl: "https://f.test/*", lessonId: 7 };
  render(<AttachmentDownloadRow {...row} userSelectedDownloadDir={null} />);
  // Two buttons of the row carry the file name as their label. The second one is the icon.
  const tapIcon = () =>
    act(async () => fireEvent.press(screen.getAllByRole("button", { name: "Moss.pdf" })[1]));
  // Lets the check for a stored file finish before the first tap.
  await act(async () => undefined);
  await tapIcon();
  await tapIcon();
  expect(cancelDownloads).not.toHaveBeenCalled();
  // One second later, a tap no longer belongs to the double tap, so it cancels the download.
  now.mockReturnValue(1e12 + 1000);
  await tapIcon();
  expect(cancelDownloads).toHaveBeenCalledWith(4);
  now.mockRestore();
});

test("without a signed URL, only stored files are shown, and they open", async () => {
  // The name has to arrive unchanged. Its bare percent sign isn't valid URL encoding, so decoding
  // it would throw an error.
  jest.mocked(isAttachmentDownloaded).mockImplementation(async (_, name) => {
    if (name !== "50% Moss.pdf") throw new Error("file is not downloaded");
    return "/files/50% Moss.pdf";
  });
  const row = { contentSignedUrl: "", lessonId: 7, userSelectedDownloadDir: null };
  const rowOf = (src: string) => <AttachmentDownloadRow key={src} {...row} attachment={{ src }} />;
  render(<View>{["Fern.pdf", "50% Moss.pdf"].map(rowOf)}</View>);
  // The row appears only after the check has finished, so the test waits for it with `findByText`.
  fireEvent.press(await screen.findByText("50% Moss.pdf"));
  expect(openDocuments).toHaveBeenCalledWith("/files/50% Moss.pdf");
  // Checked last, because before the stored file appears, the missing text could just mean that no
  // check had finished.
  expect(screen.queryByText("Fern.pdf")).toBeNull();
});

test.each([
  ["http://moss.test/a", "http://moss.test/a"],
  ["moss.test/?from=https://fern.test", "https://moss.test/?from=https://fern.test"],
])("the attached link %s opens %s", (url, address) => {
  const open = jest.spyOn(links, "open").mockResolvedValue();
  const row = { contentSignedUrl: "", lessonId: 7, userSelectedDownloadDir: null };
  render(<AttachmentDownloadRow {...row} attachment={{ src_type: 51, url }} />);
  fireEvent.press(screen.getByText(url));
  expect(open).toHaveBeenCalledWith(address);
});

/**
 * The star marks the place of the file name. The two forms differ in their path, and the second
 * one needs a content path to give an address.
 */
const plain = "https://f.test/7/512/*?sig=a";
const shared = "https://f.test/v6/schools/7/lessons/*?sig=a";
// The name is encoded as a single path segment. `#` and `?` therefore don't end the path, and the
// slashes in `../../secret` don't lead to another folder. In the shared form, `9/moss` replaces
// the path after `schools/`, and the signature is dropped. Without a usable address, the result is
// null.
test.each([
  [plain, null, "Week #1?.pdf", "https://f.test/7/512/Week%20%231%3F.pdf?sig=a"],
  [plain, null, "../../secret", "https://f.test/7/512/..%2F..%2Fsecret?sig=a"],
  [shared, "9/moss", "Notes.pdf", "https://f.test/v6/schools/9/moss/resources/Notes.pdf"],
  [shared, null, "Notes.pdf", null],
  ["", null, "Notes.pdf", null],
])(
  "with the signed URL %s and the path %s, the file %s has the URL %s",
  (link, contentPath, name, address) => {
    expect(addressOf(link, contentPath, name)).toBe(address);
  },
);

const lesson = (id: number, isTrialLesson = false) =>
  ({ id, lessonTitle: `Lesson ${id}`, attachmentUrls: [{}], isTrialLesson }) as unknown as Lesson;
/**
 * `attachmentCount` is separate from the lessons and decides whether the section is listed.
 */
const section = (id: number, attachmentCount: number, lessonIds: number[]) =>
  ({ id, sectionTitle: `Section ${id}`, attachmentCount, lessonIds }) as unknown as Section;

test("only sections with attachments are shown and numbered, and lessons without access don't open", () => {
  const alert = jest.spyOn(alerts, "alert").mockImplementation();
  const onHandleLessonList = jest.fn();
  const lessonDetails = { 11: lesson(11, true), 12: lesson(12), 31: lesson(31) };
  // Section 2 has no attachments. Section 3 therefore moves up and carries the number 02.
  const sectionDetails = { 1: section(1, 2, [11, 12]), 2: section(2, 0, []), 3: section(3, 1, [31]) };
  // The learner is enrolled but hasn't purchased the course. That isn't enough to open lesson 12,
  // while lesson 11 opens as a trial lesson.
  const data = {
    courseId: 5,
    courseAttachmentAccessData: { isCoursePurchased: false, isCourseEnrolled: true },
    courseSections: { sectionIds: [1, 2, 3], sectionDetails },
    courseDetails: { lessons: { lessonDetails } } as never,
  };
  render(<CourseAttachment data={data} callbacks={{ goBack: jest.fn(), onHandleLessonList }} />);
  expect(screen.queryByText("Section 2")).toBeNull();
  screen.getByText("02");
  // Sections start closed, so a lesson is found only after its section has been pressed.
  expect(screen.queryByText("Lesson 11")).toBeNull();
  fireEvent.press(screen.getByText("Section 1"));
  fireEvent.press(screen.getByText("Lesson 11"));
  expect(onHandleLessonList).toHaveBeenCalledWith(5, 11);
  fireEvent.press(screen.getByText("Lesson 12"));
  // The count is still one from lesson 11. Lesson 12 leads to the alert instead, whose first
  // argument is its title.
  expect(onHandleLessonList).toHaveBeenCalledTimes(1);
  expect(alert.mock.calls[0][0]).toBe("Buy the course");
});

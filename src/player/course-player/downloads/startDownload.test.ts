/*
 * Tests startDownload with a fake store, an in-memory file system and a spy in place of the
 * platform's alerts. Each test opens a store in which lesson 8 is outdated, starts a download, and
 * then checks what was deleted, queued or shown to the learner. The course, the download data and
 * the folder are shared constants, and a test changes the store by overriding single selectors.
 */
import { downloadState, EnrollmentState } from "@/core/enums";
import type { AppStore } from "@/core/store";
import { fileType, makeSlides, type Slide } from "@/courses";
import { loadPageTexts } from "@/i18n";
import { alerts } from "@/platform/alerts";
import type { createMemoryFiles } from "@/platform/files/testing/memoryFiles";
import { startDownload } from "./startDownload";

// Jest moves this call above the imports, so the factory has to load the memory files itself
// instead of using an imported function.
jest.mock("@/platform/files", () =>
  jest.requireActual("@/platform/files/testing/memoryFiles").createMemoryFiles(),
);
/**
 * The same mocked module that startDownload works with, so a spy on `files` affects the code under
 * test.
 */
const { files }: ReturnType<typeof createMemoryFiles> = jest.requireMock("@/platform/files");
const alert = jest.spyOn(alerts, "alert").mockImplementation();
beforeAll(async () => {
  jest.spyOn(console, "info").mockImplementation();
  jest.spyOn(console, "warn").mockImplementation();
  // The tests compare alert titles with real texts, which must be loaded first.
  await loadPageTexts();
});
// Clears the recorded calls but keeps the empty implementation, so each test sees just its own
// alerts.
beforeEach(() => alert.mockClear());

const slide = { fileName: "notes.pdf", fileType: fileType.ENCRYPTED_PDF as Slide["fileType"], fileId: 4 };
const lesson = {
  id: 8,
  sectionId: 5,
  lessonVersion: 3,
  hasDownloadableSlides: true,
  slides: makeSlides([slide]),
};
/**
 * Both lessons have version 3 in the course. Lesson 7 is stored in version 3 and is current,
 * lesson 8 in version 2 and is outdated.
 */
const course = {
  sections: { sectionIds: [5], sectionDetails: { 5: { lessonIds: [7, 8] } } },
  lessons: { lessonDetails: { 7: { ...lesson, id: 7 }, 8: lesson } },
};
const stored = (version: number) => ({ version, downloadState: downloadState.SUCCESS, slides: {} });
/** Lesson 8 has been changed since it was downloaded. */
const downloads = {
  downloadQueue: [{ courseId: 2000000009, sectionId: 5 }],
  courses: { 2000000009: { sections: { 5: { lessons: { 7: stored(3), 8: stored(2) } } } } },
};

function openStore(more: object = {}) {
  const doQueueDownload = jest.fn();
  const doDeleteDownload = jest.fn(async () => expect(doQueueDownload).not.toHaveBeenCalled());
  const store = {
    selectIsOnline: () => true,
    selectIsFileScanCompleted: () => true,
    // Enrolled but not purchased, so the downloads count as trial downloads.
    selectUserEnrollmentState: () => EnrollmentState.ENROLLED,
    selectCurrentCourseDetails: () => course,
    selectCurrentCourseId: () => 9,
    selectCurrentCourseDownloadSignedUrl: () => "https://c.test/v5/trial/7/9/ldrm/*?sig=1",
    selectDownloadQuality: () => "bestQuality",
    // Already contains a queue entry for section 5, because the mocked doQueueDownload adds none
    // and download() looks for a download in progress afterwards.
    selectDownloadData: () => downloads,
    selectIsCourseFree: () => false,
    selectIsCourseExpired: () => false,
    selectSharedUserId: () => 101,
    doQueueDownload,
    doDeleteDownload,
    ...more,
  };
  return { store: store as unknown as AppStore, doQueueDownload, doDeleteDownload };
}

const place = "/phone/courseDownloads";

test("queues a lesson as a trial download if the learner hasn't bought the course", async () => {
  const { store, doQueueDownload } = openStore();
  await startDownload(store, { sectionId: 5, lessonId: 8, storageDir: place });
  // The trial copy of course 9 has the id 2000000009 in the request and in the download data,
  // whereas doDeleteDownload receives 9 and a trial flag.
  const request = expect.objectContaining({ courseId: 2000000009 });
  // After the request come the trial flag, whether the course is free, and the shared user id.
  expect(doQueueDownload.mock.calls).toEqual([[request, true, false, 101]]);
  expect(alert).not.toHaveBeenCalled();
});

test("deletes only the changed lessons of a section before it is downloaded", async () => {
  const { store, doQueueDownload, doDeleteDownload } = openStore();
  // Lesson id 0 requests the whole section, so lessons 7 and 8 are both compared with their stored
  // versions.
  await startDownload(store, { sectionId: 5, lessonId: 0, storageDir: place });
  expect(doDeleteDownload.mock.calls).toEqual([[{ courseId: 9, sectionId: 5, lessonId: 8, isTrial: true }]]);
  expect(doQueueDownload).toHaveBeenCalledTimes(1);
});

// Each row gives changed selectors, the folder, the expected title and the expected buttons. A
// space makes the path invalid, which settings can't help, so there is just an OK button. The full
// folder has a valid path and fails at writing, which leads to the settings. An empty list means
// that the alert was called without buttons.
test.each([
  ["while the device is offline", { selectIsOnline: () => false }, place, "Network Offline", ["OK"]],
  ["from an expired course", { selectIsCourseExpired: () => true }, place, "Downloads", []],
  ["into a folder with a space", {}, "/card/my films", /^Please allow/, ["OK"]],
  ["into a folder that is full", {}, "/card/full", /^Please allow/, ["Settings", "Cancel"]],
  ["without signed URLs", { selectCurrentCourseDownloadSignedUrl: () => null }, place, "Downloads", []],
])("refuses a download %s, shows why and deletes nothing", async (_, more, storageDir, title, buttons) => {
  // Lets writing fail as on a full disk for one folder, and succeed without storing anything
  // elsewhere.
  jest.spyOn(files, "write").mockImplementation(async (path) => {
    if (path.startsWith("/card/full")) throw new Error("ENOSPC");
  });
  const { store, doQueueDownload, doDeleteDownload } = openStore(more);
  await startDownload(store, { sectionId: 5, lessonId: 8, storageDir });
  expect(doDeleteDownload).not.toHaveBeenCalled();
  expect(doQueueDownload).not.toHaveBeenCalled();
  // Looks at the first alert. The default stands in for the button list that some alerts don't
  // pass.
  const [[said, text, offered = []]] = alert.mock.calls;
  expect(said).toMatch(title);
  expect([text, offered.map((button) => button.text)]).toEqual([expect.stringMatching(/\w/), buttons]);
});

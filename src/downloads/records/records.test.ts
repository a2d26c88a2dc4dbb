/*
 * Tests the download records together with the queue, from a request through the reported results
 * to the summary that a lesson shows. The helpers build requests for course 9, report a result for
 * the file at the head of the queue, and reduce the outcome to short values that are easy to
 * compare. Each test creates its own state.
 */
import { downloadState } from "@/core/enums";
import { type DownloadRequest, downloadStatus, fileType, getVirtualCourseId } from "@/courses";
import type { DownloadData } from "../models";
import { scannedFileList } from "../storage/scannedFiles";
import { getDownloadedFileList, getQueuedFileId } from "./lookups";
import { makeDownloadData } from "./makeRecords";
import { clearInvalidDownloadRequestsFromQueue, removeAllMatchesFromQueue } from "./queue";
import { addNewDownloads } from "./queueing";
import { cleanupHangedDownloads, removeFromDownloads, removeNonSuccessDownloads } from "./removal";
import { handleDownloadProgress, handleDownloadResult, handleDownloadStart, startDownload } from "./reports";
import { getLessonDownloadData, isAnyDownloadAttempted, isAnyDownloadInProgress } from "./summaries";

// Jest moves this call above the imports, so the factory has to load the in-memory files itself
// with `requireActual`.
jest.mock("@/platform/files", () =>
  jest.requireActual("@/platform/files/testing/memoryFiles").createMemoryFiles(),
);
beforeAll(() => {
  // The record helpers log through `console.log`, which would clutter the test output.
  jest.spyOn(console, "log").mockImplementation();
});

const { SUCCESS, FAILED } = downloadStatus;
const { ENCRYPTED_VIDEO, ENCRYPTED_PDF, ENCRYPTED_IMAGE, THUMBNAIL } = fileType;
/**
 * Key of the purchased files of course 9. The trial files of the same course are stored under
 * another key.
 */
const COURSE = getVirtualCourseId(9, false);

type File = [name: string, kind: number];
const film: File = ["film.mp4", ENCRYPTED_VIDEO];
const sheet: File = ["sheet.pdf", ENCRYPTED_PDF];

/**
 * The default version 3 is also the default of `look`, so a lesson is outdated only where a test
 * passes another version.
 */
const lessonOf = (lessonId: number, files: File[], lessonVersion = 3) => ({
  lessonId,
  lessonVersion,
  slides: files.map(([fileName, kind]) => ({
    fileName,
    fileType: kind,
    onlineUrl: `https://c.test/${fileName}`,
    downloadPath: `/d/${lessonId}/${fileName}`,
    totalBytes: 0,
  })),
});

function queue(data: DownloadData, sections: DownloadRequest["sections"], isTrial = false) {
  const courseId = getVirtualCourseId(9, isTrial);
  addNewDownloads(data.downloadQueue, data.courses, courseId, sections, isTrial, false, 101);
}

/**
 * Creates the records of a section after the given lessons were queued and their files were downloaded with the given
 * results.
 */
function download(lessons: [lessonId: number, files: [...File, result?: number][]][]) {
  const data = makeDownloadData();
  // `lessonOf` reads only the name and the kind of each file, so the extra result in the tuple
  // does no harm.
  for (const [lessonId, files] of lessons)
    queue(data, [{ sectionId: 5, lessons: [lessonOf(lessonId, files as unknown as File[])] }]);
  // Results are reported only after all lessons are queued, in the same order as the queue.
  for (const [, files] of lessons)
    for (const [, , result] of files) {
      // The first file without a result ends the run, so this file and all later ones stay queued.
      if (!result) return data;
      // The head is read anew each time, because every reported result takes one entry off the
      // queue.
      const id = getQueuedFileId(data.downloadQueue[0]);
      handleDownloadResult(id, data.downloadQueue, data.courses, result);
    }
  return data;
}

/**
 * Returns the state and the progress, rounded to three decimals so that weighted fractions can be
 * compared exactly.
 */
const look = (data: DownloadData, lessonId: number, version = 3, isTrial = false) => {
  const summary = getLessonDownloadData(data, 9, 5, lessonId, version, isTrial);
  return [summary.downloadState, Math.round(summary.downloadPercentage * 1000) / 1000];
};
const queued = ({ downloadQueue }: DownloadData) =>
  downloadQueue.map(({ lessonId, fileName }) => `${lessonId} ${fileName}`);

test("lessons are queued in their order, and a repeated request adds only the failed files", () => {
  const data = makeDownloadData();
  const request = [
    { sectionId: 5, lessons: [lessonOf(1, [film, sheet]), lessonOf(2, [sheet])] },
    { sectionId: 6, lessons: [lessonOf(3, [sheet])] },
  ];
  queue(data, request);
  expect(queued(data)).toEqual(["1 film.mp4", "1 sheet.pdf", "2 sheet.pdf", "3 sheet.pdf"]);
  const end = (result: number) =>
    handleDownloadResult(getQueuedFileId(data.downloadQueue[0]), data.downloadQueue, data.courses, result);
  // The film of lesson 1 fails and its sheet succeeds, which leaves the sheets of lessons 2 and 3
  // in the queue.
  end(FAILED);
  end(SUCCESS);
  queue(data, request);
  // The stored sheet and the two queued ones are skipped. Only the failed film is added again, at
  // the end of the queue.
  expect(queued(data)).toEqual(["2 sheet.pdf", "3 sheet.pdf", "1 film.mp4"]);
  expect(isAnyDownloadInProgress(data, 9, 6, false)).toBe(true);
  // Section 0 stands for the whole course. The trial files have had no request, so nothing was
  // attempted there.
  expect([isAnyDownloadAttempted(data, 9, 0, false), isAnyDownloadAttempted(data, 9, 0, true)]).toEqual([
    true,
    false,
  ]);
});

test("a failed file that was removed from the lesson doesn't keep the lesson incomplete", () => {
  const data = download([
    [
      1,
      [
        [...film, SUCCESS],
        ["old.pdf", ENCRYPTED_PDF, FAILED],
      ],
    ],
  ]);
  // The progress is 1 although a file failed, because no file is left to wait for.
  expect(look(data, 1)).toEqual([downloadState.PARTIALLY_SUCCESS, 1]);
  // The film is already stored, so nothing is queued. The request still removes the failed record
  // of `old.pdf`, and the state is worked out again from the film alone.
  queue(data, [{ sectionId: 5, lessons: [lessonOf(1, [film])] }]);
  expect(look(data, 1)).toEqual([downloadState.SUCCESS, 1]);
});

test("only the first file in the queue makes progress, which is weighted by the kind of file", () => {
  const data = download([[1, [sheet, film]]]);
  const { courses, downloadQueue } = data;
  const [first, second] = downloadQueue.map(getQueuedFileId);
  startDownload(downloadQueue, courses, first);
  // The second file isn't at the head yet, so its report of 0.9 is ignored.
  handleDownloadProgress(second, downloadQueue, courses, 0.9);
  expect(look(data, 1)).toEqual([downloadState.QUEUED, 0]);
  // This result takes the sheet off the queue and makes the film the head, so that its reports
  // count from now on.
  handleDownloadResult(first, downloadQueue, courses, SUCCESS);
  handleDownloadStart(second, downloadQueue, courses, 4000, false);
  handleDownloadProgress(second, downloadQueue, courses, 0.5);
  // With equal weights the progress would be 0.75. The expected value fits a film that counts ten
  // times as much as a sheet: (1 + 10 × 0.5) / 11 = 0.545.
  expect(look(data, 1)).toEqual([downloadState.INPROGRESS, 0.545]);
  // The given target path replaces the path from the request, while the sheet, reported without
  // one, keeps its own.
  handleDownloadResult(second, downloadQueue, courses, SUCCESS, "/d/1/film");
  expect(getDownloadedFileList(courses, COURSE, 5)).toEqual(["/d/1/sheet.pdf", "/d/1/film"]);
});

test("a file is in the list of scanned files as soon as its download has ended", () => {
  const data = makeDownloadData();
  const lesson = lessonOf(1, [sheet]);
  // The key expected below contains the numbers 9_1_2 of this path, so the two have to be changed
  // together.
  lesson.slides[0].downloadPath = "/d/PTAVO_9_1_2_lenc.pdf";
  queue(data, [{ sectionId: 5, lessons: [lesson] }]);
  handleDownloadResult(getQueuedFileId(data.downloadQueue[0]), data.downloadQueue, data.courses, SUCCESS);
  expect(scannedFileList.fileListByFileId).toHaveProperty("PAID_9_1_2");
});

test("a result for a file without a record still removes the file from the queue", () => {
  const data = download([
    [1, [film]],
    [2, [sheet]],
  ]);
  const id = getQueuedFileId(data.downloadQueue[0]);
  // Deletes the record while its entry is still at the head of the queue, as if a lesson were
  // deleted during its download.
  removeFromDownloads(data.courses, COURSE, 5, 1);
  handleDownloadResult(id, data.downloadQueue, data.courses, SUCCESS);
  expect(queued(data)).toEqual(["2 sheet.pdf"]);
  removeFromDownloads(data.courses, COURSE, 5);
  // The remaining entry of lesson 2 has lost its record too, so the cleanup empties the queue.
  clearInvalidDownloadRequestsFromQueue(data.downloadQueue, data.courses);
  expect(queued(data)).toEqual([]);
});

test.each([
  [
    "a stored picture and a failed film",
    [
      [ENCRYPTED_IMAGE, SUCCESS],
      [ENCRYPTED_VIDEO, FAILED],
    ],
    "PARTIALLY_SUCCESS",
  ],
  [
    "a film without its preview",
    [
      [ENCRYPTED_VIDEO, SUCCESS],
      [THUMBNAIL, FAILED],
    ],
    "SUCCESS",
  ],
  [
    "a preview without its film",
    [
      [ENCRYPTED_VIDEO, FAILED],
      [THUMBNAIL, SUCCESS],
    ],
    "PARTIALLY_SUCCESS",
  ],
  [
    "nothing",
    [
      [ENCRYPTED_VIDEO, FAILED],
      [THUMBNAIL, FAILED],
    ],
    "FAILED",
  ],
] as const)("the state of a lesson with %s", (_name, results, state) => {
  // The kind also serves as the file name, which is unique within each row. Two files with the
  // same name would share one record.
  const files = results.map(([kind, result]): [...File, number] => [`${kind}.x`, kind, result]);
  // The progress is 1 in every row, since failed files have ended too. Only the state tells the
  // rows apart.
  expect(look(download([[1, files]]), 1)).toEqual([downloadState[state], 1]);
});

test("cancelling keeps the downloaded files, removes lessons without files, and doesn't change the trial copy", () => {
  const data = download([
    [1, [[...sheet, SUCCESS], film]],
    [2, [film]],
  ]);
  // Queues the same film as a trial file, whose records and queue entry must survive the
  // cancelling below.
  queue(data, [{ sectionId: 5, lessons: [lessonOf(1, [film])] }], true);
  removeNonSuccessDownloads(data.courses, COURSE, 5);
  removeAllMatchesFromQueue(data, COURSE, 5);
  // Lesson 1 keeps its stored sheet next to a film that is now marked as failed. Lesson 2 had no
  // complete file, so its record is gone and its state is INVALID.
  expect(look(data, 1)[0]).toBe(downloadState.PARTIALLY_SUCCESS);
  expect(look(data, 2)[0]).toBe(downloadState.INVALID);
  expect(look(data, 1, 3, true)[0]).toBe(downloadState.QUEUED);
  expect(queued(data)).toEqual(["1 film.mp4"]);
  removeFromDownloads(data.courses, COURSE, 5, 1);
  // Deleting lesson 1 leaves an empty section behind. The second cancelling removes that section,
  // but keeps the course record.
  removeNonSuccessDownloads(data.courses, COURSE);
  expect(data.courses[COURSE]).toEqual({ sections: {} });
});

test("a download that was interrupted by the end of the app has failed and can be requested again", () => {
  const data = download([[1, [[...sheet, SUCCESS], film]]]);
  cleanupHangedDownloads(data);
  // `cleanupHangedDownloads` changes only the records, so the queue is emptied separately, as the
  // reducer does.
  data.downloadQueue = [];
  // The lesson was still pending, so it is marked as failed with progress 0 although its sheet is
  // stored.
  expect(look(data, 1)).toEqual([downloadState.FAILED, 0]);
  queue(data, [{ sectionId: 5, lessons: [lessonOf(1, [sheet, film])] }]);
  // The stored sheet isn't requested again. The film is, because its record was marked as failed.
  expect(queued(data)).toEqual(["1 film.mp4"]);
});

test("a downloaded lesson of another version is outdated, and a failed one has failed", () => {
  const data = download([
    [1, [[...film, SUCCESS]]],
    [2, [[...film, FAILED]]],
  ]);
  // The records have version 3. Asking for version 4 makes the stored lesson outdated, while 0
  // skips the comparison. The failed lesson stays FAILED, since there is no complete download that
  // could be outdated.
  expect([look(data, 1, 4)[0], look(data, 1, 0)[0], look(data, 2, 4)[0]]).toEqual([
    downloadState.OUTDATED_VERSION,
    downloadState.SUCCESS,
    downloadState.FAILED,
  ]);
});

/*
 * Tests how lessons are exchanged with the desktop app: the order and arguments of the download
 * calls, the silence outside the desktop shells, and the conversion of stored files. The host is
 * faked with the globals `isWinApp` and `sample`. They are removed after each test, so that no
 * test runs in the shell of another.
 */
import type { DownloadRequest } from "@/courses";
import { getProductDownloadStats } from "./host";
import { buildDownloadedDataForPlayer, type DownloadContext, downloadLessonInDesktopApp } from "./lessons";

const shell = globalThis as { isWinApp?: boolean; sample?: object };
afterEach(() => {
  delete shell.isWinApp;
  delete shell.sample;
});

const lesson = (lessonId: number) => ({
  lessonId,
  lessonVersion: 2,
  slides: ["a.mp4", "b.pdf", "c.png"].map((fileName) => ({ fileName, fileType: 2, onlineUrl: fileName })),
});
const request = {
  courseId: 5,
  sections: [
    { sectionId: 1, lessons: [lesson(11)] },
    { sectionId: 2, lessons: [lesson(21)] },
  ],
} as unknown as DownloadRequest;
/**
 * The expiry lies 10 days and 23 hours after the epoch. Rounded down to whole days, it is passed
 * on as 10.
 */
const context = {
  schoolId: 7,
  studentId: 101,
  currentBundleId: 0,
  currentProductType: 1,
  isTrialUser: false,
  studentCourseExpiryDate: "1970-01-11T23:00:00Z",
} as DownloadContext;

test("downloads all files one after the other, and continues after a failed one", async () => {
  const calls: unknown[][] = [];
  let running = 0;
  const downloadFile = async (...values: unknown[]) => {
    calls.push(values);
    // Would be 2 if a download started before the previous one had ended.
    expect(++running).toBe(1);
    // Suspends the call while `running` is raised. Without this pause, each call would finish at
    // once and an overlap would go unnoticed.
    await Promise.resolve();
    running--;
    // The second file, `b.pdf` of lesson 11, fails. `askHost` catches and logs the error, hence
    // one log entry and still six calls.
    if (calls.length === 2) throw new Error("disk");
  };
  Object.assign(shell, { isWinApp: true, sample: { downloadFile } });
  const log = jest.spyOn(console, "error").mockImplementation();
  await downloadLessonInDesktopApp(request, context);
  // Positions 5 and 12 of the arguments hold the lesson's id and the file name.
  expect(calls.map((call) => `${call[5]} ${call[12]}`)).toEqual([
    "11 a.mp4",
    "11 b.pdf",
    "11 c.png",
    "21 a.mp4",
    "21 b.pdf",
    "21 c.png",
  ]);
  // The last four arguments: the file's id, the lesson version, the trial flag and the last day of
  // access.
  expect(calls[0].slice(13)).toEqual(["5_1_11_a_mp4", 2, false, 10]);
  expect(log).toHaveBeenCalledTimes(1);
});

test("doesn't call the host outside the desktop shells", async () => {
  const getProductDownloadStatsOfHost = jest.fn();
  // The function exists but `isWinApp` isn't set, so only the check for the shell can prevent the
  // call.
  shell.sample = { getProductDownloadStats: getProductDownloadStatsOfHost };
  await expect(getProductDownloadStats()).resolves.toBeUndefined();
  expect(getProductDownloadStatsOfHost).not.toHaveBeenCalled();
});

test("converts the files of a stored lesson to download records", () => {
  const file = {
    uniq_file_id: "f1",
    download_path: "C:/a",
    download_status: 3,
    file_name: "a",
    file_type: 2,
  };
  const inView = {
    currentCourseId: 5,
    currentCourseSectionId: 1,
    currentLessonId: 11,
    currentLessonDetails: { lessonVersion: 4 },
  };
  const stored = buildDownloadedDataForPlayer([file], inView).courses[5].sections[1].lessons[11];
  // The state and percentage of the lesson are constants of the conversion, not derived from the
  // status of the file.
  expect(stored).toMatchObject({ version: 4, downloadState: 3, downloadPercentage: 100 });
  expect(stored.slides.f1).toMatchObject({ downloadPath: "C:/a", uniqFileId: "f1" });
});

/*
 * Runs the downloads bundle in a composed store, with fakes for the files, the transfers and the
 * signing request. openApp builds a store on top of the stored data, which lasts until beforeEach
 * clears it. A test then queues lessons, plays the platform's part by calling the handlers of the
 * held transfers, and compares the resulting states. The work is asynchronous, so settle has to
 * run before most results can be read. The fakes and the variable isOnline are shared between
 * tests.
 */
import { cacheVersions, notifications } from "@/core/constants";
import { signedIn } from "@/core/constants/testing/told";
import { CourseType, downloadError, downloadState } from "@/core/enums";
import { executeCall } from "@/core/http";
import { persistBundle } from "@/core/persist";
import { persist, storage } from "@/core/storage";
import { type Action, appTimeBundle, type Bundle, composeStore } from "@/core/store";
import { type Course, fileType, getAllFilesToDownload, makeSlides, type Slide } from "@/courses";
import type { TransferHandlers } from "@/platform/downloads";
import type { createHeldTransfers } from "@/platform/downloads/testing/heldTransfers";
import type { createMemoryFiles } from "@/platform/files/testing/memoryFiles";
import type { DownloadTarget } from "../models";
import { getLessonDownloadData } from "../records/summaries";
import { cancelCurrentDownload } from "../transfer/current";
import { stopTransfer } from "../transfer/stopTransfer";
import { downloaderBundle } from "./downloaderBundle";

// Jest lifts these mock calls above the imports, so a factory has to load its fake with
// requireActual instead of using an imported name.
jest.mock("@/platform/files", () =>
  jest.requireActual("@/platform/files/testing/memoryFiles").createMemoryFiles(),
);
/**
 * The map stored holds the content of the fake device by path, so tests can plant files and look
 * for leftovers.
 */
const { stored, files }: ReturnType<typeof createMemoryFiles> = jest.requireMock("@/platform/files");
// The rest of the module stays real, and only the request that signs URLs is replaced.
jest.mock("@/core/http", () => ({ ...jest.requireActual("@/core/http"), executeCall: jest.fn() }));
const sign = jest.mocked(executeCall);

jest.mock("@/platform/downloads", () =>
  jest.requireActual("@/platform/downloads/testing/heldTransfers").createHeldTransfers(),
);
/**
 * The array held keeps transfers after they have ended, so its length tells how many were ever
 * started since the last reset.
 */
const { held, current }: ReturnType<typeof createHeldTransfers> = jest.requireMock("@/platform/downloads");

declare global {
  interface StoreMessages {
    "test/courses": { courses: Record<number, Course> };
  }
}

const { ENCRYPTED_VIDEO, ENCRYPTED_PDF, UNENCRYPTED_IMAGE } = fileType;
const { QUEUED, INPROGRESS, SUCCESS, PARTIALLY_SUCCESS, OUTDATED_VERSION, INVALID } = downloadState;
const COURSE = 9;
const [FILM, SHEETS, NOTES] = [81, 82, 83];
const SIGNED = "https://c.test/v6/paid/*?sig=1";
/** Waits for 15 turns of the event loop. On a busy machine, a single long delay may end too early. */
const settle = async () => {
  for (let turn = 0; turn < 15; turn++) await new Promise((resolve) => setTimeout(resolve, 2));
};

/**
 * The paths contain the file id, so a signing request can be traced to its slide: file 2 has the
 * content path 7/2/x.
 */
const slide = (fileName: string, kind: number, fileId: number): Partial<Slide> => ({
  fileName,
  fileType: kind as Slide["fileType"],
  fileId,
  contentPath: `7/${fileId}/x`,
  contentPathExtn: "open/locked",
  contentId: `c${fileId}/i${fileId}`,
});
/**
 * Version 3 is also the version that summaryOf asks for. The test of changed lessons relies on
 * raising it to 4.
 */
const lesson = (id: number, slides: Partial<Slide>[]) => ({
  id,
  sectionId: 5,
  lessonVersion: 3,
  hasDownloadableSlides: true,
  slides: makeSlides(slides),
});
const sheets = [slide("one.pdf", ENCRYPTED_PDF, 2), slide("two.pdf", ENCRYPTED_PDF, 3)];
const lessons = {
  [FILM]: lesson(FILM, [slide("film.mp4", ENCRYPTED_VIDEO, 1), slide("moss.png", UNENCRYPTED_IMAGE, 6)]),
  [SHEETS]: lesson(SHEETS, sheets),
  [NOTES]: lesson(NOTES, [slide("notes.pdf", ENCRYPTED_PDF, 4)]),
};
/**
 * Grows with each call of fetched, so a later fetch carries a newer lastFetchTime than the one
 * before.
 */
let fetchedAt = 1;
/** The action that is dispatched when a course has been fetched. */
const fetched = (more: object = {}) => {
  const sections = { sectionIds: [5], sectionDetails: { 5: { lessonIds: [FILM, SHEETS, NOTES] } } };
  // The fields in more are spread last, so a test can replace whole fields such as lessons or
  // sections.
  const courseDetails = {
    courseType: CourseType.COURSE,
    lastFetchTime: fetchedAt++,
    sections,
    paidDownloadSignedUrl: SIGNED,
    lessons: { lessonDetails: lessons },
    ...more,
  };
  return {
    type: "test/courses" as const,
    courses: { [COURSE]: { courseDetails } as unknown as Course },
  };
};

/**
 * Read by the fake selectIsOnline at each call. A test that sets it to false has to set it back,
 * because openApp doesn't.
 */
let isOnline = true;
let restarts = 0;

/** Restarts the app. Its stored data is kept. */
async function openApp() {
  // The transfer modules aren't loaded again, so a transfer of the previous app would otherwise
  // live on in the new one.
  await stopTransfer();
  const surroundings = [
    {
      name: "authenticationData",
      // Starts with learner 101, becomes 0 on a sign-out, and takes the id of the action on a
      // sign-in.
      getReducer:
        () =>
        (id = 101, action: Action) => {
          if (action.type === notifications.USER_SIGNEDOUT) return 0;
          return action.type === notifications.USER_SIGNEDIN ? action.params.userId : id;
        },
      getLearner: (id: number) => id,
      selectSharedAuthToken: () => "t",
      selectSharedUserId: () => 101,
      selectIsOnline: () => isOnline,
    },
    {
      name: "courses",
      getReducer:
        () =>
        (state = { coursesDetails: {} }, action: Action) =>
          action.type === "test/courses" ? { coursesDetails: action.courses } : state,
      selectAllCoursesDetails: ({ courses }: StoreStates) => courses.coursesDetails,
    },
  ] as unknown as Bundle[];
  const start = ++restarts;
  // Only the newest store may react to changes, so that the store of an earlier test can't scan the shared files during
  // a later test.
  const mayReact = () => start === restarts;
  const store = composeStore([...surroundings, appTimeBundle, downloaderBundle, persistBundle], { mayReact });
  store.dispatch(fetched());
  // Gives the restore and the first scan time to finish before a test reads any state.
  await settle();
  const summaryOf = (id: number) =>
    getLessonDownloadData(store.selectDownloadData(), COURSE, 5, id, 3, false);
  return {
    store,
    stateOf: (id: number) => summaryOf(id).downloadState,
    summaryOf,
    // Without a lesson id, the whole course is requested. The courses can be passed in, so that a
    // test can queue a changed version of a lesson.
    queue: (lessonId?: number, storageDir = "/phone/courseDownloads", { courses } = fetched()) => {
      const request = getAllFilesToDownload(courses[COURSE].courseDetails, {
        courseId: COURSE,
        lessonId,
        signedUrl: SIGNED,
        storageDir,
        isTrial: false,
        quality: "bestQuality",
      });
      // There is no request if nothing has to be downloaded, and then the queue stays as it is.
      if (request) store.doQueueDownload(request, false, false, 101);
      return settle();
    },
  };
}

const target = (lessonId?: number): DownloadTarget => ({
  courseId: COURSE,
  sectionId: 5,
  lessonId,
  isTrial: false,
});

/** Ends the current transfer, with or without an error, and lets the next one begin. */
async function end(error?: Parameters<TransferHandlers["onError"]>[0]) {
  // The transfer is looked up once, because the current one may change as soon as a handler is
  // called.
  const transfer = current();
  // The file has to exist before onDone is called, since the downloader then moves it. Its text
  // has 7 characters, which matches the 7 given to the handlers.
  stored.set(transfer?.destination ?? "", "content");
  transfer?.onBegin(7);
  if (error === undefined) transfer?.onDone(7);
  else transfer?.onError(error);
  await settle();
}
async function endAll() {
  // Because end waits, the next transfer has become current before the condition is tested again.
  while (current()) await end();
}

beforeAll(() => {
  for (const way of ["info", "log", "warn", "error"] as const) jest.spyOn(console, way).mockImplementation();
});
beforeEach(() => {
  storage.clearAll();
  stored.clear();
  // The array is emptied in place, because the fake platform adds its transfers to this same
  // object.
  held.length = 0;
  // The reset also drops one-time answers that an earlier test has left unused.
  sign.mockReset().mockResolvedValue({ response: { signed_url: "https://c.test/*?new=1" } } as never);
});
afterEach(() => jest.restoreAllMocks);

test("the files of a lesson are downloaded in order, and are found again after a restart", async () => {
  const app = await openApp();
  await app.queue(FILM);
  // All four transfers exist by now, but the lesson counts as queued until the first one reports
  // progress.
  expect([app.stateOf(FILM), held.length]).toEqual([QUEUED, 4]);
  held[0].onProgress(0.5);
  expect(app.stateOf(FILM)).toBe(INPROGRESS);
  await endAll();
  // The four files are the manifest, separate video and audio files, and the thumbnail. The lesson's unencrypted image
  // isn't downloaded, because such images are always streamed.
  expect([app.stateOf(FILM), held.length]).toEqual([SUCCESS, 4]);

  const next = await openApp();
  expect(next.stateOf(FILM)).toBe(SUCCESS);
  // The count is still 4, so the restart has not downloaded anything again.
  expect(held).toHaveLength(4);
  // The files are also found if the stored download records are lost.
  storage.clearAll();
  expect((await openApp()).stateOf(FILM)).toBe(SUCCESS);
});

test("a download that was interrupted by the end of the app has failed, and a retry fetches only the missing files", async () => {
  const first = await openApp();
  await first.queue(SHEETS);
  await end();
  // The second file has begun but not ended when the app is reopened, so one of the two files is
  // complete.
  held[1].onProgress(0.5);
  const app = await openApp();
  expect(app.stateOf(SHEETS)).toBe(PARTIALLY_SUCCESS);
  await app.queue(SHEETS);
  await endAll();
  // Two transfers came from the first attempt and one from the retry, which makes 3. A retry of
  // both files would give 4.
  expect([app.stateOf(SHEETS), held.length]).toEqual([SUCCESS, 3]);
});

test("a failed file doesn't block the queue, and its error is kept until the app clears it", async () => {
  const app = await openApp();
  await app.queue(SHEETS);
  // The transfer itself succeeds here, and the failure comes from moving the finished file to its
  // place.
  jest.spyOn(files, "move").mockRejectedValueOnce(new Error("No space"));
  await end();
  expect(app.store.selectDownloaderError()).toBe(downloadError.STORAGE_FULL);
  app.store.doClearDownloaderError();
  // The second file now ends normally. With one file failed and one stored, the lesson is partly
  // downloaded, and the cleared error reads as INVALID.
  await end();
  expect([app.stateOf(SHEETS), app.store.selectDownloaderError()]).toEqual([
    PARTIALLY_SUCCESS,
    downloadError.INVALID,
  ]);
});

test("a download that fails because the phone is offline continues when the phone is online again", async () => {
  const app = await openApp();
  await app.queue(SHEETS);
  isOnline = false;
  await end(downloadError.NO_INTERNET);
  // Both files are still in the queue, so the failed one was neither removed nor marked as failed.
  expect([app.stateOf(SHEETS), app.store.selectDownloadData().downloadQueue.length]).toEqual([QUEUED, 2]);
  isOnline = true;
  // Changing the variable tells the store nothing, so an action has to pass through it before the
  // download can go on.
  app.store.dispatch({ type: "APP_IDLE" });
  await settle();
  await endAll();
  expect(app.stateOf(SHEETS)).toBe(SUCCESS);
});

test("queued files are still downloaded after the course was fetched again", async () => {
  const app = await openApp();
  await app.queue();
  app.store.dispatch(fetched());
  await settle();
  expect(app.summaryOf(SHEETS).downloadState).toBe(INPROGRESS);
  await endAll();
  expect([FILM, SHEETS, NOTES].map(app.stateOf)).toEqual([SUCCESS, SUCCESS, SUCCESS]);
  const paths = sign.mock.calls.map(([{ body }]) => (body as { content_path?: string }).content_path);
  // A set is compared, because a path may be signed more than once. The image with file id 6 is
  // missing, as it is never downloaded.
  expect(new Set(paths)).toEqual(new Set(["7/1/x", "7/2/x", "7/3/x", "7/4/x"]));
});

test("transfers of the next files start before their turn, and stop when their lesson is cancelled", async () => {
  const app = await openApp();
  await app.queue(NOTES);
  expect(held).toHaveLength(1);
  await app.queue(SHEETS);
  // The third part of a transfer's id is the lesson id, so this shows one transfer for NOTES and
  // two for SHEETS.
  expect(held.map(({ id }) => id.split("_")[2])).toEqual([NOTES, SHEETS, SHEETS].map(String));
  // All transfers ended while the app was suspended, but the last one failed.
  for (const { destination } of held) stored.set(destination, "content");
  held[1].onDone(7);
  held[2].onError(downloadError.NO_INTERNET);
  // The early results are held back: SHEETS stays queued until NOTES, which is first, has ended.
  expect(app.stateOf(SHEETS)).toBe(QUEUED);
  held[0].onDone(7);
  await settle();
  // The finished early transfer is used without another download. The failed one is started again,
  // which makes the fourth transfer.
  expect([app.stateOf(NOTES), app.summaryOf(SHEETS).downloadState, held.length]).toEqual([
    SUCCESS,
    INPROGRESS,
    4,
  ]);

  await app.queue(FILM);
  // One transfer of SHEETS is still running, so only three of the four files of FILM have been
  // started early.
  const film = held.slice(4);
  // Plants a partial file, to show that cancelling also removes what has arrived so far.
  stored.set(film[0].destination, "con");
  await app.store.doCancelDownload(target(FILM));
  expect([film.map(({ isStopped }) => isStopped), stored.has(film[0].destination)]).toEqual([
    [true, true, true],
    false,
  ]);
  // The remaining transfer belongs to SHEETS and still works, so cancelling FILM has left it
  // alone.
  await end();
  expect(app.stateOf(SHEETS)).toBe(SUCCESS);
});

test("a lesson can be cancelled while its URL is being signed, and the next lesson follows", async () => {
  const app = await openApp();
  let answer = (_reply: never) => {};
  // The promise runs its callback at once, so answer is already the real resolver when the lesson
  // is queued.
  sign.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  await app.queue(SHEETS);
  await app.queue(NOTES);
  // The URL of the lesson's file is still being signed.
  await app.store.doCancelDownload(target(SHEETS));
  answer({ response: {} } as never);
  await settle();
  // The late answer starts no transfer for the cancelled lesson, and the only one held belongs to
  // NOTES.
  expect([app.stateOf(SHEETS), held.map(({ id }) => id.split("_")[2])]).toEqual([INVALID, [`${NOTES}`]]);

  stored.set(held[0].destination, "con");
  await app.store.doCancelDownload(target(NOTES));
  expect([held[0].isStopped, stored.size, app.stateOf(NOTES)]).toEqual([true, 0, INVALID]);
});

test("deleting a lesson removes its files, old versions and running transfer", async () => {
  // The device still has an old version of a file that the school has updated since.
  stored.set(`/phone/courseDownloads/9/${SHEETS}/RARAD_9_${SHEETS}_1_2_lenc.pdf`, "replaced");
  const app = await openApp();
  await app.queue(SHEETS);
  await end();
  await app.store.doDeleteDownload(target(SHEETS));
  // The finished file and the old version are both gone, and the second file's transfer was
  // stopped before it could store anything.
  expect([stored.size, app.stateOf(SHEETS), held[1].isStopped]).toEqual([0, INVALID, true]);
  expect((await openApp()).stateOf(SHEETS)).toBe(INVALID);
});

test("a lesson that the school has changed is outdated, also after a restart, until it is downloaded again", async () => {
  const changed = { ...lessons, [SHEETS]: { ...lessons[SHEETS], lessonVersion: 4 } };
  const news = () => fetched({ lessons: { lessonDetails: changed } });
  // Asks for version 4, whereas summaryOf would ask for version 3 and so not notice the change.
  const stateIn = ({ store }: Awaited<ReturnType<typeof openApp>>) =>
    getLessonDownloadData(store.selectDownloadData(), COURSE, 5, SHEETS, 4, false).downloadState;
  const app = await openApp();
  await app.queue(SHEETS);
  await endAll();
  app.store.dispatch(news());
  await settle();
  expect(stateIn(app)).toBe(OUTDATED_VERSION);
  // Without records, the old version can be recognised only by the files that the scan finds.
  storage.clearAll();
  const later = await openApp();
  later.store.dispatch(news());
  await settle();
  expect(stateIn(later)).toBe(OUTDATED_VERSION);

  await later.store.doDeleteDownload(target(SHEETS));
  // Passing undefined keeps the default folder, and news() makes the request contain version 4.
  await later.queue(SHEETS, undefined, news());
  await endAll();
  later.store.dispatch(news());
  await settle();
  expect(stateIn(later)).toBe(SUCCESS);
});

test("a damaged record of a course is restored from the stored files", async () => {
  const first = await openApp();
  await first.queue(NOTES);
  await end();
  const [key] = storage.getAllKeys().filter((name) => name.includes("Courses"));
  // Each value breaks the expected shape one level deeper: no record, no sections, an empty
  // section, and a lesson (83 is NOTES) without slides.
  for (const damaged of [null, {}, { sections: { 5: null } }, { sections: { 5: { lessons: { 83: {} } } } }]) {
    await persist.setValue(key, damaged, cacheVersions.DOWNLOADER_VERSION);
    expect((await openApp()).stateOf(NOTES)).toBe(SUCCESS);
  }
});

test("after a sign-out, the records and the queue are gone, but the files and the download settings stay", async () => {
  const app = await openApp();
  app.store.dispatch({
    type: notifications.DOWNLOAD_QUALITY_CHANGED,
    params: { downloadQuality: "goodQuality" },
  });
  app.store.dispatch({ type: notifications.STORAGE_DIR_CHANGED, params: { path: "/card" } });
  await settle();
  await app.queue(SHEETS);
  await end();
  app.store.dispatch({ type: notifications.USER_SIGNEDOUT });
  // There is no wait after the sign-out, so the stop and the emptied queue have to take effect
  // during the dispatch itself.
  expect([held[1].isStopped, app.store.selectDownloadData().downloadQueue]).toEqual([true, []]);
  expect(storage.getAllKeys().sort()).toEqual([
    "downloadData:downloadQuality",
    "downloadData:userPreferredDir",
  ]);

  app.store.dispatch(signedIn(102));
  app.store.dispatch(fetched());
  await settle();
  // Another learner has signed in, yet the one finished file of two is found again by the scan.
  expect(app.stateOf(SHEETS)).toBe(PARTIALLY_SUCCESS);
  const { store } = await openApp();
  expect([store.selectDownloadQuality(), store.selectUserSelectedDownloadDir()]).toEqual([
    "goodQuality",
    "/card",
  ]);
});

test("only the latest scan counts, and a scan that can't read the storage removes no downloads", async () => {
  const app = await openApp();
  await app.queue(NOTES);
  await end();
  const finish: (() => void)[] = [];
  // The original function is kept, because calling files.list inside the replacement would call
  // the replacement again.
  const { list } = files;
  jest.spyOn(files, "list").mockImplementation(async (folder) => {
    await new Promise<void>((resolve) => finish.push(resolve));
    return list(folder);
  });
  app.store.dispatch({ type: notifications.STORAGE_PERMISSION_GRANTED });
  await settle();
  app.store.dispatch({ type: notifications.STORAGE_DIR_CHANGED, params: { path: "/card" } });
  await settle();
  // Lets the older scan go on while the newer one still waits. It must not report completion or
  // bring records back by itself.
  finish[0]();
  await settle();
  expect([app.store.selectIsFileScanCompleted(), app.stateOf(NOTES)]).toEqual([false, INVALID]);
  // A released listing may ask for further folders, so the loop runs until no new ones appear.
  // Releasing the first one a second time has no effect.
  while (finish.length) {
    finish.pop()?.();
    await settle();
  }
  expect([app.store.selectIsFileScanCompleted(), app.stateOf(NOTES)]).toEqual([true, SUCCESS]);

  // The scan now fails outright. It still has to complete, and NOTES must keep its state although
  // no file could be listed.
  jest.spyOn(files, "list").mockRejectedValue(new Error("no storage"));
  app.store.dispatch({ type: notifications.STORAGE_DIR_CHANGED, params: { path: "/phone" } });
  await settle();
  expect([app.store.selectIsFileScanCompleted(), app.stateOf(NOTES)]).toEqual([true, SUCCESS]);
  jest.mocked(files.list).mockRestore();
});

test("a course whose data causes an error keeps its downloads, and is compared only once", async () => {
  const app = await openApp();
  await app.queue(NOTES);
  await end();
  const seen: unknown[] = [];
  // push returns the new length, which is truthy, so each read is counted before Object.keys(null)
  // throws.
  const broken = new Proxy({}, { get: () => seen.push("read") && Object.keys(null as never) });
  app.store.dispatch(fetched({ sections: broken }));
  await settle();
  // Two reads are expected in total. If the comparison were repeated after the error, the count
  // would go on rising.
  expect([seen.length, app.stateOf(NOTES)]).toEqual([2, SUCCESS]);
});

test("the regular check marks a file without a transfer as failed, but not while its URL is being signed", async () => {
  const app = await openApp();
  let answer = (_reply: never) => {};
  sign.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  await app.queue(SHEETS);
  // The first file has no transfer yet, but it is being prepared, so this check has to leave it
  // alone.
  await app.store.doDownloadIntercheck(Date.now());
  answer({ response: {} } as never);
  await settle();
  expect(current()?.id).toContain("one_pdf");
  // Takes away the transfer behind the store's back, which leaves a file recorded as running with
  // nothing behind it.
  cancelCurrentDownload();
  await app.store.doDownloadIntercheck(Date.now());
  await settle();
  expect(current()?.id).toContain("two_pdf");
  await end();
  // The check fails the file without an error code, so no downloader error is shown to the
  // learner.
  expect([app.stateOf(SHEETS), app.store.selectDownloaderError()]).toEqual([PARTIALLY_SUCCESS, undefined]);
});

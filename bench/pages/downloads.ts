/*
 * Times the app's own download queue against bare fetches of the same addresses. A real store is
 * composed for the signed-in learner, and the download is driven through its actions and followed
 * through its selectors. Each round queues the lesson, waits for the queue to empty, checks the
 * outcome and deletes the files again.
 */
import { firstBundles } from "@/app/store/bundles";
import { laterBundles } from "@/app/store/laterBundles";
import { downloadState } from "@/core/enums";
import type { AuthData } from "@/core/identity";
import { composeStore } from "@/core/store";
import { type DownloadRequest, fileType, getVirtualCourseId } from "@/courses";
import { getLessonDownloadData } from "@/downloads";
import { ratio } from "./measure";

const COURSE = 1010;
const SECTION = 10101;
const LESSON = 1010001;
const ROUNDS = 8;

const kindOf = (name: string) => (name.endsWith(".png") ? fileType.THUMBNAIL : fileType.ENCRYPTED_VIDEO);

const requestFor = (addresses: string[]): DownloadRequest => ({
  courseId: getVirtualCourseId(COURSE, false),
  sections: [
    {
      sectionId: SECTION,
      lessons: [
        {
          lessonId: LESSON,
          lessonVersion: 1,
          slides: addresses.map((onlineUrl) => {
            const fileName = onlineUrl.slice(onlineUrl.lastIndexOf("/") + 1);
            // An address that ends in "/film_HQ.png" gives the path
            // "/device/courseDownloads/1010/1010001/film_HQ.png".
            const downloadPath = `/device/courseDownloads/${COURSE}/${LESSON}/${fileName}`;
            return { onlineUrl, downloadPath, fileName, fileType: kindOf(fileName), totalBytes: 0 };
          }),
        },
      ],
    },
  ],
});

/** Compares the time to download a lesson in the app with the time to fetch the same bytes. */
export async function downloadLesson(addresses: string[], learner: AuthData) {
  const store = composeStore([...firstBundles({ authenticationData: learner }), ...laterBundles()]);
  const stateOf = () =>
    getLessonDownloadData(store.selectDownloadData(), COURSE, SECTION, LESSON, 1, false).downloadState;
  const until = (isReached: () => boolean) =>
    new Promise<void>((resolve) => {
      const check = () => {
        if (!isReached()) return;
        stop();
        resolve();
      };
      const stop = store.subscribe(check);
      // The condition may already hold, and then no change of the store might follow to trigger a
      // check. The timer makes this first check run after `stop` has been assigned.
      setTimeout(check);
    });
  // Nothing is queued before the store has finished its scan of the files.
  await until(() => store.selectIsFileScanCompleted());

  async function download() {
    const start = performance.now();
    store.doQueueDownload(requestFor(addresses), false, false, learner.studentId as number);
    await until(() => !store.selectDownloadData().downloadQueue.length);
    const time = performance.now() - start;
    // An empty queue only says that the work has ended, so the lesson's state decides whether the
    // time counts.
    if (stateOf() !== downloadState.SUCCESS) throw new Error(`The lesson ended in state ${stateOf()}`);
    // Deleted outside the measured time, so that the next round has to download the lesson again.
    await store.doDeleteDownload({ courseId: COURSE, sectionId: SECTION, lessonId: LESSON, isTrial: false });
    return time;
  }
  async function fetchAll() {
    const start = performance.now();
    // Fetches one file after another. Without "no-store", later rounds could be answered from the
    // browser's cache, and reading the body makes the time include the whole transfer.
    for (const address of addresses) await (await fetch(address, { cache: "no-store" })).arrayBuffer();
    return performance.now() - start;
  }
  return ratio(download, fetchAll, ROUNDS);
}

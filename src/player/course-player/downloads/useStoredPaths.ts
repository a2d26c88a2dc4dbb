import { useSyncExternalStore } from "react";
import { useAppStore } from "@/core/store";
import { getStoredFiles, type Lesson } from "@/courses";
import { isTrialFor } from "./startDownload";

/**
 * Local paths of the lesson's downloaded files, joined into one string; empty if there are none. A string stays equal
 * while a download progresses, so the progress causes no re-render.
 */
export function useStoredPaths(lesson: Lesson | null | undefined): string {
  const app = useAppStore();
  const read = () => {
    if (!lesson) return "";
    const source = {
      courseId: app.selectCurrentCourseId(),
      isTrial: isTrialFor(app),
      downloads: app.selectDownloadData(),
    };
    return Object.values(getStoredFiles(lesson, source))
      .map(({ downloadPath }) => downloadPath)
      .join();
  };
  return useSyncExternalStore(app.subscribe, read, read);
}

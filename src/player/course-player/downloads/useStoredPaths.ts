import { useSyncExternalStore } from "react";
import { useAppStore } from "@/core/store";
import { getStoredFiles, type Lesson } from "@/courses";
import { isTrialFor } from "./startDownload";

/** Where the lesson's files lie on the device; empty if it isn't there. The progress of downloads draws nothing anew. */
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

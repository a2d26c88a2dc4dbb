import { useSyncExternalStore } from "react";
import { downloadState } from "@/core/enums";
import { useAppStore } from "@/core/store";
import type { Lesson } from "@/courses";
import { getLessonDownloadData } from "@/downloads";
import { isTrialFor } from "./startDownload";

/** Whether all files of a lesson are downloaded. The progress of downloads causes no re-render. */
export function useIsLessonStored(lesson: Lesson | null | undefined): boolean {
  const app = useAppStore();
  const read = () => {
    const place = [app.selectCurrentCourseId(), lesson?.sectionId, lesson?.id] as const;
    const summary = getLessonDownloadData(app.selectDownloadData(), ...place, undefined, isTrialFor(app));
    return summary.downloadState === downloadState.SUCCESS;
  };
  return useSyncExternalStore(app.subscribe, read, read);
}

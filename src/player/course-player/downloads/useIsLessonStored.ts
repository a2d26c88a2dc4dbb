import { useSyncExternalStore } from "react";
import { useAppStore } from "@/core/store";
import type { Lesson } from "@/courses";
import { getLessonDownloadData } from "@/downloads";
import { downloadState } from "@/ui-mobile/enums";
import { isTrialFor } from "./startDownload";

/** Whether all of a lesson is on the device. The progress of downloads draws nothing anew. */
export function useIsLessonStored(lesson: Lesson | null | undefined): boolean {
  const app = useAppStore();
  const read = () => {
    const place = [app.selectCurrentCourseId(), lesson?.sectionId, lesson?.id] as const;
    const summary = getLessonDownloadData(app.selectDownloadData(), ...place, undefined, isTrialFor(app));
    return summary.downloadState === downloadState.SUCCESS;
  };
  return useSyncExternalStore(app.subscribe, read, read);
}

import { useCallback, useState, useSyncExternalStore } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { storageType } from "@/core/constants";
import { type DownloadState, downloadState } from "@/core/enums";
import { getStoragePath } from "@/core/files";
import { useAppStore } from "@/core/store";
import { getLessonDownloadData } from "@/downloads";
import { useTranslation } from "@/i18n";
import { StatusIcon, type StatusIconProps } from "@/ui-mobile/icons";
import { DownloadProgress } from "@/ui-mobile/player";
import { pressDownload } from "./presses";
import { isTrialFor } from "./startDownload";

interface DownloaderProps {
  sectionId: number;
  /** 0 for all lessons of the section. */
  lessonId: number;
  lessonVersion: number;
  /** Title of the lesson or section, for screen readers. */
  title: string;
}

const { INVALID, QUEUED, INPROGRESS, SUCCESS, FAILED, PARTIALLY_SUCCESS, OUTDATED_VERSION } = downloadState;
const { download, closeCircle, checkCircle } = iconConstants;
const LEAST_PROGRESS = 0.01;

const signs: Record<DownloadState, Pick<StatusIconProps, "name" | "status">> = {
  [INVALID]: { name: download, status: "basic" },
  [QUEUED]: { name: closeCircle, status: "accent" },
  [INPROGRESS]: { name: checkCircle, status: "basic" },
  [SUCCESS]: { name: checkCircle, status: "success" },
  [FAILED]: { name: checkCircle, status: "error" },
  [PARTIALLY_SUCCESS]: { name: checkCircle, status: "error" },
  [OUTDATED_VERSION]: { name: checkCircle, status: "secondary" },
};

/** Accessibility labels of the button. For failed or outdated downloads, they explain the problem. */
const labels = {
  [INVALID]: "download",
  [QUEUED]: "cancel_download",
  [INPROGRESS]: "cancel_download",
  [SUCCESS]: "delete_download",
  [FAILED]: "failed_download_msg",
  [PARTIALLY_SUCCESS]: "partial_download_message",
  [OUTDATED_VERSION]: "outdated_download_message",
} as const;

/**
 * Reads the download state of the lesson or section. The values are joined into one string, which stays equal while
 * other lessons are downloaded, so their progress causes no re-render.
 */
function useSummary({ sectionId, lessonId, lessonVersion }: DownloaderProps) {
  const app = useAppStore();
  const read = useCallback(() => {
    const data = app.selectDownloadData();
    const courseId = app.selectCurrentCourseId();
    const place = [courseId, sectionId, lessonId, lessonVersion] as const;
    const { downloadState: state, downloadPercentage } = getLessonDownloadData(
      data,
      ...place,
      isTrialFor(app),
    );
    return [Number(app.selectIsFileScanCompleted()), state, downloadPercentage].join();
  }, [app, sectionId, lessonId, lessonVersion]);
  const [isScanned, state, progress] = useSyncExternalStore(app.subscribe, read, read).split(",").map(Number);
  return { isScanned: Boolean(isScanned), state: state as DownloadState, progress };
}

/** Button that downloads a lesson or a section. It shows the progress of a lesson's download. */
export function LessonDownloader(props: DownloaderProps) {
  const app = useAppStore();
  const { t } = useTranslation("player");
  const { sectionId, lessonId, title } = props;
  const { isScanned, state, progress } = useSummary(props);
  const [storageDir] = useState(() =>
    getStoragePath(app.selectUserSelectedDownloadDir(), storageType.STORAGE_TYPE_COURSE),
  );
  if (!isScanned || !storageDir) return <View style={styles.cell} />;
  const isUnderWay = state === INPROGRESS && progress > LEAST_PROGRESS;
  return (
    <Pressable
      role="button"
      accessibilityLabel={`${t(labels[state])}, ${title}`}
      hitSlop={isUnderWay ? 30 : 20}
      onPress={() => pressDownload(app, { sectionId, lessonId, storageDir }, state)}
      style={({ pressed }) => [styles.cell, pressed && styles.pressed]}
    >
      {isUnderWay ? <DownloadProgress downloadPercentage={progress} /> : <StatusIcon {...signs[state]} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  cell: { width: 32, height: 40, alignItems: "center", justifyContent: "center" },
  pressed: { opacity: 0.4 },
});

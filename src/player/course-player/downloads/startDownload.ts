import { getCustomerConfig } from "@/core/config";
import { storagePermissionStatus } from "@/core/constants";
import { downloadState, EnrollmentState } from "@/core/enums";
import { checkReadWritePermissionsForDirectory } from "@/core/files";
import { describeError, KvoLogger } from "@/core/log";
import type { AppStore } from "@/core/store";
import { type DownloadRequest, getAllFilesToDownload } from "@/courses";
import { getLessonDownloadData, isAnyDownloadInProgress } from "@/downloads";
import { t } from "@/i18n";
import { permissions } from "@/platform/permissions";
import { alert } from "@/ui-mobile/overlay";

/** What to download, and to which folder. If `lessonId` is 0, the whole section is downloaded. */
export interface Wish {
  sectionId: number;
  lessonId: number;
  storageDir: string | null;
}

const { PERMISSION_GRANTED_WRITABLE, PERMISSION_GRANTED_NOT_WRITABLE } = storagePermissionStatus;
const FORBIDDEN = /[!#$%^&*()+=[\]{};':|,<>?@"\\\s]/;

const say = (message: string) => KvoLogger.info("lessonDownload", "startDownload()", message);

/** Whether the lessons are stored as trial lessons, separately from the lessons of purchased courses. */
export const isTrialFor = (app: AppStore) => app.selectUserEnrollmentState() !== EnrollmentState.PURCHASED;

const hasFiles = ({ sections }: DownloadRequest) => sections.some(({ lessons }) => lessons.length > 0);

/**
 * Deletes all requested lessons that the school has changed since they were downloaded. Video files keep their names, so
 * the old ones would be taken for the new ones.
 */
async function deleteOutdated(app: AppStore, { sections }: DownloadRequest): Promise<void> {
  const courseId = app.selectCurrentCourseId();
  const isTrial = isTrialFor(app);
  for (const { sectionId, lessons } of sections)
    for (const { lessonId, lessonVersion } of lessons) {
      const place = [courseId, sectionId, lessonId, lessonVersion] as const;
      const summary = getLessonDownloadData(app.selectDownloadData(), ...place, isTrial);
      if (summary.downloadState === downloadState.OUTDATED_VERSION)
        await app.doDeleteDownload({ courseId, sectionId, lessonId, isTrial });
    }
}

/** Queues all files of the lesson or section, unless the course has expired. */
export async function download(app: AppStore, wish: Wish): Promise<void> {
  const { sectionId, lessonId, storageDir } = wish;
  if (app.selectIsCourseExpired()) {
    alert(t("player:downloads"), t("player:courseExpired"));
    return;
  }
  const isTrial = isTrialFor(app);
  const courseId = app.selectCurrentCourseId();
  const request = getAllFilesToDownload(app.selectCurrentCourseDetails(), {
    courseId,
    sectionId,
    lessonId,
    signedUrl: app.selectCurrentCourseDownloadSignedUrl(),
    storageDir,
    isTrial,
    quality: app.selectDownloadQuality(),
  });
  if (!request || !hasFiles(request)) {
    say("No files to download");
    alert(t("player:downloads"), t("player:error_checking_permissions"));
    return;
  }
  await deleteOutdated(app, request);
  app.doQueueDownload(request, isTrial, app.selectIsCourseFree(), app.selectSharedUserId());
  // Files that are already stored are not queued again, so there may be nothing to download.
  if (!isAnyDownloadInProgress(app.selectDownloadData(), courseId, sectionId, isTrial))
    alert(t("player:downloads"), t("player:nothing_to_download"));
  // Only the ids are logged, because the signed URLs would give readers of the log access to the files.
  say(`Files to download ${request.sections.flatMap(({ lessons }) => lessons.map((one) => one.lessonId))}`);
}

const openSettings = () => permissions.openSettings().catch(() => say("cannot open settings"));

function refuse(reason: string, message: string, mayHelp: boolean): void {
  say(`Error when checking storage permissions, ${reason}`);
  const ok = [{ text: t("common:ok") }];
  const settings = [
    { text: t("player:settings"), onPress: () => void openSettings() },
    { text: t("player:cancel") },
  ];
  alert(
    t("player:storage_access_error_title", { appName: getCustomerConfig().NAME }),
    message,
    mayHelp ? settings : ok,
  );
}

async function withPermission(app: AppStore, wish: Wish): Promise<void> {
  const isScanCompleted = app.selectIsFileScanCompleted();
  const { permission, isGrantedNow } = await checkReadWritePermissionsForDirectory(wish.storageDir);
  if (permission === PERMISSION_GRANTED_NOT_WRITABLE)
    return refuse("Permission granted but cannot write", t("player:permission_avail_but_write_fail"), true);
  if (permission !== PERMISSION_GRANTED_WRITABLE) {
    const appName = getCustomerConfig().NAME;
    return refuse("Permission not granted", t("player:grant_storage_access_msg", { appName }), true);
  }
  if (isGrantedNow) app.doHandleStoragePermissionGrant();
  if (isGrantedNow || !isScanCompleted) say("Permissions granted. Waiting for file scan to complete");
  else await download(app, wish);
}

/** Starts the download, unless the device is offline or the target folder can't be used. */
export async function startDownload(app: AppStore, wish: Wish): Promise<void> {
  const { storageDir } = wish;
  if (!app.selectIsOnline())
    return alert(t("player:network_offline_title"), t("player:network_offline_msg"), [
      { text: t("common:ok") },
    ]);
  if (storageDir !== null && (!storageDir.trim() || FORBIDDEN.test(storageDir)))
    return refuse(`invalid path ${storageDir}`, t("player:invalid_storage_path"), false);
  try {
    await withPermission(app, wish);
  } catch (error) {
    say(`Exception when checking storage permissions ${describeError(error)}`);
    const title = t("player:storage_access_error_title", { appName: getCustomerConfig().NAME });
    alert(title, t("player:error_checking_permissions"), [{ text: t("player:cancel") }]);
  }
}

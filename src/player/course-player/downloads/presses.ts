/*
 * Decides what a press on a download button does. A lesson that isn't on the device is downloaded
 * at once, while other states lead to a dialog whose buttons cancel, delete or download. Sections
 * take their own path, which looks at the download data instead of the state passed in. Downloads
 * are handed to startDownload.ts, cancelling and deleting to the store.
 */
import { type DownloadState, downloadState } from "@/core/enums";
import type { AppStore } from "@/core/store";
import { isAnyDownloadAttempted, isAnyDownloadInProgress } from "@/downloads";
import { t } from "@/i18n";
import { alert } from "@/ui-mobile/overlay";
import { download, isTrialFor, startDownload, type Wish } from "./startDownload";

const { INVALID, QUEUED, INPROGRESS, SUCCESS, FAILED, PARTIALLY_SUCCESS, OUTDATED_VERSION } = downloadState;

/**
 * INVALID has no question, because pressDownload starts that download without asking. A new state
 * needs an entry both here and in `answers`.
 */
const questions = {
  [QUEUED]: "cancel_download_msg",
  [INPROGRESS]: "cancel_download_msg",
  [SUCCESS]: "delete_download_msg",
  [FAILED]: "failed_download_msg",
  [PARTIALLY_SUCCESS]: "partial_download_message",
  [OUTDATED_VERSION]: "outdated_download_message",
} as const;

type Answer = "cancel_download" | "delete_download" | "download" | "download_remaining";

/**
 * The buttons offered for a single lesson, in the order in which they appear.
 */
const answers: Record<keyof typeof questions, Answer[]> = {
  [QUEUED]: ["cancel_download"],
  [INPROGRESS]: ["cancel_download"],
  [SUCCESS]: ["delete_download"],
  [FAILED]: ["download"],
  [PARTIALLY_SUCCESS]: ["download", "delete_download"],
  [OUTDATED_VERSION]: ["download", "delete_download"],
};

function ask(
  app: AppStore,
  wish: Wish,
  question: (typeof questions)[keyof typeof questions],
  offered: Answer[],
) {
  const { sectionId, lessonId } = wish;
  const target = { courseId: app.selectCurrentCourseId(), sectionId, lessonId, isTrial: isTrialFor(app) };
  // Builds an effect for every answer, but only those offered get a button. Nothing runs until a
  // button is pressed.
  const effects: Record<Answer, () => void> = {
    cancel_download: () => void app.doCancelDownload(target),
    delete_download: () => void app.doDeleteDownload(target),
    download: () => {
      // The old files of an outdated lesson are deleted first, and must stay if the new ones can't be downloaded.
      if (question === questions[OUTDATED_VERSION]) void startDownload(app, wish);
      else void download(app, wish);
    },
    download_remaining: () => void startDownload(app, wish),
  };
  // The added close button has no handler, so pressing it leaves the download as it is.
  const buttons = offered.map((answer) => ({ text: t(`player:${answer}`), onPress: effects[answer] }));
  alert(t("player:downloads"), t(`player:${question}`), [...buttons, { text: t("player:close") }]);
}

function pressSection(app: AppStore, wish: Wish): void {
  const place = [
    app.selectDownloadData(),
    app.selectCurrentCourseId(),
    wish.sectionId,
    isTrialFor(app),
  ] as const;
  // Running downloads are checked first, so a section with both stored and queued lessons offers
  // to cancel, not to delete. In either case, the remaining lessons can still be requested.
  if (isAnyDownloadInProgress(...place))
    ask(app, wish, "cancel_download_msg", ["cancel_download", "download_remaining"]);
  else if (isAnyDownloadAttempted(...place))
    ask(app, wish, "delete_download_msg", ["delete_download", "download_remaining"]);
  else void startDownload(app, wish);
}

/**
 * Starts the download if the lesson isn't on the device. In all other states, a dialog asks the learner what to do,
 * such as to cancel or delete the download.
 */
export function pressDownload(app: AppStore, wish: Wish, state: DownloadState): void {
  // Lesson id 0 stands for the whole section. This check must come first, or a section would be
  // treated as a single lesson in the given state.
  if (!wish.lessonId) pressSection(app, wish);
  else if (state === INVALID) void startDownload(app, wish);
  else ask(app, wish, questions[state], answers[state]);
}

/*
 * Connects the attachment page to the store and to navigation. The lesson id from the route
 * selects both the data and the callbacks, and mounting the page starts a fetch whose result comes
 * back through the store. The callbacks also collect the handles of the visible rows, so that
 * leaving with the close button can stop running downloads.
 */
import { useMemo } from "react";
import { useAppStore, useStore } from "@/core/store";
import { navigateBack, navigationGate, type PageRoute } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { AttachmentDownload, type AttachmentDownloadProps } from "./AttachmentDownload";
import type { RowHandle } from "./AttachmentDownloadRow";

const AttachmentDownloadScreen = templateSelector("AttachmentDownload", { default: AttachmentDownload });

function useAttachmentCallbacks(lessonId: number): AttachmentDownloadProps["callbacks"] {
  const app = useAppStore();
  // The memo keeps the callbacks and the map of rows the same until the lesson changes. New
  // callbacks in each render would make the page's mount effect fetch again and again.
  return useMemo(() => {
    const rows = new Map<unknown, RowHandle>();
    const onErrorRefresh = () => {
      // An id of 0 means that there is no lesson to fetch, so both a refresh and the first load of
      // a logged-in learner lead back.
      if (!lessonId) return void navigateBack();
      return void app.doFetchAttachmentForLesson({
        course_id: app.selectCurrentCourseId(),
        lesson_id: lessonId,
        token: app.selectCurrentCourseDetails()?.signedUrlAuthToken,
      });
    };
    return {
      onErrorRefresh,
      onDownloadAttachmentDidMount: () => {
        // Visitors fetch nothing on opening.
        if (app.selectSharedIsUserLoggedIn()) onErrorRefresh();
      },
      onDownloadAttachmentWillUnMount: () => app.doResetAttachmentBundle(),
      // React passes null when a row goes away, which removes its handle from the map.
      onLoadListItemSetRef: (handle, srcId) => {
        if (handle) rows.set(srcId, handle);
        else rows.delete(srcId);
      },
      goBack: () => {
        // Downloads are cancelled before navigating, while the rows are still mounted and
        // registered.
        for (const row of rows.values()) row.cancelDownload();
        navigateBack();
      },
    };
  }, [app, lessonId]);
}

function AttachmentDownloadPage({ route }: { route: PageRoute<"CourseAttachmentsDownload"> }) {
  // A missing or non-numeric parameter becomes NaN and then 0, while "12" becomes 12.
  const lessonId = Number(route.params?.lessonId) || 0;
  const callbacks = useAttachmentCallbacks(lessonId);
  const store = useStore(
    "selectAttachmentData",
    "selectSharedIsUserLoggedIn",
    "selectUserSelectedDownloadDir",
    "selectCurrentCourseDetails",
  );
  const data = useMemo(
    () => ({
      lessonId,
      courseDetails: store.currentCourseDetails,
      attachmentData: store.attachmentData,
      userSelectedDownloadDir: store.userSelectedDownloadDir,
      sharedIsUserLoggedIn: store.sharedIsUserLoggedIn,
    }),
    [lessonId, store],
  );
  return <AttachmentDownloadScreen data={data} callbacks={callbacks} />;
}

export default navigationGate(AttachmentDownloadPage);

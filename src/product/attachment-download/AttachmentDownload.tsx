/*
 * Draws the page with one lesson's attachments: a top bar, and below it a loading state, an error
 * or a list with one row per attachment. The outer component asks for the data when it mounts and
 * runs the unmount callback when it goes away, while the inner one picks what to show from the
 * login, the fetch status and the lesson. Each row hands its handle to the callbacks, so that the
 * owner of the page can reach the rows from outside.
 */
import { useEffect } from "react";
import { StyleSheet } from "react-native";
import { fetchStatus } from "@/core/constants";
import type { CourseDetails } from "@/courses";
import { useTranslation } from "@/i18n";
import { PageScroll } from "@/ui-mobile/column";
import { Layout } from "@/ui-mobile/layout";
import { Loading } from "@/ui-mobile/loading";
import { ErrorComponent } from "@/ui-mobile/states";
import { Text } from "@/ui-mobile/text";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import { type Attachment, AttachmentDownloadRow, type RowHandle } from "./AttachmentDownloadRow";

export interface AttachmentDownloadProps {
  data: {
    /** Id of the lesson, or 0 if no lesson is open. */
    lessonId: number;
    courseDetails: CourseDetails | null;
    attachmentData: StoreSelectors["selectAttachmentData"];
    userSelectedDownloadDir: string | null;
    sharedIsUserLoggedIn: boolean;
  };
  callbacks: {
    onDownloadAttachmentDidMount: () => void;
    onDownloadAttachmentWillUnMount: () => void;
    onErrorRefresh: () => void;
    goBack: () => void;
    onLoadListItemSetRef: (handle: RowHandle | null, srcId: unknown) => void;
  };
}

/**
 * IDLE counts as waiting because the first render comes before the mount effect has asked for the
 * data. Without it, the list would flash up before the loading state.
 */
const waiting: readonly number[] = [fetchStatus.IDLE, fetchStatus.IN_PROGRESS];

function Attachments({ data, callbacks }: AttachmentDownloadProps) {
  const { contentSignedUrl, fetchStatus: status, error } = data.attachmentData;
  const lessons = data.courseDetails?.lessons;
  // The id is checked against the course's own list first, so 0 or an id from another course gives
  // undefined, as does a course that isn't loaded yet.
  const lesson = lessons?.lessonIds.includes(data.lessonId)
    ? lessons.lessonDetails[data.lessonId]
    : undefined;
  // Visitors get no signed URL, so a loading state would never end for them.
  if (data.sharedIsUserLoggedIn && waiting.includes(status))
    return <Loading useThemeBackground size="medium" status="primary" />;
  const isFailed = status === fetchStatus.FAILED;
  const failure = <ErrorComponent errorBody={error?.errorMessage} refresh={callbacks.onErrorRefresh} />;
  // Without a login or a lesson there is nothing to list, so the error takes the whole page.
  if (!data.sharedIsUserLoggedIn || !lesson) return failure;
  // After a failed fetch the list stays, limited to half the height, with the error below it.
  // Files that are already stored can still be opened that way.
  return (
    <>
      <PageScroll style={isFailed && styles.stored} contentContainerStyle={styles.column}>
        <Text category="h6" role="heading" style={styles.title}>
          {lesson.lessonTitle}
        </Text>
        {(lesson.attachmentUrls as Attachment[]).map((one, index) => (
          <AttachmentDownloadRow
            key={String(one.src_id ?? index)}
            ref={(handle) => callbacks.onLoadListItemSetRef(handle, one.src_id)}
            attachment={one}
            contentSignedUrl={contentSignedUrl}
            lessonId={data.lessonId}
            userSelectedDownloadDir={data.userSelectedDownloadDir}
          />
        ))}
      </PageScroll>
      {isFailed && failure}
    </>
  );
}

/** The files and links that are attached to a lesson. */
export function AttachmentDownload(props: AttachmentDownloadProps) {
  const { t } = useTranslation("common");
  const { onDownloadAttachmentDidMount, onDownloadAttachmentWillUnMount, goBack } = props.callbacks;
  // Both callbacks are dependencies, so a new identity of either one runs the cleanup and then
  // asks for the data again. Callers have to keep them stable between renders.
  useEffect(() => {
    onDownloadAttachmentDidMount();
    return onDownloadAttachmentWillUnMount;
  }, [onDownloadAttachmentDidMount, onDownloadAttachmentWillUnMount]);
  return (
    <Layout level="4" style={styles.page}>
      <TopNavBar
        alignment="center"
        title={t("attachment_plural")}
        navigationIcon="close"
        navigationAction={goBack}
      />
      <Attachments {...props} />
    </Layout>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  stored: { flexGrow: 0, maxHeight: "50%" },
  column: { padding: 16 },
  title: { marginBottom: 8 },
});

/*
 * Shows a discussion as one HTML page inside a native scroll view, which also provides
 * pull-to-refresh. `DiscussionWebView` measures the available height and waits for a discussion;
 * `DiscussionPage` then gets the page from `useDiscussionPage` and connects the page's requests to
 * the caller's callbacks. Download results come back through `onDownloadStateChange` and appear in
 * a snackbar.
 */
import { useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { attachmentDownloadingState } from "@/core/enums";
import { RefreshControl } from "@/platform/refresh";
import { PageScroll } from "@/ui-mobile/column";
import { MathJaxComponent, type PageCallbacks, type PageServices } from "@/ui-mobile/html-view";
import { useSnackbar } from "@/ui-mobile/overlay";
import { useKittenTheme } from "@/ui-mobile/theme";
import type { Comments, DiscussionDetails } from "./models";
import { collectFilePaths } from "./page/records";
import { useDiscussionPage } from "./useDiscussionPage";

export interface DiscussionUtils {
  isUserLoggedIn?: boolean;
  authUserId?: string | number | null;
  facultyText?: string;
  /** Scroll offset with which the page opens after an edit. */
  webviewPos?: number;
  isCommentEdited?: boolean;
  downloadTexts?: PageServices["downloadTexts"];
}

export interface DiscussionWebViewProps
  extends Pick<PageCallbacks, "openModal" | "editComment" | "deleteComment">,
    Pick<PageServices, "openDocuments" | "userSelectedDownloadDir"> {
  discussion?: DiscussionDetails | null;
  comments: Comments;
  discussionUtils: DiscussionUtils;
  /**
   * Turns a stored text into the text to show. A result of null is shown as an empty text.
   */
  decodeServerData: (text: string) => string | null;
  refreshDiscussionDetails: () => void;
  downloadAttachment?: PageServices["downloadAttachments"];
}

/** Shows a question and its replies as an HTML page with pull-to-refresh. */
export function DiscussionWebView(props: DiscussionWebViewProps) {
  // The view's own height is known only after its first layout, so the window's height serves
  // until `onLayout` reports the real one.
  const [height, setHeight] = useState(useWindowDimensions().height);
  const backgroundColor = useKittenTheme()["background-basic-color-4"];
  const { discussion, refreshDiscussionDetails } = props;
  // Must stay below the hooks: React needs the same hooks in the same order in each render, also
  // when the discussion arrives later.
  if (!discussion) return <View />;
  return (
    <PageScroll
      style={[styles.fill, { backgroundColor }]}
      contentContainerStyle={styles.content}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      refreshControl={<RefreshControl refreshing={false} onRefresh={refreshDiscussionDetails} />}
    >
      <DiscussionPage {...props} discussion={discussion} height={height} />
    </PageScroll>
  );
}

type DiscussionPageProps = DiscussionWebViewProps & { discussion: DiscussionDetails; height: number };

/**
 * A component of its own, so that `useDiscussionPage` runs only when there is a discussion,
 * without a hook after the early return above.
 */
function DiscussionPage(props: DiscussionPageProps) {
  const { discussion, comments, discussionUtils, height } = props;
  const { downloadTexts = {} } = discussionUtils;
  const [showSnackbar] = useSnackbar();
  // Only the two final states are announced; other states pass silently. A missing text gives an
  // empty message rather than an error.
  const tellOutcome = (state: number) => {
    if (state === attachmentDownloadingState.DOWNLOADED) showSnackbar(downloadTexts.downloaded ?? "");
    if (state === attachmentDownloadingState.FAILED) showSnackbar(downloadTexts.failed ?? "");
  };
  // The props after the spread win over props of the same name from `useDiscussionPage`.
  return (
    <MathJaxComponent
      {...useDiscussionPage(props)}
      isMathJax
      initialHeight={height}
      // The web view is as high as its content, and the view around it scrolls.
      scrollEnabled={false}
      zoomValue="1.5"
      bgColor="background-basic-color-4"
      loadingStyle={styles.loading}
      editComment={props.editComment}
      deleteComment={props.deleteComment}
      openModal={props.openModal}
      openDocuments={props.openDocuments}
      userSelectedDownloadDir={props.userSelectedDownloadDir}
      downloadAttachments={props.downloadAttachment}
      attachmentFilePaths={collectFilePaths({ discussion, comments })}
      downloadTexts={downloadTexts}
      onDownloadStateChange={tellOutcome}
    />
  );
}

/**
 * `flexGrow` lets the content fill the view when it is short, and still grow beyond it and scroll
 * when it is long.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1 },
  loading: { flex: 1, alignItems: "center", justifyContent: "center" },
});

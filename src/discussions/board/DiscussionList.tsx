/*
 * Shows a paged list of questions above an input field for a new one. A missing
 * `getCurrentPosition` tells the list of a course or a post from that of a lesson, and the post id
 * in the store marks a post. `Questions` loads and draws the list, while `DiscussionList` draws
 * the input and sends what is submitted through `useAsking`. The input is therefore independent of
 * whether the list is loading, empty or failed.
 */
import { StyleSheet, View } from "react-native";
import { fetchStatus, navigatorScreens } from "@/core/constants";
import { askType, EnrollmentState } from "@/core/enums";
import { useAppStore, useStore } from "@/core/store";
import { cancelCurrentUpload, chooseFileAndUpload } from "@/core/upload";
import { convertBytesToSize, getFileNameFromUrl } from "@/core/utils";
import type { AccessingLessonRequest } from "@/courses";
import { useTranslation } from "@/i18n";
import { navigate } from "@/navigation";
import { useOrientation } from "@/platform/orientation";
import { Illustration } from "@/ui-mobile/images";
import { DiscussionAndNoteBookInput } from "@/ui-mobile/input-sheet";
import { Layout } from "@/ui-mobile/layout";
import { ListView } from "@/ui-mobile/lists";
import { Loading } from "@/ui-mobile/loading";
import { EmptyComponent, ErrorComponent } from "@/ui-mobile/states";
import type { LessonPosition } from "../notebook/position";
import { useNewestInView } from "../useNewestInView";
import { DiscussionCard } from "./DiscussionCard";
import { useAsking } from "./useAsking";
import { useQuestions } from "./useQuestions";

export interface DiscussionListProps {
  /** Current position in the lesson. Missing if the list belongs to a course or a post. */
  getCurrentPosition?: () => LessonPosition;
  /**
   * Handed on to each card, which calls it only after finding the question's lesson in the current
   * course.
   */
  openLesson: (request: AccessingLessonRequest) => void;
}

/**
 * The ids of the course, post and bundle are read when the thread is opened, not when the list is
 * drawn, so they are the ones current at the tap.
 */
function useOpenThread() {
  const app = useAppStore();
  return (discussionId: number) =>
    navigate(navigatorScreens.DISCUSSION_DETAILS, {
      discussionId,
      courseId: app.selectCurrentCourseId(),
      postId: app.selectDiscussionPostId(),
      bundleId: app.selectCurrentBundleId(),
    });
}

function NoQuestions({ isPost }: { isPost: boolean }) {
  const { t } = useTranslation("discussion");
  return isPost ? (
    <Illustration title={t("noCommentsTitle")} message={t("noCommentsMessage")} />
  ) : (
    <EmptyComponent title={t("noDiscussionTitle")} message={t("noDiscussionMessage")} />
  );
}

/**
 * The checks below depend on their order: first loading, then a missing list, then an empty one.
 * Only after them is it certain that there are questions to draw.
 */
function Questions({ getCurrentPosition, openLesson }: DiscussionListProps) {
  const isCourseLevel = !getCurrentPosition;
  const openThread = useOpenThread();
  const { list, status, isFirstLoad, isPost, ...questions } = useQuestions(isCourseLevel);
  // New questions are put at the front, so the first id changes when one is added. It is undefined
  // while no list is loaded. The hook has to stay above the early returns, because React needs the
  // same hooks in the same order on every render.
  const listView = useNewestInView(list?.discussionIds[0]);
  if (status === fetchStatus.IDLE || isFirstLoad) return <Loading />;
  // A loaded list stays visible, even if refreshing it fails.
  if (!list)
    return status === fetchStatus.FAILED ? (
      <ErrorComponent errorBody={questions.errorMessage} refresh={questions.refresh} />
    ) : (
      <Loading />
    );
  // The list is loaded here, so no ids means that there are no questions, not that they are still
  // on their way.
  if (!list.discussionIds.length) return <NoQuestions isPost={isPost} />;
  return (
    <ListView
      ref={listView}
      keyboardShouldPersistTaps="handled"
      data={list.discussionIds.map((id) => list.discussionDetails[id])}
      keyExtractor={({ discussionId }) => String(discussionId)}
      refreshing={false}
      onRefresh={questions.refresh}
      pages={{
        current: list.currentPage,
        total: list.totalPages,
        isLoading: questions.isRefreshing,
        ask: questions.fetchPage,
      }}
      renderItem={({ item }) => (
        <DiscussionCard
          item={item}
          isCourseLevel={isCourseLevel && !isPost}
          onOpen={() => openThread(item.discussionId)}
          openLesson={openLesson}
        />
      )}
    />
  );
}

const services = { chooseFileAndUpload, cancelCurrentUpload, getFileNameFromUrl, convertBytesToSize };

/** List of the questions about a lesson, a course or a post, with an input field for a new question. */
export default function DiscussionList(props: DiscussionListProps) {
  const held = useOrientation();
  const { getCurrentPosition } = props;
  const ask = useAsking();
  const store = useStore(
    "selectCurrentCourseId",
    "selectCurrentBundleId",
    "selectUserEnrollmentState",
    "selectIsCourseExpired",
    "selectIsCourseFree",
    "selectIsBundleFree",
    "selectCourseUploadToken",
    "selectSharedAuthToken",
    "selectDiscussionType",
    "selectDiscussionPostId",
    "selectPostDiscussionUrlToken",
  );
  // The post id takes precedence: if it is set, neither the course nor `getCurrentPosition`
  // affects the draft's key or the right to write.
  const isPost = Boolean(store.discussionPostId);
  // Separates the drafts of different subjects. Post 9 gives "post:9", and course 5 gives
  // "lessons:5" inside a lesson and "course:5" in the list of the course. The key doesn't contain
  // the lesson, so the lessons of a course share one draft.
  const place = isPost
    ? `post:${store.discussionPostId}`
    : `${getCurrentPosition ? "lessons" : "course"}:${store.currentCourseId}`;
  // Comments on a post don't depend on enrollment. Questions about a course or lesson need a
  // purchased one, and without it the input isn't rendered at all.
  const mayWrite = isPost || store.userEnrollmentState === EnrollmentState.PURCHASED;
  return (
    <Layout level="4" style={styles.page}>
      <View style={styles.questions}>
        <Questions {...props} />
      </View>
      {mayWrite && (
        // In landscape there is no room for the input field. It is hidden instead of unmounted, so that it keeps its
        // text.
        <View style={held === "landscape" && styles.hidden}>
          <DiscussionAndNoteBookInput
            type={askType.DISCUSSION_ASK}
            {...services}
            {...store}
            allowWriteAccess={isPost}
            draftKey={`discussions:draft:${place}`}
            onSubmit={(text, attachmentUrl, _edited, note) =>
              ask(text, attachmentUrl, getCurrentPosition?.(), note)
            }
          />
        </View>
      )}
    </Layout>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, questions: { flex: 1 }, hidden: { display: "none" } });

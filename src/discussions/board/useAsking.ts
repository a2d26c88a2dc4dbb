import { DiscussionTypes } from "@/core/enums";
import { showToast } from "@/core/services";
import type { SentNote } from "@/core/storage";
import { type AppStore, useAppStore } from "@/core/store";
import { encodeServerData, writeTyped } from "@/core/utils";
import { useTranslation } from "@/i18n";
import type { SendResult } from "@/ui-mobile/calls";
import type { LessonPosition } from "../notebook/position";
import { questionLink } from "./askedPlace";
import type { NewQuestion } from "./requests";

/**
 * Request fields for a comment on a post. They contain no course id, because the course that the learner opened before
 * has nothing to do with the post.
 */
const placeOfPost = (app: AppStore) => ({
  post_id: app.selectDiscussionPostId(),
  discussion_link: app.selectDiscussionDataRaw().postLink,
  tag: null,
});

function describePlace(app: AppStore, position?: LessonPosition) {
  const names: [string | null, string | null] = [
    app.selectCurrentBundleSeoTitle(),
    app.selectCurrentCourseSeoTitle(),
  ];
  const course_id = app.selectCurrentCourseId();
  if (!position)
    return { course_id, discussion_link: questionLink(names), tag: app.selectCurrentCourseTitle() };
  const lesson_id = app.selectCurrentLessonId();
  const lesson = { sectionId: app.selectCurrentCourseSectionId(), lessonId: lesson_id, position };
  return {
    course_id,
    discussion_link: questionLink(names, lesson),
    tag: app.selectCurrentLessonTitle(),
    lesson_id,
  };
}

/** Posts a comment on the open post, or a question about the course or a position in the current lesson. */
export function useAsking() {
  const app = useAppStore();
  const { t } = useTranslation("discussion");
  return async (
    text: string,
    attachmentUrl: string | null,
    position?: LessonPosition,
    note?: SentNote,
  ): Promise<Awaited<SendResult>> => {
    const isPost = app.selectDiscussionType() === DiscussionTypes.POST_DISCUSSION;
    const question: NewQuestion = {
      attachment_url: attachmentUrl,
      message: encodeServerData(writeTyped(text)),
      ...(isPost ? placeOfPost(app) : describePlace(app, position)),
    };
    const refusal = await app.doPostQuestion({ requestPayLoadData: question }, Date.now(), note);
    // The message blames the server, which would be wrong if the device is offline or the learner has to sign in
    // first.
    if (refusal && app.selectIsOnline() && app.selectSharedIsUserLoggedIn())
      showToast(`${t("unexpected_error")}, ${t("under_maintenance")}`);
    return refusal;
  };
}

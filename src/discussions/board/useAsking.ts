import { showToast } from "@/core/services";
import { type AppStore, useAppStore } from "@/core/store";
import { encodeServerData, writeTyped } from "@/core/utils";
import { useTranslation } from "@/i18n";
import type { Outcome } from "@/ui-mobile/calls";
import { DiscussionTypes } from "@/ui-mobile/enums";
import type { LessonPosition } from "../notebook/position";
import { questionLink } from "./askedPlace";
import type { NewQuestion } from "./requests";

function describePlace(app: AppStore, position?: LessonPosition) {
  const names: [string | null, string | null] = [
    app.selectCurrentBundleSeoTitle(),
    app.selectCurrentCourseSeoTitle(),
  ];
  if (!position) return { discussion_link: questionLink(names), tag: app.selectCurrentCourseTitle() };
  const lessonId = app.selectCurrentLessonId();
  const sectionId = app.selectCurrentCourseSectionId();
  return {
    discussion_link: questionLink(names, { sectionId, lessonId, position }),
    tag: app.selectCurrentLessonTitle(),
    lesson_id: lessonId,
  };
}

/** Asks a question about the course or, with a position, about this very place in the lesson. */
export function useAsking(getCurrentPosition?: () => LessonPosition) {
  const app = useAppStore();
  const { t } = useTranslation("discussion");
  return async (text: string, attachmentUrl: string | null): Promise<Awaited<Outcome>> => {
    const isPost = app.selectDiscussionType() === DiscussionTypes.POST_DISCUSSION;
    const question: NewQuestion = {
      attachment_url: attachmentUrl,
      ...(isPost ? { post_id: app.selectDiscussionPostId() } : { course_id: app.selectCurrentCourseId() }),
      message: encodeServerData(writeTyped(text)),
      ...describePlace(app, getCurrentPosition?.()),
    };
    const refusal = await app.doPostQuestion({ requestPayLoadData: question }, Date.now());
    // Without a network the field says so already, and nothing is wrong with the server.
    if (refusal && app.selectIsOnline()) showToast(`${t("unexpected_error")}, ${t("under_maintenance")}`);
    return refusal;
  };
}

import { send } from "@/core/app-state";
import { fetchStatus } from "@/core/constants";
import { SequentialPath } from "@/core/enums";
import { KvoLogger } from "@/core/log";
import { showToast } from "@/core/services";
import type { ActionContext } from "@/core/store";
import { I18n } from "@/i18n";
import { API_URLS, coursesActions as actions } from "../../constants";
import type { AccessingLessonRequest } from "../../models/playing";
import { marksOnTheirWay, unsentCompletions } from "../unsentCompletions";

/** Request body for unlocking a lesson, or a section, after the previous one was completed. */
function stepOf({ courseId, sectionId, sequentialPathData }: AccessingLessonRequest, lessonId?: number) {
  const { pathType, previousId = null } = sequentialPathData ?? { pathType: SequentialPath.LESSON };
  const isSection = pathType === SequentialPath.SECTION;
  return {
    course_id: courseId,
    content_type: pathType,
    sectionId,
    content_id: isSection ? sectionId : lessonId,
    [isSection ? "prev_section_id" : "prev_lesson_id"]: previousId,
  };
}

/**
 * Reports completed lessons that the school's server doesn't know of yet. The server unlocks a lesson only after the
 * previous lesson is completed.
 */
async function tellOfCompletions({ store }: ActionContext, courseId: number): Promise<void> {
  const own = unsentCompletions.all().filter((unsent) => unsent.courseId === courseId);
  await Promise.all(
    own.map(
      ({ lessonId }) =>
        marksOnTheirWay.get(lessonId) ?? store.doMarkLessonAsComplete(lessonId, courseId, false),
    ),
  );
}

/**
 * Asks the school's server to unlock a lesson, and opens the lesson even if it stays locked. Resolves to
 * false if the request has failed or the learner has opened another lesson in the meantime.
 */
async function openStep(
  context: ActionContext,
  request: AccessingLessonRequest,
  lessonId?: number,
): Promise<boolean> {
  const { dispatch, httpApi, getState } = context;
  const inView = () => getState().courses.currentAccesingLessons[request.courseId];
  const before = inView();
  let payload = { ...request, isLessonLocked: true };
  let isWanted = false;
  const failure = await send(context, {
    start: { type: actions.CONTENT_ACCESS_FETCH },
    request: async () => {
      await tellOfCompletions(context, request.courseId);
      return httpApi.post(API_URLS.LESSON_ACCESS_API, stepOf(request, lessonId));
    },
    succeed: (response) => {
      payload = { ...request, isLessonLocked: !response?.unlocks_at };
      // If the learner has opened another lesson while the request was pending, that lesson stays open.
      isWanted = inView() === before;
      const { SET_CURRENT_ACCESSING_LESSON, UPDATE_CURRENT_LESSON_STATE } = actions;
      return { type: isWanted ? SET_CURRENT_ACCESSING_LESSON : UPDATE_CURRENT_LESSON_STATE, payload };
    },
    fail: (error) => {
      KvoLogger.error("courses", "openStep", `Error:- ${error.errorMessage}`);
      showToast(error.errorMessage || I18n.t("Network_error"));
      return { type: actions.CONTENT_ACCESS_FETCH_FAILED };
    },
  });
  if (failure) return false;
  dispatch({ type: actions.UPDATE_CURRENT_LESSON_STATE, payload });
  dispatch({ type: actions.CONTENT_ACCESS_FETCH_SUCCESS });
  return isWanted;
}

/**
 * Opens a lesson. If the course's lessons must be completed in order, the school's server is first asked to
 * unlock the lesson. Until it responds, no other lesson of such a course can be opened.
 */
export async function openLesson(
  context: ActionContext,
  request: AccessingLessonRequest,
  lessonId?: number,
): Promise<void> {
  const { dispatch, getState } = context;
  if (!request.sequentialPathEnabled)
    dispatch({ type: actions.SET_CURRENT_ACCESSING_LESSON, payload: request });
  else if (getState().courses.contentAccessFetchStatus === fetchStatus.IN_PROGRESS) return;
  else if (!(await openStep(context, request, lessonId))) return;
  const { currentBookMarkIdTs, isAutoPlay } = request;
  dispatch({ type: actions.LESSON_CHANGED, lessonId, currentBookMarkIdTs, isAutoPlay });
}

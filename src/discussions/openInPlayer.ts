import { navigatorScreens } from "@/core/constants";
import type { AppStore } from "@/core/store";
import type { AccessingLessonRequest } from "@/courses";
import { getRouteBeneath, navigate, navigateBack } from "@/navigation";

const { LESSON_PLAYER } = navigatorScreens;

/** Leads from a page about a whole course to a place in a lesson: back into the player, or there for the first time. */
export function openInPlayer(app: AppStore, request: AccessingLessonRequest): void {
  app.doSetCurrentAccessingLesson(request, request.lessonId);
  if (getRouteBeneath() === LESSON_PLAYER) return void navigateBack();
  navigate(LESSON_PLAYER, { ...request, bundleId: app.selectCurrentBundleId() });
}

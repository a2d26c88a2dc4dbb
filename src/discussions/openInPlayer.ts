import { navigatorScreens } from "@/core/constants";
import type { AppStore } from "@/core/store";
import type { AccessingLessonRequest } from "@/courses";
import { getRouteBeneath, navigate, navigateBack } from "@/navigation";

const { LESSON_PLAYER } = navigatorScreens;

/**
 * Opens a position in a lesson from a page about the whole course. If the player is already open below this page,
 * navigates back to the player instead of opening a second one.
 */
export function openInPlayer(app: AppStore, request: AccessingLessonRequest): void {
  app.doSetCurrentAccessingLesson(request, request.lessonId);
  if (getRouteBeneath() === LESSON_PLAYER) return void navigateBack();
  navigate(LESSON_PLAYER, { ...request, bundleId: app.selectCurrentBundleId() });
}

import type { PlayerCallbacks } from "./models";
import { lessonCompletedStatus } from "./store/actions";
import type { PlayerStore } from "./store/playerStore";

/**
 * Marks a lesson as completed or not completed. The store is updated at once, and corrected if `markAsComplete`
 * resolves to another result.
 */
export async function markLesson(
  { dispatch }: Pick<PlayerStore, "dispatch">,
  { markAsComplete }: PlayerCallbacks,
  { lessonId, courseId }: { lessonId: number; courseId: number },
  isComplete: boolean,
): Promise<void> {
  dispatch(lessonCompletedStatus(isComplete));
  const counts = await markAsComplete?.(isComplete, lessonId, courseId);
  if (counts !== undefined) dispatch(lessonCompletedStatus(counts));
}

import type { PlayerCallbacks } from "./models";
import { lessonCompletedStatus } from "./store/actions";
import type { PlayerStore } from "./store/playerStore";

/**
 * Marks a lesson as completed or not completed. The store is updated at once. If the server rejects the change,
 * `markAsComplete` resolves to the old state, and the store is corrected.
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

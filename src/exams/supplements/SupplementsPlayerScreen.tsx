/*
 * Chooses between a loading indicator, an error with a retry button and the player, depending on
 * how far the request for the lesson has got. The component holds no state: the page passes in the
 * data and the callbacks, and the exported screen wraps it with `withBackHandlerListener`.
 */
import type { RequestFailure } from "@/core/app-state";
import { type FetchStatus, fetchStatus } from "@/core/constants";
import { withBackHandlerListener } from "@/navigation";
import { EmbeddedPlayer } from "@/player";
import { Loading } from "@/ui-mobile/loading";
import { ErrorComponent } from "@/ui-mobile/states";
import { PageFrame } from "@/ui-mobile/top-nav-bar";
import { hostPlayer } from "../hosting";
import type { SupplementsDetails } from "./details";

interface SupplementsPlayerProps {
  loadStatus: FetchStatus;
  supplementsDetails: SupplementsDetails | null;
  error: RequestFailure | null;
  supplementsCallbacks: { navigateBack: () => void; refetchSupplementsDetails: () => void };
}

function SupplementsPlayer(props: SupplementsPlayerProps) {
  const { loadStatus, supplementsDetails: lesson, error, supplementsCallbacks } = props;
  // Both conditions are needed: a failed refetch leaves the earlier lesson in the store, and the
  // player needs a lesson to read from. Any status other than FAILED, including IDLE before the
  // request starts, shows the loading indicator.
  if (loadStatus !== fetchStatus.SUCCESS || !lesson)
    return (
      <PageFrame onBack={supplementsCallbacks.navigateBack}>
        {loadStatus === fetchStatus.FAILED ? (
          <ErrorComponent
            errorBody={error?.errorMessage}
            refresh={supplementsCallbacks.refetchSupplementsDetails}
          />
        ) : (
          <Loading size="small" status="primary" />
        )}
      </PageFrame>
    );
  // `hostPlayer()` is spread first, so the lesson's own props below win if both set the same one.
  return (
    <EmbeddedPlayer
      {...hostPlayer()}
      title={lesson.title}
      LessonSlideData={lesson.slides}
      contentSignedUrl={lesson.contentSignedUrl}
      sourceLessonId={lesson.lessonId}
      sourceCourseId={lesson.courseId}
      isFreeProduct={Boolean(lesson.isFreeCourse)}
      isTrialLesson={lesson.isTrialLesson}
      lessonThumbnailSrc={lesson.lessonThumbnailSrc}
      navigateBack={supplementsCallbacks.navigateBack}
    />
  );
}

/** Plays a lesson that helps with a test question. */
export const SupplementsPlayerScreen = withBackHandlerListener(SupplementsPlayer);

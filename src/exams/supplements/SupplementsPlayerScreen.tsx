import type { RequestFailure } from "@/core/app-state";
import { type FetchStatus, fetchStatus } from "@/core/constants";
import { withBackHandlerListener } from "@/navigation";
import { EmbeddedPlayer } from "@/player";
import { Layout } from "@/ui-mobile/controls";
import { Loading } from "@/ui-mobile/loading";
import { ErrorComponent } from "@/ui-mobile/states";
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
  if (loadStatus === fetchStatus.FAILED)
    return (
      <Layout level="4" style={{ flex: 1 }}>
        <ErrorComponent
          style={{ flexGrow: 1, justifyContent: "center" }}
          errorBody={error?.errorMessage}
          refresh={supplementsCallbacks.refetchSupplementsDetails}
        />
      </Layout>
    );
  if (loadStatus !== fetchStatus.SUCCESS || !lesson)
    return <Loading size="small" status="primary" useThemeBackground />;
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

/** Plays a lesson that helps with a test. */
export const SupplementsPlayerScreen = withBackHandlerListener(SupplementsPlayer);
